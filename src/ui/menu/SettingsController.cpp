/*
 * Ties the toggles of the settings window to the services behind them. A change goes to the
 * service at once, and a change of sound is also written to the in-game settings and saved.
 */
#include "ui/menu/SettingsController.h"

#include "core/signals/WindowSignals.h"
#include "engine/base/Log.h"
#include "engine/base/NumberText.h"

namespace ui::menu {

// The game sets the sound by its own settings when it begins, so they have to learn of it too.
void SettingsController::Initialize() {
  // The toggles take their values before the handlers are added, so opening the window saves and
  // logs nothing.
  View.ToggleMusic->IsOn.Set(_audio.MusicEnabled());
  View.ToggleSoundFx->IsOn.Set(_audio.SoundFxEnabled());
  View.ToggleVibration->IsOn.Set(_vibration.Enabled());

  _controls.Add(View.ToggleMusic->IsOn.OnChange([this](bool isOn) {
    engine::LogInfo("[SettingsController] MusicOn: " + engine::ToText(isOn));
    _audio.SetMusicEnabled(isOn);
    // Settings() gives the shared object, which is changed in place and then saved whole.
    _inGame.Settings().MusicEnabled = isOn;
    _inGame.SaveSettings(_inGame.Settings());
  }));
  _controls.Add(View.ToggleSoundFx->IsOn.OnChange([this](bool isOn) {
    engine::LogInfo("[SettingsController] SoundFx: " + engine::ToText(isOn));
    _audio.SetSoundFxEnabled(isOn);
    _inGame.Settings().SoundFxEnabled = isOn;
    _inGame.SaveSettings(_inGame.Settings());
  }));
  // Vibration goes to its own service alone and has no part in the in-game settings here.
  _controls.Add(View.ToggleVibration->IsOn.OnChange([this](bool isOn) {
    engine::LogInfo("[SettingsController] Vibration: " + engine::ToText(isOn));
    _vibration.SetEnabled(isOn);
  }));
  _controls.Add(View.ButtonClose->Clicked().On([this] { _signals.Fire(signals::SignalBackWindow{}); }));
}

}  // namespace ui::menu
