#pragma once

#include <string_view>

namespace core::audio {

// Plays the game's music and sounds, as far as the player has not switched them off.
class IZxAudio {
 public:
  virtual ~IZxAudio() = default;
  virtual void PlayMusic() = 0;  // a track drawn anew
  virtual void StopMusic() = 0;
  // Sounds of the world and of buttons are still heard while music is paused.
  virtual void PauseMusic() = 0;
  virtual void UnpauseMusic() = 0;
  virtual void PlayFx(std::string_view clip) = 0;
  virtual void PlayUi(std::string_view clip) = 0;
  virtual void SetMusicVolume(float val) = 0;  // 0 to 1
  virtual void SetFxAndUiVolume(float val) = 0;
};

// The player's switches, which are kept for the next start.
class IZxAudioSettings {
 public:
  virtual ~IZxAudioSettings() = default;
  virtual void SetMusicEnabled(bool value) = 0;  // starts or stops it at once
  virtual bool MusicEnabled() const = 0;
  virtual void SetSoundFxEnabled(bool value) = 0;
  virtual bool SoundFxEnabled() const = 0;
};

}  // namespace core::audio
