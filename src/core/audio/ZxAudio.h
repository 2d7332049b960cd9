/*
 * Holds the two sound sources and the player that drives them, which also keeps the switches for
 * music and sounds. Music has a source to itself so that it can be stopped, and its volume set,
 * without touching the sounds. Initialize comes before the first sound of a marked call, Tick
 * keeps the music going, and Dispose ends the listening.
 */
#pragma once

#include <optional>
#include <set>
#include <string>
#include <vector>

#include "core/audio/IZxAudio.h"
#include "core/services/IRandomProvider.h"
#include "core/storage/StoredSwitch.h"
#include "engine/audio/Source.h"
#include "engine/base/Clock.h"
#include "engine/compose/Driven.h"
#include "engine/compose/SignalBus.h"

namespace core::audio {

// Where the game's sounds come from.
struct ZxAudioSources {
  explicit ZxAudioSources(engine::audio::Audio& audio) : MusicAudioSource(audio), UiAndFxAudioSource(audio) {}
  engine::audio::Source MusicAudioSource;
  engine::audio::Source UiAndFxAudioSource;
};

// When a track of music has ended, only the wind is heard for a while, and then the next track. A missing
// clip is logged once, and nothing is played.
class ZxAudio final : public IZxAudio,
                      public IZxAudioSettings,
                      public engine::compose::IInitializable,
                      public engine::compose::ITickable,
                      public engine::compose::IDisposable {
 public:
  ZxAudio(core::IPlayerPrefsManager& playerPrefsManager, engine::compose::SignalBus& signalBus,
          engine::audio::Audio& audio, ZxAudioSources& zxAudioSources, IRandomProvider& randomProvider,
          const engine::Clock& clock);

  void Initialize() override;
  void Tick() override;
  void Dispose() override { _calls.End(); }

  void PlayMusic() override;
  void StopMusic() override;
  // Pauses all audio, not just the music source; Initialize exempts the other source from it.
  void PauseMusic() override { _audio.Pause(true); }
  void UnpauseMusic() override { _audio.Pause(false); }
  void PlayFx(std::string_view clip) override { PlayOnce("Sound/Fx", clip); }
  void PlayUi(std::string_view clip) override { PlayOnce("Sound/Ui", clip); }
  void SetMusicVolume(float val) override { _zxAudioSources.MusicAudioSource.Volume = val; }
  void SetFxAndUiVolume(float val) override { _zxAudioSources.UiAndFxAudioSource.Volume = val; }

  void SetMusicEnabled(bool value) override;
  bool MusicEnabled() const override { return _musicEnabled.IsOn(); }
  // Only stored: the switch is read when a sound is about to start, so one already playing is not
  // cut off.
  void SetSoundFxEnabled(bool value) override { _soundFxEnabled.Set(value); }
  bool SoundFxEnabled() const override { return _soundFxEnabled.IsOn(); }

 private:
  void PlayTrack(int track);
  void PlayOnce(const std::string& folder, std::string_view clip);
  // Null when there is no such clip.
  const engine::audio::Clip* Find(const std::string& folder, std::string_view clip);

  engine::compose::SignalBus& _signalBus;
  engine::audio::Audio& _audio;
  // Held by reference, as are the other services, so they must outlive this object.
  ZxAudioSources& _zxAudioSources;
  IRandomProvider& _randomProvider;
  const engine::Clock& _clock;
  // Read once at construction and constant, so an index in _track stays valid.
  const std::vector<std::string> _musicTracks;
  std::optional<int> _track;  // none while music is stopped
  // Real time in seconds when music was last playing or a track was last started.
  double _musicHeardAt = 0;
  core::StoredSwitch _musicEnabled;
  core::StoredSwitch _soundFxEnabled;
  // Folder and clip together, such as "Sound/Ui/Click", of what has been logged.
  std::set<std::string> _missing;
  engine::Subscription _calls;
};

}  // namespace core::audio
