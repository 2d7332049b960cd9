#pragma once

#include <charconv>
#include <cmath>
#include <string>
#include <string_view>
#include <type_traits>

namespace engine::describe {

// Puts a JSON document together: commas, indentation, and what quotation marks need.
class JsonText {
 public:
  explicit JsonText(bool indented) : _indented(indented) {}

  void Open(char bracket);
  void Close(char bracket);
  void Key(std::string_view key);  // then its value
  void Next();                     // then the next value of a list

  void Put(std::string_view text);  // in quotation marks
  void PutNull() { _text += "null"; }
  void PutFlag(bool flag) { _text += flag ? "true" : "false"; }
  // The shortest form that reads back as the same number. JSON has none for infinity and the like.
  template <class T>
  requires std::is_arithmetic_v<T>
  void PutNumber(T number) {
    if constexpr (std::is_floating_point_v<T>)
      if (!std::isfinite(number)) return PutNull();
    char digits[32];
    _text.append(digits, std::to_chars(digits, digits + sizeof digits, number).ptr);
  }

  std::string Take() { return std::move(_text); }

 private:
  void BreakLine();

  std::string _text;
  bool _indented;
  bool _isFirst = true;  // in the innermost brackets
  std::size_t _depth = 0;
};

}  // namespace engine::describe
