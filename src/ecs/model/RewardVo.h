/*
 * Describes one reward by its kind and its amount.
 */
#pragma once

#include "ecs/model/ObjectType.h"
#include "engine/describe/Describe.h"

namespace ecs {

ENUM(ERewardType, Coins = 0, Experience = 1, Gasoline = 2, Object = 3, DiaryPoints = 4)

struct RewardVo {
  ERewardType RewardType{};
  ecs::ObjectType ObjectType{};  // of an Object reward
  int Amount = 0;

  bool operator==(const RewardVo&) const = default;
};
// ObjectType may be missing, since a reward of Coins, for example, has none.
MARKS(RewardVo, {.Of = "ObjectType", .MayMiss = true})
DESCRIBE(RewardVo, RewardType, ObjectType, Amount)

}  // namespace ecs
