#pragma once

#include <string>

#include "core/storage/IInGameSettingsService.h"
#include "engine/audio/Source.h"
#include "engine/base/Log.h"
#include "engine/scene/Object.h"

namespace game::world {

struct SoundViewSettings {
  std::string Clip;  // of assets/Sound/Fx
  float Volume = 1;  // times the player's own setting
  float Reach = 40;  // metres; 0 for what comes from everywhere, such as the wind
  bool Loop = false;
  bool PlaysAtOnce = false;  // each time its object becomes active
};
MARKS(SoundViewSettings, {.Of = "Volume", .MayMiss = true}, {.Of = "Reach", .MayMiss = true},
      {.Of = "Loop", .MayMiss = true}, {.Of = "PlaysAtOnce", .MayMiss = true})
DESCRIBE(SoundViewSettings, Clip, Volume, Reach, Loop, PlaysAtOnce)

// Plays a sound at the place of its object. What comes from everywhere goes on while the world rests.
class SoundView : public engine::scene::Script {
 public:
  SoundView(engine::audio::Audio& audio, core::IInGameSettingsService& inGameSettingsService,
            const SoundViewSettings& settings)
      : _inGameSettingsService(inGameSettingsService), _settings(settings), _source(audio) {
    _source.Clip = audio.Find("Sound/Fx", settings.Clip);
    _source.Loop = settings.Loop;
    _source.Reach = settings.Reach;
    if (!_source.Clip) engine::LogError("There is no sound Sound/Fx/" + settings.Clip);
  }

  void Play() {
    OnUpdate();
    _source.Play();
  }
  void Stop() { _source.Stop(); }
  bool IsPlaying() const { return _source.IsPlaying(); }

  void OnEnabled() override {
    if (_settings.PlaysAtOnce) Play();
  }
  void OnUpdate() override {
    const auto& wishes = _inGameSettingsService.Settings();
    _source.Volume = wishes.SoundFxEnabled ? wishes.SoundFxVolume * _settings.Volume : 0;
    if (_settings.Reach > 0) _source.Position = Owner().Position();
  }
  void OnDisabled() override { Stop(); }

 private:
  core::IInGameSettingsService& _inGameSettingsService;
  const SoundViewSettings _settings;
  engine::audio::Source _source;
};

// Puts the audio listener at its object, which is the player's camera.
class EarsView : public engine::scene::Script {
 public:
  explicit EarsView(engine::audio::Audio& audio) : _audio(audio) {}
  void OnLateUpdate() override { _audio.PlaceListener(Owner().Position(), Owner().Rotation()); }

 private:
  engine::audio::Audio& _audio;
};

}  // namespace game::world
