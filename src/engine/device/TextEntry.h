#pragma once

#include <functional>
#include <string>
#include <string_view>

namespace engine::device {

// One line that the player types. On a phone this is the on-screen keyboard; here, the source of key presses
// passes them on while it is open.
class TextEntry {
 public:
  // `done` gets the text that the player accepted. It is not called when the player gives up.
  void Open(std::string text, std::function<void(const std::string&)> done);
  bool IsOpen() const { return _done != nullptr; }
  const std::string& Text() const { return _text; }

  void Type(std::string_view letters);
  void Erase();  // the last character
  void Accept();
  void GiveUp() { _done = nullptr; }

 private:
  std::string _text;
  std::function<void(const std::string&)> _done;
};

}  // namespace engine::device
