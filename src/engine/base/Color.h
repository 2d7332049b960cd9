/*
 * Holds a colour as shares from 0 to 1, opaque white unless set, with conversions to and from
 * text.
 */
#pragma once

#include <optional>
#include <string>
#include <string_view>

namespace engine {

struct Color {
  float R = 1;
  float G = 1;
  float B = 1;
  float A = 1;

  // "#RRGGBB" or "#RRGGBBAA".
  static std::optional<Color> Parse(std::string_view text);
  std::string ToText() const;  // "#RRGGBBAA"
  bool operator==(const Color&) const = default;
};

}  // namespace engine
