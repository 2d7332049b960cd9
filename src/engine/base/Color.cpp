/*
 * Converts colours to and from hexadecimal text, with two digits for each part.
 */
#include "engine/base/Color.h"

#include <charconv>
#include <cstdint>

#include "engine/base/Maths.h"

namespace engine {

std::optional<Color> Color::Parse(std::string_view text) {
  if (text.size() != 7 && text.size() != 9) return {};
  std::uint32_t value = 0;
  const auto [end, error] = std::from_chars(text.data() + 1, text.data() + text.size(), value, 16);
  // The digits must reach the end, as from_chars stops without an error at a later letter such as
  // G.
  if (text[0] != '#' || error != std::errc{} || end != text.data() + text.size()) return {};
  // Without alpha the colour is opaque: FF8000 becomes FF8000FF.
  if (text.size() == 7) value = value << 8 | 0xFF;
  return Color{(value >> 24) / 255.0f, (value >> 16 & 0xFF) / 255.0f, (value >> 8 & 0xFF) / 255.0f,
               (value & 0xFF) / 255.0f};
}

std::string Color::ToText() const {
  std::string text = "#";
  for (float part : {R, G, B, A}) {
    // 0.2 gives 51, which is written as 33.
    const int value = RoundToInt(Clamp01(part) * 255);
    text += "0123456789ABCDEF"[value / 16];
    text += "0123456789ABCDEF"[value % 16];
  }
  return text;
}

}  // namespace engine
