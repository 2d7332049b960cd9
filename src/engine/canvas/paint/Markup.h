#pragma once

#include <optional>
#include <string>
#include <string_view>
#include <vector>

#include "engine/base/Color.h"

// Texts may contain <b>bold</b>, <size=40>large</size> and <color=#C9452F>red</color> parts. Whatever else
// stands between < and > is shown as it is.
namespace engine::canvas::paint {

struct Letter {
  char32_t Code = 0;
  bool Bold = false;
  float Size = 0;  // 0: the text's own
  std::optional<engine::Color> Color;
};

std::vector<Letter> ReadMarkup(std::string_view text);

// Makes the tags in a text from outside, such as a player's name, show as plain characters.
std::string Untagged(std::string_view text);

// The text as far as it has been typed; tags count for nothing.
std::string FirstLetters(std::string_view text, std::size_t count);

}  // namespace engine::canvas::paint
