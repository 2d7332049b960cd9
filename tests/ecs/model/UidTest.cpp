/*
 * Checks the text form of a Uid and the generator that hands out free numbers.
 */
#include "ecs/model/Uid.h"

#include <gtest/gtest.h>

#include "ecs/model/UidGenerator.h"
#include "engine/base/Errors.h"

namespace ecs {
namespace {

TEST(Uid, IsWrittenAndReadAsText) {
  EXPECT_EQ(Uid(42).ToString(), "Uid #42");
  EXPECT_EQ(Uid::Parse(Uid::Empty.ToString()), Uid::Empty);
  EXPECT_THROW(Uid::Parse("Uid"), engine::OutOfRangeError);
  // No digits, no number, something after the number, and one more than the largest int.
  for (const char* text : {"Uid #", "Uid #x", "Uid #1x", "Uid #2147483648"})
    EXPECT_THROW(Uid::Parse(text), engine::Error) << text;
}

TEST(UidGenerator, SkipsWhatIsTaken) {
  UidGenerator generator;
  for (int loaded : {0, 1, 2, 5}) generator.Reserve(Uid(loaded));
  for (int expected : {3, 4, 6, 7}) EXPECT_EQ(generator.Next(), Uid(expected));
}

TEST(UidGenerator, StartsOverBeforeTheLargestNumber) {
  UidGenerator generator(2147483646);
  generator.Reserve(Uid(0));
  generator.Reserve(Uid(2));
  // The largest int, 2147483647, is not handed out: after 2147483646 the count starts over, where
  // 0 and 2 are taken.
  for (int expected : {2147483646, 1, 3}) EXPECT_EQ(generator.Next(), Uid(expected));
  generator.Remove(Uid(4));  // never taken
  EXPECT_EQ(generator.Next(), Uid(4));
}

}  // namespace
}  // namespace ecs
