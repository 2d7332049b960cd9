#pragma once

#include <string_view>
#include <type_traits>

namespace engine::compose {

// Stands for a type while the program runs. Its address is the key; a forward declaration of the type is
// enough.
struct TypeInfo {
  std::string_view Name;
};

namespace detail {

template <class T>
consteval std::string_view NameOfType() {
  const std::string_view text = __PRETTY_FUNCTION__;
  const auto begin = text.find("T = ") + 4;
  const auto end = text.find(';', begin);  // g++ explains its aliases after the type, clang++ has none
  return text.substr(begin, (end == text.npos ? text.rfind(']') : end) - begin);
}

}  // namespace detail

template <class T>
inline constexpr TypeInfo TypeInfoOf{detail::NameOfType<T>()};

}  // namespace engine::compose
