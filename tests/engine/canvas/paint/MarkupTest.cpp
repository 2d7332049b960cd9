/*
 * Turns tagged texts into letters and compares the result with short literals. Seen runs a text
 * through ReadMarkup and writes each letter back with marks for boldness, size and colour, so one
 * string shows what all the tags did. The later tests feed it the results of Untagged and
 * FirstLetters.
 */
#include "engine/canvas/paint/Markup.h"

#include <gtest/gtest.h>

#include "engine/base/Text.h"

namespace engine::canvas::paint {
namespace {

// Letters with what their tags say: "*" bold, a size, "#" coloured.
std::string Seen(std::string_view text) {
  std::string seen;
  for (const Letter& letter : ReadMarkup(text)) {
    seen += FromCharacters({&letter.Code, 1});
    if (letter.Bold) seen += '*';
    if (letter.Size > 0) seen += std::to_string(static_cast<int>(letter.Size));
    if (letter.Color) seen += '#';
  }
  return seen;
}

TEST(Markup, TagsHoldUntilTheyEnd) {
  for (const auto& [text, seen] : std::initializer_list<std::pair<const char*, const char*>>{
           {"<b><size=20>8</size>0</b> / 1", "8*200* / 1"},
           {"a<color=#C9452F>b<color=#00FF0080>c</color>d</color>e", "ab#c#d#e"},
           {"<B>LOUD</B>", "L*O*U*D*"},  // whole texts are put into capitals
           {"é\n<b>ü", "é\nü*"},
           {"</b></size>x", "x"},
           {"1 < 2 > 0", "1 < 2 > 0"},
           {"<i>x <size=-1>y <size=big>z <color=red>", "<i>x <size=-1>y <size=big>z <color=red>"},
           {"<b", "<b"},
           {"<<b>x", "<x*"}})
    EXPECT_EQ(Seen(text), seen) << text;
}

TEST(Markup, TagsInATextFromOutsideDoNothing) {
  const std::string name = "<size=400><b>Ann</b> <3";
  std::string bold;
  // Going char by char works because the name is pure ASCII. The brackets of its own tags must
  // come out as bold letters too, and no size may appear.
  for (const char c : name) bold += {c, '*'};
  EXPECT_EQ(Seen("<b>" + Untagged(name) + "</b>!"), bold + "!");
}

TEST(Markup, TypingSkipsTagsAndKeepsCharactersWhole) {
  const std::string text = "<b>né</b>xt";
  EXPECT_EQ(FirstLetters(text, 0), "");
  // The é takes two bytes in UTF-8 but counts as one letter.
  EXPECT_EQ(Seen(FirstLetters(text, 2)), "n*é*");
  EXPECT_EQ(Seen(FirstLetters(text, 3)), "n*é*x");
  EXPECT_EQ(FirstLetters(text, 4), text);
  EXPECT_EQ(FirstLetters(text, 99), text);
}

}  // namespace
}  // namespace engine::canvas::paint
