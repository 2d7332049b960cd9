/*
 * Hands out rewards through a list of resolvers and checks the action entities they leave behind.
 * Coins are addressed to the player and objects to the inventory, both found by their flags in the
 * game context. Gasoline leaves no action, and a reward type without a resolver raises an error.
 */
#include "game/items/rewards/RewardService.h"

#include <gtest/gtest.h>

#include "ecs/model/ActionContext.h"
#include "ecs/model/ActionMatcher.h"
#include "ecs/model/Contexts.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/action/AddItemToContainer.h"
#include "ecs/model/action/ChangeCoins.h"
#include "ecs/model/common/Uid.h"
#include "engine/base/Errors.h"
#include "game/items/rewards/RewardResolvers.h"

namespace game::items {
namespace {

TEST(RewardService, AsksForWhatThePlayerHasEarned) {
  ecs::Contexts contexts;
  ecs::ActionContext& action = contexts.action();
  ecs::GameContext& game = contexts.game();
  const auto create = [&game](int uid) -> ecs::GameEntity& {
    ecs::GameEntity& entity = game.CreateEntity();
    entity.AddUid(ecs::Uid(uid));
    return entity;
  };
  // The two uids differ, so the checks below can tell whether the right entity was addressed.
  create(1).isPlayer(true);
  create(2).isInventory(true);
  CoinsRewardResolver coins(action, game);
  ObjectRewardResolver objects(action, game);
  GasolineRewardResolver gasoline;
  // Receives the addresses of the resolvers, so they are declared first and outlive it.
  RewardService rewards({&coins, &objects, &gasoline});

  rewards.Collect({ecs::ERewardType::Coins, {}, 5}, "Wheel");
  const auto& change = action.GetGroup(ecs::ActionMatcher::ChangeCoins()).Single()->changeCoins();
  EXPECT_EQ(change.Target, ecs::Uid(1));
  EXPECT_EQ(change.Delta, 5);
  EXPECT_EQ(change.Source.Name, "Wheel");

  rewards.Collect({ecs::ERewardType::Object, ecs::ObjectType::Axe, 3}, "Wheel");
  const auto& item =
      action.GetGroup(ecs::ActionMatcher::AddItemToContainer()).Single()->addItemToContainer().Data;
  EXPECT_EQ(item.ContainerUid, ecs::Uid(2));
  EXPECT_EQ(item.ObjectType, ecs::ObjectType::Axe);
  EXPECT_EQ(item.Count, 3);
  EXPECT_EQ(item.Source, ecs::FromReward);

  rewards.Collect({ecs::ERewardType::Gasoline, {}, 1}, "Wheel");
  // Still the two actions from the coins and the axe: gasoline is accepted without adding a third.
  EXPECT_EQ(action.Count(), 2);
  try {
    rewards.Collect({ecs::ERewardType::Experience, {}, 9}, "Wheel");
    // Reached only if Collect did not throw.
    FAIL();
  } catch (const engine::Error& error) {
    EXPECT_STREQ(error.what(),
                 "[RewardService] Cannot find resolver for reward: RewardType: Experience, ObjectType: None, "
                 "Amount: 9");
  }
}

}  // namespace
}  // namespace game::items
