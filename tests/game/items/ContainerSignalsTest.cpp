/*
 * Checks that a container signal survives the trip to JSON text and back, including a field that
 * was never set.
 */
#include "ecs/model/ContainerSignals.h"

#include <gtest/gtest.h>

#include "engine/describe/Json.h"

namespace game::items {
namespace {

using ecs::ItemToContainerSource;
using ecs::ObjectType;
using ecs::Uid;

TEST(ContainerSignals, ReadTheSameWhenLoggedAsTheyWereFired) {
  const signals::SignalAddItemInContainer added{.ObjectType = ObjectType::Rope,
                                                .AddedCount = 2,
                                                .Source = ItemToContainerSource::Loot,
                                                .ContainerUid = Uid(42)};

  const std::string text = engine::describe::ToJson(added, engine::describe::Wire);
  // Enums are written as numbers and a uid as an object. ItemUid was not set, so it is left out of
  // the text and is still empty after reading.
  EXPECT_EQ(
      text,
      R"({"ObjectType":39,"AddedCount":2,"Source":1,"ContainerUid":{"_value":42},"IsInventory":false})");

  const auto read = engine::describe::FromJson<signals::SignalAddItemInContainer>(text);
  EXPECT_EQ(read.ContainerUid, Uid(42));
  EXPECT_FALSE(read.ItemUid);
}

}  // namespace
}  // namespace game::items
