/*
 * Connects the widgets of the settings panel with the stored settings and the audio. Initialize
 * fills the widgets, then lets their values flow to the settings and the sound, and last attaches
 * the saving. Closing by either button saves once more and then asks for this window to be closed.
 */
#include "ui/hud/InGameSettingsViewController.h"

#include "core/signals/WindowSignals.h"

namespace ui::hud {

void InGameSettingsViewController::Initialize() {
  _controls.Add(View.CloseArea->Clicked().On([this] { Close(); }));
  _controls.Add(View.ButtonSave->Clicked().On([this] { Close(); }));
  // This must come before FollowControls, which writes the widgets' values to the settings at
  // once: widgets not yet filled would overwrite what was stored.
  ShowStored();
  FollowControls();
  SaveChanges();
}

void InGameSettingsViewController::ShowStored() {
  const core::settings::InGameSettingsVo stored = _settings.Settings();
  View.ToggleMusic->IsOn.Set(stored.MusicEnabled);
  View.SoundFxToggle->IsOn.Set(stored.SoundFxEnabled);
  View.SliderMusicVolume->SetValue(stored.MusicVolume);
  View.SliderSoundVolume->SetValue(stored.SoundFxVolume);
  View.SliderCameraSensitivity->SetValue(stored.CameraSensitivity);
}

// Each subscription fires at once, which applies the stored volumes at the start.
void InGameSettingsViewController::FollowControls() {
  _controls.Add(View.ToggleMusic->IsOn.On([this](bool isOn) {
    _settings.Settings().MusicEnabled = isOn;
    _audioSettings.SetMusicEnabled(isOn);
  }));
  _controls.Add(View.SoundFxToggle->IsOn.On([this](bool isOn) {
    _settings.Settings().SoundFxEnabled = isOn;
    _audioSettings.SetSoundFxEnabled(isOn);
  }));
  _controls.Add(View.SliderMusicVolume->Value().On([this](float volume) {
    _settings.Settings().MusicVolume = volume;
    _audio.SetMusicVolume(volume);
  }));
  _controls.Add(View.SliderSoundVolume->Value().On([this](float volume) {
    _settings.Settings().SoundFxVolume = volume;
    _audio.SetFxAndUiVolume(volume);
  }));
  // The sensitivity has no receiver to inform here; it is only written to the settings.
  _controls.Add(View.SliderCameraSensitivity->Value().On(
      [this](float sensitivity) { _settings.Settings().CameraSensitivity = sensitivity; }));
}

// At once, since the player may end the game while the panel is open.
void InGameSettingsViewController::SaveChanges() {
  // The auto parameter lets one lambda serve both the toggles and the sliders. The new value is
  // ignored, since Save reads every widget itself.
  const auto save = [this](auto) { Save(); };
  for (const auto& toggle : {View.ToggleMusic, View.SoundFxToggle})
    _controls.Add(toggle->IsOn.OnChange(save));
  for (const auto& slider : {View.SliderMusicVolume, View.SliderSoundVolume, View.SliderCameraSensitivity})
    _controls.Add(slider->Value().OnChange(save));
}

// Builds the whole record from the widgets, so a change of one control writes all five values.
void InGameSettingsViewController::Save() {
  _settings.SaveSettings({.MusicEnabled = View.ToggleMusic->IsOn.Value(),
                          .SoundFxEnabled = View.SoundFxToggle->IsOn.Value(),
                          .MusicVolume = View.SliderMusicVolume->Value().Value(),
                          .SoundFxVolume = View.SliderSoundVolume->Value().Value(),
                          .CameraSensitivity = View.SliderCameraSensitivity->Value().Value()});
}

void InGameSettingsViewController::Close() {
  Save();
  // Passing this names the window to close, whichever other windows are open.
  _signals.Fire(signals::SignalCloseWindowOf{this});
}

}  // namespace ui::hud
