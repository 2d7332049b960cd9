/*
 * Declares the settings window's view, with its toggles, close button and texts, and the
 * controller that works them. The toggles' values are the shared state: the controller fills them
 * from the services in Initialize, and from then on listens to them. Closing is a signal on the
 * bus, so the controller does not need to know the window it belongs to.
 */
#pragma once

#include "core/audio/IZxAudio.h"
#include "core/device/VibrationService.h"
#include "core/storage/IInGameSettingsService.h"
#include "engine/canvas/Button.h"
#include "engine/canvas/TextView.h"
#include "engine/canvas/Toggle.h"
#include "engine/compose/Driven.h"
#include "engine/compose/SignalBus.h"
#include "engine/streams/Subscriptions.h"
#include "ui/framework/UiController.h"
#include "ui/framework/UiView.h"
#include "ui/localization/LocalizationSetter.h"

namespace ui::menu {

class SettingsView : public UiView, public localization::ILocalizable {
 public:
  Link<engine::canvas::Toggle> ToggleMusic;
  Link<engine::canvas::Toggle> ToggleSoundFx;
  Link<engine::canvas::Toggle> ToggleVibration;
  Link<engine::canvas::Button> ButtonClose;
  Link<engine::canvas::TextView> TextTitle;
  Link<engine::canvas::TextView> TextMusic;
  Link<engine::canvas::TextView> TextSoundFx;
  Link<engine::canvas::TextView> TextVibration;

  // The order of the entries does not matter, because each text stands beside its own key.
  std::vector<localization::LocalizedText> LocalizedTexts() const override {
    return {{TextTitle.Get(), "Settings.Title.Settings"},
            {TextSoundFx.Get(), "Settings.Button.SoundFx"},
            {TextMusic.Get(), "Settings.Button.Music"},
            {TextVibration.Get(), "Settings.Button.Vibration"}};
  }
};
// The derived class is described with its linked fields, and the names here must match the
// members.
DESCRIBE_FIELDS(SettingsView, ToggleMusic, ToggleSoundFx, ToggleVibration, ButtonClose, TextTitle, TextMusic,
                TextSoundFx, TextVibration)

class SettingsController : public UiController<SettingsView>, public engine::compose::IInitializable {
 public:
  SettingsController(SettingsView& view, core::audio::IZxAudioSettings& audio,
                     core::IInGameSettingsService& inGame, core::device::IVibrationService& vibration,
                     engine::compose::SignalBus& signals)
      : UiController(view), _audio(audio), _inGame(inGame), _vibration(vibration), _signals(signals) {}

  void Initialize() override;

 private:
  // Sound has two holders, the audio settings and the in-game settings, and a change has to reach
  // both.
  core::audio::IZxAudioSettings& _audio;
  core::IInGameSettingsService& _inGame;
  core::device::IVibrationService& _vibration;
  engine::compose::SignalBus& _signals;
  // Holds the toggle handlers and the close button's handler together. They capture the
  // controller, so they belong to it.
  engine::streams::Subscriptions _controls;
};

}  // namespace ui::menu
