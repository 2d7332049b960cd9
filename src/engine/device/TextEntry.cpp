#include "engine/device/TextEntry.h"

#include <utility>

#include "engine/base/Text.h"

namespace engine::device {

void TextEntry::Open(std::string text, std::function<void(const std::string&)> done) {
  _text = std::move(text);
  _done = std::move(done);
}

void TextEntry::Type(std::string_view letters) {
  if (IsOpen()) _text += letters;
}

void TextEntry::Erase() {
  if (IsOpen() && !_text.empty()) _text = CutToCharacters(_text, CountCharacters(_text) - 1);
}

void TextEntry::Accept() {
  // Moved out first: the call may open the next line.
  if (const auto done = std::exchange(_done, nullptr)) done(std::string(_text));
}

}  // namespace engine::device
