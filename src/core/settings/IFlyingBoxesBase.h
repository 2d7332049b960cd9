/*
 * Declares the records for what flying boxes give and how they are placed, and a read-only
 * interface that hands both out by reference. The members of each record are named a second time
 * in its DESCRIBE, so a rename has to be made in both places.
 */
#pragma once

#include <vector>

#include "ecs/model/ObjectType.h"
#include "engine/describe/Describe.h"

namespace core::settings {

struct ItemCountAndChanceInFlyingBox {
  ecs::ObjectType ItemType{};
  int Count = 0;
  float Weight = 0;
};
DESCRIBE(ItemCountAndChanceInFlyingBox, ItemType, Count, Weight)

struct FlyingBoxRewardVo {
  std::vector<ItemCountAndChanceInFlyingBox> Items;
};
DESCRIBE(FlyingBoxRewardVo, Items)

struct FlyingBoxSpawnSettingsVo {
  float FlyingBoxHeight = 0;
  float FlyingBoxDistanceBetween = 0;      // along the way
  float FlyingBoxDistanceFromBalloon = 0;  // to the side, left and right in turn
};
DESCRIBE(FlyingBoxSpawnSettingsVo, FlyingBoxHeight, FlyingBoxDistanceBetween, FlyingBoxDistanceFromBalloon)

class IFlyingBoxesBase {
 public:
  virtual ~IFlyingBoxesBase() = default;
  virtual const FlyingBoxRewardVo& Reward() const = 0;
  virtual const FlyingBoxSpawnSettingsVo& SpawnSettings() const = 0;
};

}  // namespace core::settings
