/*
 * Pins down how numbers become text, how text is read back, and how both serve to fill patterns.
 * The tables hold the borderline cases of rounding, exponents and signs. Malformed styles and
 * patterns throw, while text that is no number gives an empty result.
 */
#include "engine/base/Format.h"

#include <gtest/gtest.h>

#include "engine/base/Errors.h"
#include "engine/base/NumberText.h"

namespace engine {
namespace {

TEST(NumberText, HasAtMostSevenDigits) {
  // The exponent form begins at 1E+07 and again below 0.0001. Digits past the seventh are rounded,
  // so 12345678 ends in 568, and negative zero loses its sign.
  const std::pair<float, const char*> cases[] = {{0.0f, "0"},
                                                 {-0.0f, "0"},
                                                 {0.1f, "0.1"},
                                                 {2.5f, "2.5"},
                                                 {-3.0f, "-3"},
                                                 {1234567.0f, "1234567"},
                                                 {1e7f, "1E+07"},
                                                 {1.5e7f, "1.5E+07"},
                                                 {12345678.0f, "1.234568E+07"},
                                                 {0.0001f, "0.0001"},
                                                 {0.00001f, "1E-05"},
                                                 {-0.000012345678f, "-1.234568E-05"},
                                                 {0.99999999f, "1"},
                                                 {100.0f, "100"},
                                                 {3.4e38f, "3.4E+38"},
                                                 {1 / 3.0f, "0.3333333"}};
  for (const auto& [number, text] : cases) {
    EXPECT_EQ(ToText(number), text);
    EXPECT_FLOAT_EQ(*ParseNumber<float>(ToText(number)), number);
  }
  // As a double the sum is slightly more than 0.3; seven digits hide that.
  EXPECT_EQ(ToText(0.1 + 0.2), "0.3");
}

TEST(NumberText, FollowsAStyle) {
  // Halves are rounded away from zero: 98.5 gives 99 and 1.25 gives 1.3. Zeros in the style are a
  // least number of digits, so 123 stays whole, and the minus of -7 is not counted among them. A
  // result of zero has no sign.
  const std::tuple<double, const char*, const char*> cases[] = {
      {5, "D", "5"},       {7, "00", "07"},     {123, "00", "123"},    {29.6, "F0", "30"},
      {99.5, "0", "100"},  {98.5, "0", "99"},   {-0.4, "F0", "0"},     {-7, "00", "-07"},
      {1.25, "F1", "1.3"}, {3, "0.00", "3.00"}, {0.5, "00.0", "00.5"},
  };
  for (const auto& [number, style, text] : cases)
    EXPECT_EQ(ToText(number, style), text) << number << " " << style;
  // 301 digits, the point and two decimals: long results must not be cut short.
  EXPECT_EQ(ToText(1e300, "F2").size(), 304u);
  for (const char* style : {"", "x", "F", "F-1", "0.0.0", "0.", "%s"})
    EXPECT_THROW(ToText(1.0, style), ArgumentError) << style;
}

TEST(NumberText, ReadsWholeTextsOnly) {
  EXPECT_EQ(ParseNumber<int>("-5"), -5);
  EXPECT_EQ(ParseNumber<float>("1.5E+07"), 1.5e7f);
  // Blanks on either side are refused, and so is a number too large for an int.
  for (const char* text : {"", "5 ", " 5", "5x", "99999999999"})
    EXPECT_EQ(ParseNumber<int>(text), std::nullopt) << text;
}

ENUM(Season, Spring = 1, Summer)

TEST(Format, FillsPlaces) {
  EXPECT_EQ(Format("+{0} {1}", 3, "Plank"), "+3 Plank");
  // The comparison passes a bool, which is written as True, and a place may be used more than
  // once.
  EXPECT_EQ(Format("{1}{0}{1}", std::string("b"), 'a' == 'a'), "TruebTrue");
  EXPECT_EQ(Format("{0}:{1:00}", 2, 5), "2:05");
  // An argument without a value leaves its place empty.
  EXPECT_EQ(Format("{0} {1} [{2}]", Season::Summer, 1.5f, FormatArgument()), "Summer 1.5 []");
  // Doubled braces stand for single ones, so the first 0 is plain text.
  EXPECT_EQ(Format("{{0}} {0}", 1), "{0} 1");
  EXPECT_EQ(Format("100 %s %n", 1), "100 %s %n");
}

TEST(Format, RefusesPatternsThatAskForMore) {
  // Only one argument is given, so {1} already asks for too much. The long index fits no int, and
  // q is no number style.
  for (const char* pattern : {"{1}", "{", "}", "{0", "{}", "{-1}", "{x}", "{99999999999}", "{0:q}"})
    EXPECT_THROW(Format(pattern, 1), ArgumentError) << pattern;
}

}  // namespace
}  // namespace engine
