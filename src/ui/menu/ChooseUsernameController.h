/*
 * Declares the view and the controller with which the player renames himself. Initialize shows the
 * stored name and listens to two buttons, and after that Tick does the work while the Typing
 * button is active. The keyboard object holds the line being typed, and the player service holds
 * the name that counts, so the controller itself keeps no copy of either.
 */
#pragma once

#include "core/profile/IPlayerService.h"
#include "core/services/IRandomProvider.h"
#include "engine/canvas/Button.h"
#include "engine/canvas/TextView.h"
#include "engine/compose/Driven.h"
#include "engine/device/TextEntry.h"
#include "engine/input/Input.h"
#include "ui/framework/UiController.h"
#include "ui/framework/UiView.h"

namespace ui::menu {

// The limit has to come from the settings data, as the default of 0 would leave no characters of a
// name.
struct PlayerNameSettings {
  int PlayerNameMaxCharactersCount = 0;
};
DESCRIBE(PlayerNameSettings, PlayerNameMaxCharactersCount)

class ChooseUsernameView : public UiView {
 public:
  Link<engine::canvas::TextView> TextName;
  // A click on it begins the typing.
  Link<engine::canvas::Button> ButtonName;
  // Over the whole menu while the player types, so that no letter presses a button. A click ends the line.
  Link<engine::canvas::Button> Typing;
};
DESCRIBE_FIELDS(ChooseUsernameView, TextName, ButtonName, Typing)

// Lets the player type another name: Enter takes it, Escape leaves the old one.
class ChooseUsernameController : public UiController<ChooseUsernameView>,
                                 public engine::compose::IInitializable,
                                 public engine::compose::ITickable {
 public:
  ChooseUsernameController(ChooseUsernameView& view, core::profile::IPlayerService& player,
                           const PlayerNameSettings& settings, core::IRandomProvider& random,
                           engine::device::TextEntry& keyboard, engine::input::Input& input)
      : UiController(view),
        _player(player),
        _settings(settings),
        _random(random),
        _keyboard(keyboard),
        _input(input) {}

  void Initialize() override;
  // Returns at once unless typing is going on.
  void Tick() override;

 private:
  void OpenKeyboard();
  // Gets the line as it was typed. It validates the line, and stores the result if it differs from
  // the present name.
  void UpdateUsername(const std::string& name);
  // Not const because a blank name draws a random number.
  std::string Validated(const std::string& name);
  void Show(const std::string& name);
  // Gives the text input back and hides the Typing button, whether the line was accepted or given
  // up.
  void EndTyping();

  core::profile::IPlayerService& _player;
  const PlayerNameSettings& _settings;
  core::IRandomProvider& _random;
  engine::device::TextEntry& _keyboard;
  engine::input::Input& _input;
  // Both are set in Initialize, and their handlers capture this, so they are kept as long as the
  // controller.
  engine::Subscription _opening;
  engine::Subscription _accepting;
};

}  // namespace ui::menu
