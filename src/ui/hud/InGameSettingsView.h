/*
 * Holds the widgets of the settings panel and no logic; InGameSettingsViewController fills them
 * and follows them.
 */
#pragma once

#include "engine/canvas/Button.h"
#include "engine/canvas/Slider.h"
#include "engine/canvas/Toggle.h"
#include "ui/framework/UiView.h"

namespace ui::hud {

class InGameSettingsView : public UiView {
 public:
  Link<engine::canvas::Toggle> ToggleMusic;
  Link<engine::canvas::Toggle> SoundFxToggle;
  Link<engine::canvas::Slider> SliderMusicVolume;
  Link<engine::canvas::Slider> SliderSoundVolume;
  Link<engine::canvas::Slider> SliderCameraSensitivity;
  Link<engine::canvas::Button> CloseArea;  // all around the panel
  // Does the same as a click on CloseArea: both save and close, so there is no way to leave by
  // them without saving.
  Link<engine::canvas::Button> ButtonSave;
};
DESCRIBE_FIELDS(InGameSettingsView, ToggleMusic, SoundFxToggle, SliderMusicVolume, SliderSoundVolume,
                SliderCameraSensitivity, CloseArea, ButtonSave)

}  // namespace ui::hud
