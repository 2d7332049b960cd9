/*
 * Checks that enum values and their names can be turned into each other.
 */
#include <gtest/gtest.h>

#include "engine/base/EnumNames.h"

namespace garden {
// Summer follows Spring as 2, and 3 to 6 stay free, so 3 converts to nothing.
ENUM(Season, None = -1, Spring = 1, Summer, Winter = 7)
}

namespace engine {
namespace {

TEST(EnumNames, ComeFromTheListThatDeclaresTheValues) {
  EXPECT_EQ(NameOf(garden::Season::Summer), "Summer");
  EXPECT_EQ(ParseEnum<garden::Season>("Winter"), garden::Season::Winter);
  EXPECT_EQ(ToEnum<garden::Season>(-1), garden::Season::None);
  EXPECT_FALSE(ParseEnum<garden::Season>("Sum"));
  EXPECT_FALSE(ToEnum<garden::Season>(3));
}

}  // namespace
}  // namespace engine
