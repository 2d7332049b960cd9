/*
 * Leads each widget's value along two paths: one applies it to the live settings and, for music
 * and sound, to the audio, while the other saves the whole set. Both are attached in Initialize
 * and are not detached when the panel hides.
 */
#pragma once

#include "core/audio/IZxAudio.h"
#include "core/storage/IInGameSettingsService.h"
#include "engine/compose/Driven.h"
#include "engine/compose/SignalBus.h"
#include "engine/streams/Subscriptions.h"
#include "ui/framework/UiController.h"
#include "ui/hud/InGameSettingsView.h"

namespace ui::hud {

// What the player sets is heard, felt and kept at once.
class InGameSettingsViewController : public UiController<InGameSettingsView>,
                                     public engine::compose::IInitializable {
 public:
  InGameSettingsViewController(InGameSettingsView& view, engine::compose::SignalBus& signals,
                               core::IInGameSettingsService& settings, core::audio::IZxAudio& audio,
                               core::audio::IZxAudioSettings& audioSettings)
      : UiController(view),
        _signals(signals),
        _settings(settings),
        _audio(audio),
        _audioSettings(audioSettings) {}

  void Initialize() override;

 private:
  void ShowStored();
  void FollowControls();
  // Only attaches the saving to the widgets; Save does the work.
  void SaveChanges();
  void Save();
  void Close();

  engine::compose::SignalBus& _signals;
  core::IInGameSettingsService& _settings;
  // Takes the volumes, while _audioSettings switches music and sound on and off.
  core::audio::IZxAudio& _audio;
  core::audio::IZxAudioSettings& _audioSettings;
  engine::streams::Subscriptions _controls;
};

}  // namespace ui::hud
