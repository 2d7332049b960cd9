#pragma once

#include <filesystem>
#include <string>
#include <vector>

namespace components {

// A line of a table, taken apart: words, and the signs that stand for themselves.
class Line {
 public:
  Line(std::string where, std::string text);

  const std::string& Where() const { return _where; }
  const std::string& Text() const { return _text; }
  bool IsAtEnd() const { return _at == _tokens.size(); }
  bool Accept(const std::string& token);  // steps over it if it is next
  void Expect(const std::string& token);
  std::string Word(const std::string& what);  // what: named when there is none
  int Number(const std::string& what);
  bool NumberIsNext() const;
  [[noreturn]] void Fail(const std::string& expected) const;

 private:
  std::string _where;
  std::string _text;
  std::vector<std::string> _tokens;
  std::size_t _at = 0;
};

// Leaves out comments and empty lines. What stands in braces may go over several lines.
std::vector<Line> ReadLines(const std::filesystem::path& table);

}  // namespace components
