/*
 * Turns a pattern and its arguments into one text in a single pass from left to right. FormatList
 * copies plain characters and resolves each place to an index and a style, while ToText lets the
 * stored type decide what the style means. A bad pattern ends in an ArgumentError, so no
 * half-filled text comes back.
 */
#include "engine/base/Format.h"

#include "engine/base/Errors.h"
#include "engine/base/NumberText.h"

namespace engine {

FormatArgument::FormatArgument(bool flag) : _value(flag) {}
FormatArgument::FormatArgument(std::int64_t number) : _value(number) {}
FormatArgument::FormatArgument(float number) : _value(number) {}
FormatArgument::FormatArgument(double number) : _value(number) {}
// Only the view is kept, so the characters must outlive the argument.
FormatArgument::FormatArgument(std::string_view text) : _value(text) {}

std::string FormatArgument::ToText(std::string_view style) const {
  if (const auto* text = std::get_if<std::string_view>(&_value)) return std::string(*text);
  if (const auto* flag = std::get_if<bool>(&_value)) return engine::ToText(*flag);
  // A styled whole number goes through double, which is exact only up to 2^53; without a style all
  // digits stay.
  if (const auto* number = std::get_if<std::int64_t>(&_value))
    return style.empty() ? engine::ToText(*number) : engine::ToText(static_cast<double>(*number), style);
  if (const auto* number = std::get_if<float>(&_value))
    return style.empty() ? engine::ToText(*number) : engine::ToText(double{*number}, style);
  if (const auto* number = std::get_if<double>(&_value))
    return style.empty() ? engine::ToText(*number) : engine::ToText(*number, style);
  return {};
}

std::string FormatList(std::string_view pattern, const FormatArgument* arguments, std::size_t count) {
  const auto refuse = [&](const std::string& why) {
    throw ArgumentError("The pattern \"" + std::string(pattern) + "\" " + why);
  };
  std::string text;
  for (std::size_t i = 0; i < pattern.size(); ++i) {
    const char c = pattern[i];
    if (c != '{' && c != '}') {
      text += c;
    } else if (pattern.substr(i + 1).starts_with(c)) {
      // A doubled brace gives one brace and skips its twin: "{{0}}" becomes "{0}".
      text += c;
      ++i;
    } else {
      const auto end = pattern.find('}', i);
      if (c == '}' || end == pattern.npos) refuse("has a single brace");
      const std::string_view place = pattern.substr(i + 1, end - i - 1);
      const auto colon = std::min(place.find(':'), place.size());
      const auto index = ParseNumber<unsigned>(place.substr(0, colon));
      if (!index) refuse("has a place without a number");
      if (*index >= count)
        refuse("asks for {" + std::to_string(*index) + "}, but there are " + std::to_string(count) +
               " arguments");
      // Without a colon, colon equals place.size(); the min keeps substr in range and the style
      // comes out empty.
      text += arguments[*index].ToText(place.substr(std::min(colon + 1, place.size())));
      i = end;
    }
  }
  return text;
}

}  // namespace engine
