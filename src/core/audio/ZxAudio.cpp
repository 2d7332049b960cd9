#include "core/audio/ZxAudio.h"

#include "core/proxies/MarksOfCalls.h"
#include "core/proxies/MethodMessage.h"
#include "engine/base/Log.h"

namespace core::audio {
namespace {

constexpr char MusicFolder[] = "Sound/Music";

}  // namespace

using core::PlayerPrefsKeys;

ZxAudio::ZxAudio(core::IPlayerPrefsManager& playerPrefsManager, engine::compose::SignalBus& signalBus,
                 engine::audio::Audio& audio, ZxAudioSources& zxAudioSources, IRandomProvider& randomProvider)
    : _signalBus(signalBus),
      _audio(audio),
      _zxAudioSources(zxAudioSources),
      _randomProvider(randomProvider),
      _musicTracks(audio.ClipsIn(MusicFolder)),
      _musicEnabled(playerPrefsManager, PlayerPrefsKeys::MusicOn),
      _soundFxEnabled(playerPrefsManager, PlayerPrefsKeys::SoundFxOn) {}

void ZxAudio::Initialize() {
  _zxAudioSources.UiAndFxAudioSource.IgnoresPause = true;
  _calls = _signalBus.On<signals::SignalProxyAfter>([this](const signals::SignalProxyAfter& signal) {
    if (const auto* sound = signal.ReturnMessage.MethodInfo.FindMark(proxies::marks::SoundFx))
      PlayFx(sound->Key);
  });
}

void ZxAudio::PlayMusic() {
  if (!MusicEnabled() || _musicTracks.empty()) return;
  const int drawn = _randomProvider.Range(0, static_cast<int>(_musicTracks.size()));
  _zxAudioSources.MusicAudioSource.Clip = _audio.FindLong(MusicFolder, _musicTracks[drawn]);
  _zxAudioSources.MusicAudioSource.Play();
}

void ZxAudio::SetMusicEnabled(bool value) {
  _musicEnabled.Set(value);
  value ? PlayMusic() : StopMusic();
}

void ZxAudio::PlayOnce(const std::string& folder, std::string_view clip) {
  if (!SoundFxEnabled()) return;
  if (const auto* found = Find(folder, clip)) _zxAudioSources.UiAndFxAudioSource.PlayOnce(*found);
}

const engine::audio::Clip* ZxAudio::Find(const std::string& folder, std::string_view clip) {
  const auto* found = _audio.Find(folder, clip);
  const std::string name(clip);
  if (!found && _missing.insert(folder + "/" + name).second)
    engine::LogError("Ui clip with name " + name + " in path " + folder + " does not exist");
  return found;
}

}  // namespace core::audio
