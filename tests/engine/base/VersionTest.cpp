/*
 * Checks how versions are read from text, written back and compared. Reading gives three numbers
 * or throws an ArgumentError that names the text.
 */
#include "engine/base/Version.h"

#include <gtest/gtest.h>

#include "engine/base/Errors.h"

namespace engine {
namespace {

TEST(Version, IsReadFromUpToThreeNumbers) {
  // Parts that are not given count as 0, and a fourth part is ignored, even an empty one as after
  // the last dot of "1.1.0.".
  const std::pair<const char*, Version> cases[] = {{"1.17.3", {1, 17, 3}}, {"1.17", {1, 17, 0}},
                                                   {"2", {2, 0, 0}},       {"1.2.3.4", {1, 2, 3}},
                                                   {"1.1.0.", {1, 1, 0}},  {" 1 . +2 . -3 ", {1, 2, -3}}};
  for (const auto& [text, version] : cases) EXPECT_EQ(Version::FromString(text), version) << text;
  EXPECT_EQ((Version{1, 17, 0}.ToString()), "1.17.0");
}

TEST(Version, NamesTheTextThatIsNone) {
  // An empty part among the first three is an error, as in "1.", and so is a number too large to
  // hold.
  for (const std::string text : {"1.x.3", "", "1.", "1.2.3x", "1.+-2", "9999999999"}) try {
      Version::FromString(text);
      ADD_FAILURE() << text;
    } catch (const ArgumentError& error) {
      EXPECT_EQ(error.what(), "version " + text + " has wrong format");
    }
}

TEST(Version, IsComparedNumberByNumber) {
  EXPECT_TRUE((Version{1, 17, 0}.IsGreaterThan({1, 15, 9})));
  EXPECT_TRUE((Version{1, 17, 0}.IsLessThan({1, 20, 0})));
  EXPECT_FALSE((Version{1, 17, 3}.IsGreaterThanOrEqual({1, 17, 4})));
  // The second number decides, 18 over 17, although the third is smaller.
  EXPECT_TRUE((Version{1, 18, 0}.IsGreaterThanOrEqual({1, 17, 4})));
  EXPECT_EQ((Version{1, 0, 0}.CompareTo({1, 0, 0})), 0);
  EXPECT_EQ((Version{1, 0, 0}.CompareTo({1, 0, 1})), -1);
  EXPECT_EQ((Version{2, 0, 0}.CompareTo({1, 9, 9})), 1);
}

}  // namespace
}  // namespace engine
