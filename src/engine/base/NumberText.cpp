/*
 * Prints numbers with to_chars, which ignores the locale. Without a style, General picks the plain
 * or the exponent form from the size of the number. With one, ReadStyle turns it into counts of
 * digits, and ToText rounds, pads and adds the sign in that order.
 */
#include "engine/base/NumberText.h"

#include <algorithm>
#include <array>
#include <cmath>

#include "engine/base/Errors.h"

namespace engine {
namespace {

template <class T, class... Options>
std::string Print(T number, Options... options) {
  std::array<char, 400> text;  // the largest double has 309 digits
  return {text.data(), std::to_chars(text.data(), text.data() + text.size(), number, options...).ptr};
}

template <class T>
std::string General(T number, int digits) {
  if (!std::isfinite(number)) return std::isnan(number) ? "NaN" : number > 0 ? "Infinity" : "-Infinity";
  // Also catches negative zero, which would print as "-0".
  if (number == 0) return "0";
  // "-1.234568e+07": the digits after rounding, and where the point belongs.
  const std::string scientific = Print(number, std::chars_format::scientific, digits - 1);
  // The plus is skipped because from_chars does not accept one.
  const auto e = scientific.find('e');
  const int exponent =
      *ParseNumber<int>(std::string_view(scientific).substr(e + (scientific[e + 1] == '+' ? 2 : 1)));
  // Drops the zeros at the end of the mantissa: "1.500000" becomes "1.5", and "1.000000" becomes
  // "1.", whose point goes next.
  std::string mantissa = scientific.substr(0, scientific.find_last_not_of("0", e - 1) + 1);
  if (mantissa.ends_with('.')) mantissa.pop_back();
  if (exponent < digits && exponent >= -4) {
    const auto point = mantissa.find('.');
    const int decimals = point == mantissa.npos ? 0 : static_cast<int>(mantissa.size() - point) - 1;
    // The exponent moves the point: 1234.5 has the mantissa 1.2345 with 4 decimals and exponent 3,
    // which leaves 1 decimal.
    return Print(number, std::chars_format::fixed, std::max(0, decimals - exponent));
  }
  const std::string size = std::to_string(std::abs(exponent));
  return mantissa + (exponent < 0 ? "E-" : "E+") + (size.size() < 2 ? "0" : "") + size;
}

struct Style {
  int WholeDigits = 1;
  int Decimals = 0;
};

Style ReadStyle(std::string_view style) {
  if (style == "D") return {};
  // An F without a number from 0 to 9 falls through to the check below and is refused there.
  if (style.starts_with('F'))
    if (const auto decimals = ParseNumber<int>(style.substr(1)); decimals && *decimals >= 0 && *decimals <= 9)
      return {1, *decimals};
  const auto point = std::min(style.find('.'), style.size());
  const bool onlyZeros =
      style.find_first_not_of("0.") == style.npos && std::count(style.begin(), style.end(), '.') < 2;
  if (style.empty() || !onlyZeros || style.ends_with('.') || style.size() > 20)
    throw ArgumentError("\"" + std::string(style) + "\" is no style of numbers");
  // "00.0" gives 2 whole digits and 1 decimal; "0" has no point and gives 1 and 0.
  return {static_cast<int>(point), static_cast<int>(style.size() - std::min(point + 1, style.size()))};
}

}  // namespace

std::string ToText(std::int64_t number) {
  return Print(number);
}
std::string ToText(float number) {
  return General(number, 7);
}
std::string ToText(double number) {
  return General(number, 15);
}

std::string ToText(double number, std::string_view style) {
  const Style wanted = ReadStyle(style);
  if (!std::isfinite(number)) return ToText(number);
  const double shift = std::pow(10.0, wanted.Decimals);
  // Rounded before printing, since to_chars alone would send an exact half to the even digit: 2.5
  // in style "0" gives "3". If the shift overflows, the number is printed as it is.
  const double rounded = std::round(std::abs(number) * shift) / shift;
  std::string text =
      Print(std::isfinite(rounded) ? rounded : std::abs(number), std::chars_format::fixed, wanted.Decimals);
  const auto whole = std::min(text.find('.'), text.size());
  if (whole < static_cast<std::size_t>(wanted.WholeDigits)) text.insert(0, wanted.WholeDigits - whole, '0');
  // The sign comes after the padding, so -5 in style "00" is "-05". What rounds to 0 loses it:
  // -0.4 in style "0" is "0".
  return number < 0 && rounded != 0 ? "-" + text : text;
}

}  // namespace engine
