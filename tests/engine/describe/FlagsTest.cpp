/*
 * Writes a set of flags as one string of names and reads it back.
 */
#include "engine/describe/Flags.h"

#include <gtest/gtest.h>

#include "engine/describe/Json.h"

namespace engine::describe {
namespace {

ENUM(Side, Left = 1, Right = 2, Above = 4)

TEST(Flags, AreWrittenByTheirNames) {
  const Flags<Side> both{Side::Left, Side::Above};
  EXPECT_EQ(ToJson(both), "\"Left, Above\"");
  EXPECT_EQ(FromJson<Flags<Side>>("\"Left, Above\""), both);
  EXPECT_TRUE(both.Has(Side::Above));
  EXPECT_FALSE(both.Has(Side::Right));
  // One unknown name fails the whole text, although Left is known.
  EXPECT_FALSE(Flags<Side>::Parse("Left, Below"));
}

}  // namespace
}  // namespace engine::describe
