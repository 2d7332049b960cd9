#include "engine/canvas/KeyName.h"

#include "engine/base/Text.h"
#include "engine/canvas/TextView.h"

namespace engine::canvas {

void KeyName::OnCreated() {
  auto* text = Owner().Get<TextView>();
  const std::string english = text ? text->Text() : "";
  // Only letters change their places: that of "E / Click", but not "Esc" or "1".
  const std::string_view key = Split(english, ' ').front();
  if (key.size() != 1 || key[0] < 'A' || key[0] > 'Z') return;
  _letters = _input.Letters().On([text, english](const std::u32string& letters) {
    text->SetText(FromCharacters(letters.substr(english[0] - 'A', 1)) + english.substr(1));
  });
}

}  // namespace engine::canvas
