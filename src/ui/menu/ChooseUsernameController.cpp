/*
 * Runs the typing of a player name. A click opens the keyboard with the present name, Tick feeds
 * it letters and keys, and an accepted line goes through Validated before it is stored. The Typing
 * button's active flag marks that typing is going on: OpenKeyboard sets it and EndTyping clears
 * it.
 */
#include "ui/menu/ChooseUsernameController.h"

#include "engine/base/Log.h"
#include "engine/base/NumberText.h"
#include "engine/base/Text.h"
#include "engine/canvas/paint/Markup.h"

namespace ui::menu {

using engine::input::Key;

void ChooseUsernameController::Initialize() {
  Show(_player.GetPlayer()->Name);
  _opening = View.ButtonName->Clicked().On([this] { OpenKeyboard(); });
  // Accept alone is enough here: the next Tick finds the keyboard closed and calls EndTyping.
  _accepting = View.Typing->Clicked().On([this] { _keyboard.Accept(); });
}

void ChooseUsernameController::OpenKeyboard() {
  const std::string name = _player.GetPlayer()->Name;
  engine::LogInfo("[ChooseUsernameController] Open keyboard, current username: " + name);
  _keyboard.Open(name, [this](const std::string& typed) { UpdateUsername(typed); });
  _input.TakeText(true);
  View.Typing->Owner().SetActive(true);
  View.SetOrder(0);
}

void ChooseUsernameController::Tick() {
  if (!View.Typing->Owner().IsActiveItself()) return;
  // Letters go in before Backspace is counted, so "ab" and one Backspace in the same frame leave
  // "a".
  _keyboard.Type(_input.TypedText());
  for (int i = _input.Presses(Key::Backspace); i > 0; --i) _keyboard.Erase();
  if (_input.WasPressed(Key::Enter)) _keyboard.Accept();
  if (_input.WasPressed(Key::Escape)) _keyboard.GiveUp();
  // The underscore stands for the cursor and is not part of the text.
  if (_keyboard.IsOpen())
    Show(_keyboard.Text() + "_");
  else
    EndTyping();
}

void ChooseUsernameController::EndTyping() {
  _input.TakeText(false);
  View.Typing->Owner().SetActive(false);
  // Shows the stored name, which is the old one if the player gave up or typed the same.
  Show(_player.GetPlayer()->Name);
}

void ChooseUsernameController::UpdateUsername(const std::string& name) {
  engine::LogInfo("[ChooseUsernameController] UpdateUsername: " + name);
  const std::string valid = Validated(name);
  // An unchanged name is not stored again.
  if (valid == _player.GetPlayer()->Name) return;
  engine::LogInfo("[ChooseUsernameController] ValidUserName: " + valid);
  _player.SetPlayerName(valid);
  _player.StorePlayer();
}

// A blank name such as three spaces becomes "Player_" and a number, for example "Player_4821".
// Trimming serves the test alone, so " Bo " keeps its spaces. The cut comes last and shortens the
// made-up name too: a limit of 8 gives "Player_4".
std::string ChooseUsernameController::Validated(const std::string& name) {
  const bool isBlank = engine::Trimmed(name).empty();  // it could not be seen
  return engine::CutToCharacters(isBlank ? "Player_" + engine::ToText(_random.Range(1000, 10000)) : name,
                                 static_cast<std::size_t>(_settings.PlayerNameMaxCharactersCount));
}

void ChooseUsernameController::Show(const std::string& name) {
  View.TextName->SetText(engine::canvas::paint::Untagged(name));
}

}  // namespace ui::menu
