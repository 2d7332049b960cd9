/*
 * Appends JSON piece by piece to one string; the caller announces each value with Key or Next, and
 * _isFirst and _depth settle the commas and line breaks.
 */
#include "engine/describe/JsonText.h"

#include <algorithm>

#include "engine/base/Text.h"

namespace engine::describe {

void JsonText::Open(char bracket) {
  _text += bracket;
  ++_depth;
  _isFirst = true;
}

void JsonText::Close(char bracket) {
  // The depth drops before the line break, so the bracket lines up with the line that opened it.
  // Empty brackets stay together as {}.
  --_depth;
  if (!_isFirst) BreakLine();
  _text += bracket;
  // The closed brackets are themselves a value of the outer ones.
  _isFirst = false;
}

void JsonText::Next() {
  if (!_isFirst) _text += ',';
  _isFirst = false;
  BreakLine();
}

void JsonText::Key(std::string_view key) {
  Next();
  Put(key);
  _text += _indented ? ": " : ":";
}

void JsonText::BreakLine() {
  if (_indented) _text.append("\n").append(2 * _depth, ' ');
}

void JsonText::Put(std::string_view text) {
  // A single broken byte would make the whole document unreadable.
  const bool isAscii = std::none_of(text.begin(), text.end(), [](char c) { return c & 0x80; });
  const std::string mended = isAscii ? std::string() : FromCharacters(ToCharacters(text));
  _text += '"';
  for (char c : isAscii ? text : std::string_view(mended)) {
    if (c == '"' || c == '\\')
      _text.append({'\\', c});
    else if (c == '\n')
      _text += "\\n";
    else if (static_cast<unsigned char>(c) < 0x20)
      _text.append(c < 0x10 ? "\\u000" : "\\u001") += "0123456789abcdef"[c & 15];
    else
      _text += c;
  }
  _text += '"';
}

}  // namespace engine::describe
