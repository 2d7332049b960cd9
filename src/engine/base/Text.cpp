/*
 * Reads UTF-8 one character at a time: TakeCharacter shortens a view from the front, and Append
 * writes a character back as bytes. Counting, cutting and changing case are loops around these
 * two. Base64 works on plain bytes instead, turning each group of three into four letters and
 * back.
 */
#include "engine/base/Text.h"

#include <wctype.h>

#include <algorithm>

namespace engine {
namespace {

constexpr char32_t Broken = 0xFFFD;

// Takes the first character away from a text that is not empty.
char32_t TakeCharacter(std::string_view& text) {
  // A plain char may be signed, which would make bytes from 0x80 up negative and spoil the
  // comparisons.
  const auto first = static_cast<unsigned char>(text.front());
  // One byte goes in any case, so a broken byte costs only itself and the loops over a text come
  // to an end.
  text.remove_prefix(1);
  if (first < 0x80) return first;
  // Counts the bytes that must follow. 0xC0, 0xC1 and those above 0xF4 never occur in valid UTF-8
  // and give 0, as does a continuation byte without a start.
  const int more = first >= 0xF0 && first <= 0xF4  ? 3
                   : first >= 0xE0 && first < 0xF0 ? 2
                   : first >= 0xC2 && first < 0xE0 ? 1
                                                   : 0;
  if (more == 0) return Broken;
  // Keeps the value bits of the first byte: with two more bytes the mask is 0x0F, so 0xE2 gives 2.
  char32_t character = first & (0x3F >> more);
  for (int i = 0; i < more; ++i) {
    // The following bytes are only looked at, not taken, so after a break they are read again as
    // characters of their own.
    if (text.size() <= static_cast<std::size_t>(i) || (text[i] & 0xC0) != 0x80) return Broken;
    character = character << 6 | (text[i] & 0x3F);
  }
  // The least value that needs so many further bytes. A smaller one is an overlong form: 0xE0 0x80
  // 0x80 would be 0 and is refused.
  constexpr char32_t least[] = {0, 0x80, 0x800, 0x10000};
  if (character < least[more] || character > 0x10FFFF || (character >= 0xD800 && character < 0xE000))
    return Broken;
  text.remove_prefix(more);
  return character;
}

void Append(std::string& text, char32_t c) {
  if (c < 0x80) {
    text += static_cast<char>(c);
    return;
  }
  const int more = c < 0x800 ? 1 : c < 0x10000 ? 2 : 3;
  constexpr unsigned first[] = {0, 0xC0, 0xE0, 0xF0};
  // For U+20AC more is 2: the first byte is 0xE0 | 2 = 0xE2, and the loop adds 0x82 and 0xAC.
  text += static_cast<char>(first[more] | c >> 6 * more);
  for (int i = more - 1; i >= 0; --i) text += static_cast<char>(0x80 | (c >> 6 * i & 0x3F));
}

// The C library knows the letters of all scripts, but asks for a locale; this one belongs to no country.
locale_t AllScripts() {
  static const locale_t locale = newlocale(LC_CTYPE_MASK, "C.UTF-8", nullptr);
  return locale;
}

template <class Change>
std::string ChangeEach(std::string_view text, Change change) {
  std::string changed;
  // Only a first size: a broken byte, for one, grows into the three bytes of U+FFFD.
  changed.reserve(text.size());
  while (!text.empty()) Append(changed, change(TakeCharacter(text)));
  return changed;
}

constexpr std::string_view Alphabet = "ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789+/";

}  // namespace

std::u32string ToCharacters(std::string_view text) {
  std::u32string characters;
  while (!text.empty()) characters += TakeCharacter(text);
  return characters;
}

std::string FromCharacters(std::u32string_view characters) {
  std::string text;
  for (char32_t c : characters) Append(text, c > 0x10FFFF || (c >= 0xD800 && c < 0xE000) ? Broken : c);
  return text;
}

std::size_t CountCharacters(std::string_view text) {
  std::size_t count = 0;
  for (; !text.empty(); ++count) TakeCharacter(text);
  return count;
}

std::string CutToCharacters(std::string_view text, std::size_t most) {
  std::string_view rest = text;
  for (; most > 0 && !rest.empty(); --most) TakeCharacter(rest);
  // The cut is made in the original bytes, so broken ones before it stay as they were.
  return std::string(text.substr(0, text.size() - rest.size()));
}

std::string ToUpper(std::string_view text) {
  // One character gives one character, so a letter whose capital form takes two cannot grow.
  return ChangeEach(text, [](char32_t c) {
    return static_cast<char32_t>(towupper_l(static_cast<wint_t>(c), AllScripts()));
  });
}

std::string ToLower(std::string_view text) {
  return ChangeEach(text, [](char32_t c) {
    return static_cast<char32_t>(towlower_l(static_cast<wint_t>(c), AllScripts()));
  });
}

std::string_view Trimmed(std::string_view text) {
  constexpr std::string_view blanks = " \t\r\n\v\f";
  // With nothing but blanks, first is the size of the text. The length below then wraps around,
  // but substr cuts it down to the nothing that is left.
  const auto first = std::min(text.find_first_not_of(blanks), text.size());
  return text.substr(first, text.find_last_not_of(blanks) + 1 - first);
}

std::vector<std::string_view> Split(std::string_view text, char at) {
  std::vector<std::string_view> parts;
  for (;;) {
    const auto end = text.find(at);
    // The parts are views into the caller's text and must not outlive it. An end of npos takes all
    // the rest.
    parts.push_back(text.substr(0, end));
    if (end == text.npos) return parts;
    text.remove_prefix(end + 1);
  }
}

std::string Base64Encode(std::string_view bytes) {
  std::string text;
  text.reserve((bytes.size() + 2) / 3 * 4);
  for (std::size_t i = 0; i < bytes.size(); i += 3) {
    unsigned three = 0;
    for (std::size_t k = i; k < i + 3; ++k)
      three = three << 8 | (k < bytes.size() ? static_cast<unsigned char>(bytes[k]) : 0);
    // A lone "M" (0x4D) makes three 0x4D0000 and gives "TQAA", whose last two letters become "="
    // below.
    for (int k = 3; k >= 0; --k) text += Alphabet[three >> 6 * k & 63];
  }
  const std::size_t missing = (3 - bytes.size() % 3) % 3;
  return text.replace(text.size() - missing, missing, missing, '=');
}

std::optional<std::string> Base64Decode(std::string_view text) {
  text = Trimmed(text);
  if (text.size() % 4 != 0) return {};
  const std::size_t missing = text.ends_with("==") ? 2 : text.ends_with('=') ? 1 : 0;
  std::string bytes;
  bytes.reserve(text.size() / 4 * 3);
  unsigned bits = 0;
  for (std::size_t i = 0; i < text.size(); ++i) {
    // Padding counts as zero bits. A "=" further in is not in the alphabet, so the text is
    // refused.
    const auto six = i < text.size() - missing ? Alphabet.find(text[i]) : 0;
    if (six == Alphabet.npos) return {};
    // Needs no clearing between groups: only the lowest 24 bits are read, and older ones drop off
    // the top.
    bits = bits << 6 | static_cast<unsigned>(six);
    if (i % 4 == 3)
      for (int k = 2; k >= 0; --k) bytes += static_cast<char>(bits >> 8 * k & 0xFF);
  }
  // Removes the zero bytes that came from padding: "TQ==" makes three bytes and keeps one.
  bytes.resize(bytes.size() - missing);
  return bytes;
}

}  // namespace engine
