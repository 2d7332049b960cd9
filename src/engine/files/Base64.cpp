/*
 * Turns bytes into Base64 text and back, passing them through a bit buffer in which only the
 * lowest held bits still count.
 */
#include "engine/files/Base64.h"

#include <cstdint>

namespace engine::files {
namespace {

constexpr std::string_view Alphabet = "ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789+/";

}  // namespace

std::string EncodeBase64(std::string_view bytes) {
  std::string text;
  text.reserve((bytes.size() + 2) / 3 * 4);
  std::uint32_t bits = 0;
  int held = 0;
  // A signed char above 127 would spill ones over the bits already held.
  for (const unsigned char byte : bytes) {
    bits = bits << 8 | byte;
    for (held += 8; held >= 6; held -= 6) text += Alphabet[bits >> (held - 6) & 63];
  }
  // Fills the last letter with zero bits: "A" leaves 2 bits, 01, which become 010000, giving
  // "QQ==".
  if (held > 0) text += Alphabet[bits << (6 - held) & 63];
  while (text.size() % 4 != 0) text += '=';
  return text;
}

std::optional<std::string> DecodeBase64(std::string_view text) {
  std::string bytes;
  bytes.reserve(text.size() / 4 * 3);
  std::uint32_t bits = 0;
  int held = 0, letters = 0, filling = 0;
  for (const char c : text) {
    if (c == '\n' || c == '\r' || c == ' ' || c == '\t') continue;
    ++letters;
    if (c == '=') {
      ++filling;
      continue;
    }
    const auto value = Alphabet.find(c);
    if (value == Alphabet.npos || filling > 0) return {};
    bits = bits << 6 | static_cast<std::uint32_t>(value);
    held += 6;
    if (held >= 8) {
      held -= 8;
      bytes += static_cast<char>(bits >> held);
    }
  }
  // Three letters and one "=" leave 2 bits, two letters and two "=" leave 4, so half of held must
  // equal filling.
  const bool whole = letters % 4 == 0 && filling <= 2 && held / 2 == filling;
  return whole ? std::optional(std::move(bytes)) : std::nullopt;
}

}  // namespace engine::files
