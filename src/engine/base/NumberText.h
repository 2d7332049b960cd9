#pragma once

#include <charconv>
#include <cstdint>
#include <optional>
#include <string>
#include <string_view>

// Numbers as texts, alike on every device whatever its language.
namespace engine {

std::string ToText(std::int64_t number);
inline std::string ToText(int number) {
  return ToText(std::int64_t{number});
}
inline std::string ToText(bool flag) {
  return flag ? "True" : "False";
}
// At most 7 digits that count (a double: 15); 1.5E+07 and 1E-05 where the plain form would grow long.
std::string ToText(float number);
std::string ToText(double number);

// By a style that content may name: "D" or "0" for a whole number, "00" for at least two digits, "F1" or
// "0.0" for one decimal. Halves go away from 0. Throws an ArgumentError for any other style.
std::string ToText(double number, std::string_view style);

// The whole text is one number, or nothing comes back.
template <class T>
std::optional<T> ParseNumber(std::string_view text) {
  T number{};
  const auto [end, error] = std::from_chars(text.data(), text.data() + text.size(), number);
  return error == std::errc{} && end == text.data() + text.size() ? std::optional(number) : std::nullopt;
}

}  // namespace engine
