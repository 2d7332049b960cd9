/*
 * Splits tables into lines and lines into tokens for the reader. ReadLines cuts comments and joins
 * lines until their braces balance; a Line then keeps a position in its tokens that Accept,
 * Expect, Word and Number move forward. A mistake ends in a TableError that names the place and
 * the token found there.
 */
#include "Lines.h"

#include <algorithm>
#include <cctype>
#include <fstream>

#include "Model.h"

namespace components {
namespace {

constexpr std::string_view signs = "{}:,;<>";

bool IsNumber(const std::string& token) {
  return !token.empty() && std::ranges::all_of(token, [](unsigned char c) { return std::isdigit(c); });
}

}  // namespace

Line::Line(std::string where, std::string text) : _where(std::move(where)), _text(std::move(text)) {
  bool isInWord = false;
  for (char c : _text) {
    const bool isSign = signs.find(c) != signs.npos;
    const bool isBlank = std::isspace(static_cast<unsigned char>(c));
    // A sign is a token of its own even without blanks around it: "Index{value:Uid}" gives Index,
    // {, value, :, Uid and }.
    if (isSign || (!isBlank && !isInWord)) _tokens.emplace_back();
    if (!isBlank) _tokens.back() += c;
    isInWord = !isSign && !isBlank;
  }
}

bool Line::Accept(const std::string& token) {
  // Nothing moves when the token differs, so a caller can try one alternative after another.
  if (IsAtEnd() || _tokens[_at] != token) return false;
  ++_at;
  return true;
}

void Line::Expect(const std::string& token) {
  if (!Accept(token)) Fail("\"" + token + "\"");
}

std::string Line::Word(const std::string& what) {
  if (IsAtEnd() || signs.find(_tokens[_at][0]) != signs.npos) Fail(what);
  return _tokens[_at++];
}

bool Line::NumberIsNext() const {
  return !IsAtEnd() && IsNumber(_tokens[_at]);
}

int Line::Number(const std::string& what) {
  // Eight digits at most keep stoi within a 32-bit int: 99999999 is below 2147483647.
  if (!NumberIsNext() || _tokens[_at].size() > 8) Fail(what);
  return std::stoi(_tokens[_at++]);
}

void Line::Fail(const std::string& expected) const {
  const std::string found = IsAtEnd() ? "the end of the line" : "\"" + _tokens[_at] + "\"";
  throw TableError(_where + ": expected " + expected + ", found " + found);
}

std::vector<Line> ReadLines(const std::filesystem::path& table) {
  std::ifstream file(table);
  if (!file) throw TableError(table.string() + ": cannot be read");
  std::vector<Line> lines;
  std::string text, whole;
  int number = 0, first = 0;
  const auto where = [&] { return table.filename().string() + ":" + std::to_string(first); };
  while (std::getline(file, text)) {
    ++number;
    // Messages name the line where a joined entry begins, not the one where its brace closes.
    if (whole.empty()) first = number;
    // The added blank keeps the last word of one line apart from the first word of the next.
    whole += text.substr(0, text.find('#')) + " ";
    if (std::ranges::count(whole, '{') > std::ranges::count(whole, '}')) continue;
    if (whole.find_first_not_of(" \t\r") != whole.npos) lines.emplace_back(where(), whole);
    whole.clear();
  }
  // The loop clears whole after each balanced entry, so text left here means an open brace.
  if (!whole.empty()) throw TableError(where() + ": expected \"}\", found the end of the file");
  return lines;
}

}  // namespace components
