/*
 * Checks how a dotted place name becomes an event: one part stays a plain value, two nest, and
 * three throw.
 */
#include <gtest/gtest.h>

#include "core/ads/AdRequest.h"
#include "engine/base/Errors.h"

namespace core {
namespace {

TEST(AdPlaceTest, APlaceOfTwoPartsIsAGroupAndAMember) {
  using engine::describe::Value;
  EXPECT_EQ(AdPlace{"Hint"}.GetEvent(), Value("Hint"));
  EXPECT_EQ(AdPlace{"Fuel.Burner"}.GetEvent(), Value(Value::Map{{"Fuel", "Burner"}}));
  EXPECT_THROW(AdPlace{"a.b.c"}.GetEvent(), engine::Error);
}

}  // namespace
}  // namespace core
