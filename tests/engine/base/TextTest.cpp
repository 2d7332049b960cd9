/*
 * Checks that text is handled by UTF-8 characters and not by bytes when it is changed, cut,
 * counted, split or trimmed. Broken input is met in two ways: decoding text puts U+FFFD in its
 * place, while decoding Base64 gives no value at all.
 */
#include "engine/base/Text.h"

#include <gmock/gmock.h>

namespace engine {
namespace {

using testing::ElementsAre;

TEST(Text, ChangesLettersOfAllScripts) {
  EXPECT_EQ(ToUpper("sand & Öl, éà, жук, σ1"), "SAND & ÖL, ÉÀ, ЖУК, Σ1");
  EXPECT_EQ(ToLower("SoundFxOn ÖÉ Ж I"), "soundfxon öé ж i");
}

TEST(Text, CutsBetweenCharacters) {
  // The limit counts characters: these three take four bytes, since ë has two.
  EXPECT_EQ(CutToCharacters("Zoë€🎈!", 3), "Zoë");
  EXPECT_EQ(CutToCharacters("Zoë€🎈!", 5), "Zoë€🎈");
  EXPECT_EQ(CutToCharacters("Zoë", 9), "Zoë");
  EXPECT_EQ(CountCharacters("Zoë€🎈!"), 6u);
}

TEST(Text, ReplacesBrokenBytes) {
  EXPECT_EQ(ToCharacters("a\xC3"), U"a\uFFFD");           // cut off in the middle
  EXPECT_EQ(ToCharacters("\xC0\xAF"), U"\uFFFD\uFFFD");   // a slash in disguise
  EXPECT_EQ(ToCharacters("\xED\xA0\x80")[0], U'\uFFFD');  // half of a pair
  EXPECT_EQ(FromCharacters(ToCharacters("ë€🎈")), "ë€🎈");
}

TEST(Text, SplitsAndTrims) {
  EXPECT_THAT(Split("a||b", '|'), ElementsAre("a", "", "b"));
  EXPECT_THAT(Split("", '|'), ElementsAre(""));
  EXPECT_EQ(Trimmed(" \t a b\n"), "a b");
  EXPECT_EQ(Trimmed("  "), "");
}

TEST(Base64, ReadsWhatItWrites) {
  // One, two and three bytes need two, one and no padding signs; the last case reaches + and /.
  const std::pair<std::string, std::string> cases[] = {{"", ""},
                                                       {"f", "Zg=="},
                                                       {"fo", "Zm8="},
                                                       {"foo", "Zm9v"},
                                                       {"{\"Points\":0}", "eyJQb2ludHMiOjB9"},
                                                       {"\xFB\xFF", "+/8="}};
  for (const auto& [bytes, text] : cases) {
    EXPECT_EQ(Base64Encode(bytes), text);
    EXPECT_EQ(Base64Decode(text), bytes);
  }
  // A line break at the end is let pass, unlike the space inside "Zm 9v" below.
  EXPECT_EQ(Base64Decode("Zm9v\n"), "foo");
}

TEST(Base64, RefusesWhatIsNotBase64) {
  for (const char* text : {"Zg", "Zg=", "Z===", "====", "Zm8=Zm8=", "Zm 9v", "{\"a\":1}="})
    EXPECT_EQ(Base64Decode(text), std::nullopt) << text;
}

}  // namespace
}  // namespace engine
