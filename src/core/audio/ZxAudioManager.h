/*
 * Copies the stored volumes and on/off switches into the audio system once, when Initialize runs.
 * A setting that changes afterwards does not reach the audio through this class.
 */
#pragma once

#include "core/audio/ZxAudio.h"
#include "core/storage/IInGameSettingsService.h"

namespace core::audio {

// Applies the player's volume settings when a scene begins.
class ZxAudioManager final : public engine::compose::IInitializable {
 public:
  ZxAudioManager(ZxAudio& zxAudio, core::IInGameSettingsService& inGameSettingsService)
      : _zxAudio(zxAudio), _inGameSettingsService(inGameSettingsService) {}

  void Initialize() override {
    const auto& settings = _inGameSettingsService.Settings();
    _zxAudio.SetMusicVolume(settings.MusicVolume);
    _zxAudio.SetFxAndUiVolume(settings.SoundFxVolume);
    _zxAudio.SetSoundFxEnabled(settings.SoundFxEnabled);
    _zxAudio.SetMusicEnabled(settings.MusicEnabled);
  }

 private:
  // Both references are borrowed, so the audio and the settings service must outlive this object.
  ZxAudio& _zxAudio;
  core::IInGameSettingsService& _inGameSettingsService;
};

}  // namespace core::audio
