#pragma once

#include <concepts>
#include <cstdint>
#include <string>
#include <string_view>
#include <variant>

#include "engine/base/EnumNames.h"

namespace engine {

// One value that a pattern can show: flags as "True" and "False", enumerations by name, absent ones as
// nothing.
class FormatArgument {
 public:
  FormatArgument() = default;
  FormatArgument(bool flag);
  FormatArgument(std::int64_t number);
  FormatArgument(float number);
  FormatArgument(double number);
  FormatArgument(std::string_view text);
  FormatArgument(std::integral auto number) : FormatArgument(static_cast<std::int64_t>(number)) {}
  FormatArgument(const std::string& text) : FormatArgument(std::string_view(text)) {}
  FormatArgument(const char* text) : FormatArgument(std::string_view(text)) {}
  template <class E>
  requires std::is_enum_v<E> FormatArgument(E value) : FormatArgument(NameOf(value)) {}

  std::string ToText(std::string_view style) const;

 private:
  std::variant<std::monostate, bool, std::int64_t, float, double, std::string_view> _value;
};

// Fills a pattern that content or a server has written: "{0}", "{1:00}"; "{{" and "}}" are plain braces.
// Throws an ArgumentError for a pattern that is broken or asks for more arguments than there are.
std::string FormatList(std::string_view pattern, const FormatArgument* arguments, std::size_t count);

template <class... Arguments>
std::string Format(std::string_view pattern, const Arguments&... arguments) {
  const FormatArgument list[] = {FormatArgument(arguments)..., FormatArgument()};
  return FormatList(pattern, list, sizeof...(arguments));
}

}  // namespace engine
