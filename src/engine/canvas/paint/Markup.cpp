#include "engine/canvas/paint/Markup.h"

#include <algorithm>

#include "engine/base/NumberText.h"
#include "engine/base/Text.h"

namespace engine::canvas::paint {
namespace {

// Has no picture and no width; between < and a letter it keeps a tag from being one.
constexpr char32_t Joiner = 0x2060;

// What the tags around a letter say, the innermost last.
struct Tags {
  int Bold = 0;
  std::vector<float> Sizes;
  std::vector<Color> Colors;

  // False when this is no tag.
  bool Read(std::string_view tag) {
    const std::string name = ToLower(tag.substr(0, tag.find('=')));
    const std::string_view value = tag.substr(std::min(tag.size(), name.size() + 1));
    if (name == "b" && value.empty()) return ++Bold;
    if (name == "/b") return Bold = std::max(0, Bold - 1), true;
    if (name == "/size") return Leave(Sizes);
    if (name == "/color") return Leave(Colors);
    if (name == "size") {
      const auto size = ParseNumber<float>(value);
      if (size && *size > 0 && *size <= 400) return Sizes.push_back(*size), true;
    }
    if (name == "color")
      if (const auto color = Color::Parse(value)) return Colors.push_back(*color), true;
    return false;
  }

 private:
  template <class T>
  static bool Leave(std::vector<T>& values) {
    if (!values.empty()) values.pop_back();
    return true;
  }
};

// The tag that the text begins with, without its brackets; empty when there is none.
std::string_view TagAt(std::string_view text) {
  constexpr std::size_t longest = 24;
  const auto end = text.substr(0, longest).find('>');
  return text.front() == '<' && end != text.npos ? text.substr(1, end - 1) : std::string_view();
}

// Calls back with each piece of plain text and the tags that hold there. The answer is whether to go on.
template <class Visit>
void ForEachPiece(std::string_view text, Visit visit) {
  Tags tags;
  std::size_t from = 0;
  for (std::size_t at = text.find('<'); at != text.npos; at = text.find('<', at + 1)) {
    const std::string_view tag = TagAt(text.substr(at));
    Tags next = tags;
    if (tag.empty() || !next.Read(tag)) continue;
    if (at > from && !visit(text.substr(from, at - from), from, tags)) return;
    tags = std::move(next);
    from = at + tag.size() + 2;
    at = from - 1;
  }
  if (from < text.size()) visit(text.substr(from), from, tags);
}

}  // namespace

std::vector<Letter> ReadMarkup(std::string_view text) {
  std::vector<Letter> letters;
  letters.reserve(text.size());
  ForEachPiece(text, [&](std::string_view piece, std::size_t, const Tags& tags) {
    for (const char32_t code : ToCharacters(piece))
      if (code != Joiner && code != '\r')
        letters.push_back({code, tags.Bold > 0, tags.Sizes.empty() ? 0 : tags.Sizes.back(),
                           tags.Colors.empty() ? std::nullopt : std::optional(tags.Colors.back())});
    return true;
  });
  return letters;
}

std::string Untagged(std::string_view text) {
  static const std::string joiner = FromCharacters({&Joiner, 1});
  std::string safe;
  for (const char c : text) {
    safe += c;
    if (c == '<') safe += joiner;
  }
  return safe;
}

std::string FirstLetters(std::string_view text, std::size_t count) {
  if (count == 0) return {};
  std::size_t end = text.size();
  ForEachPiece(text, [&](std::string_view piece, std::size_t at, const Tags&) {
    const std::size_t letters = CountCharacters(piece);
    if (letters >= count) {
      end = at + CutToCharacters(piece, count).size();
      return false;
    }
    count -= letters;
    return true;
  });
  return std::string(text.substr(0, end));
}

}  // namespace engine::canvas::paint
