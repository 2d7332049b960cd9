/*
 * Plays music track after track with a silence between, and single sounds on a second source.
 * PlayMusic draws the first track, and Tick then moves on through the list for as long as a track
 * is set. Sounds come from direct calls or from marked methods, whose calls are reported over the
 * signal bus once Initialize has run.
 */
#include "core/audio/ZxAudio.h"

#include "core/proxies/MarksOfCalls.h"
#include "core/proxies/MethodMessage.h"
#include "engine/base/Log.h"

namespace core::audio {
namespace {

constexpr char MusicFolder[] = "Sound/Music";
constexpr double SecondsBetweenTracks = 30;

}  // namespace

using core::PlayerPrefsKeys;

ZxAudio::ZxAudio(core::IPlayerPrefsManager& playerPrefsManager, engine::compose::SignalBus& signalBus,
                 engine::audio::Audio& audio, ZxAudioSources& zxAudioSources, IRandomProvider& randomProvider,
                 const engine::Clock& clock)
    : _signalBus(signalBus),
      _audio(audio),
      _zxAudioSources(zxAudioSources),
      _randomProvider(randomProvider),
      _clock(clock),
      _musicTracks(audio.ClipsIn(MusicFolder)),
      _musicEnabled(playerPrefsManager, PlayerPrefsKeys::MusicOn),
      _soundFxEnabled(playerPrefsManager, PlayerPrefsKeys::SoundFxOn) {}

void ZxAudio::Initialize() {
  // Pausing music pauses the whole audio, so without this the sounds would fall silent too.
  _zxAudioSources.UiAndFxAudioSource.IgnoresPause = true;
  _calls = _signalBus.On<signals::SignalProxyAfter>([this](const signals::SignalProxyAfter& signal) {
    if (const auto* sound = signal.ReturnMessage.MethodInfo.FindMark(proxies::marks::SoundFx))
      PlayFx(sound->Key);
  });
}

void ZxAudio::PlayMusic() {
  if (!MusicEnabled() || _musicTracks.empty()) return;
  PlayTrack(_randomProvider.Range(0, static_cast<int>(_musicTracks.size())));
}

void ZxAudio::StopMusic() {
  // With no track set, Tick does not take the stopped source for a track that has ended.
  _track.reset();
  _zxAudioSources.MusicAudioSource.Stop();
}

void ZxAudio::Tick() {
  if (!_track) return;
  // Renewed while music is heard, so the difference below is the length of the silence.
  if (_zxAudioSources.MusicAudioSource.IsPlaying())
    _musicHeardAt = _clock.RealTime();
  else if (_clock.RealTime() - _musicHeardAt >= SecondsBetweenTracks)
    PlayTrack((*_track + 1) % static_cast<int>(_musicTracks.size()));
}

void ZxAudio::PlayTrack(int track) {
  _track = track;
  // Starts the wait afresh, so a track that never sounds is also given its 30 seconds before the
  // next.
  _musicHeardAt = _clock.RealTime();
  _zxAudioSources.MusicAudioSource.Clip = _audio.FindLong(MusicFolder, _musicTracks[track]);
  _zxAudioSources.MusicAudioSource.Play();
}

void ZxAudio::SetMusicEnabled(bool value) {
  _musicEnabled.Set(value);
  // The switch is stored first, because PlayMusic reads it.
  value ? PlayMusic() : StopMusic();
}

void ZxAudio::PlayOnce(const std::string& folder, std::string_view clip) {
  if (!SoundFxEnabled()) return;
  if (const auto* found = Find(folder, clip)) _zxAudioSources.UiAndFxAudioSource.PlayOnce(*found);
}

const engine::audio::Clip* ZxAudio::Find(const std::string& folder, std::string_view clip) {
  const auto* found = _audio.Find(folder, clip);
  const std::string name(clip);
  // The insertion succeeds only the first time, which keeps a repeated sound from filling the log.
  if (!found && _missing.insert(folder + "/" + name).second)
    engine::LogError("Ui clip with name " + name + " in path " + folder + " does not exist");
  return found;
}

}  // namespace core::audio
