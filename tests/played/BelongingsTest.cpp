/*
 * Watches the new game for 90 seconds and expects that the player starts with something and that
 * no crate is empty when it is seen.
 */
#include <gmock/gmock.h>

#include <set>

#include "ecs/model/ActionMatcher.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/GameMatcher.h"
#include "ecs/model/common/Uid.h"
#include "played/PlayedGame.h"

namespace app {
namespace {

struct BelongingsTest : PlayedGame {
  int CountStacks(const ecs::GameEntity& container) {
    return Get<ecs::GameContext>().GetEntitiesWithInContainer(container.uid().Value).Count();
  }
};

TEST_F(BelongingsTest, ThePlayerHasSomethingToEatAndCratesAreWorthASearch) {
  auto& game = Get<ecs::GameContext>();
  EXPECT_GT(CountStacks(*game.inventoryEntity()), 0);

  // A set of uids, since the same crate is met again in many seconds and must count only once.
  std::set<int> searched;
  for (int second = 0; second < 90; ++second) {
    Wait(1);
    for (const ecs::GameEntity& crate : game.GetGroup(ecs::GameMatcher::DropContainer())) {
      searched.insert(int(crate.uid().Value));
      EXPECT_GT(CountStacks(crate), 0);
    }
  }
  EXPECT_GT(searched.size(), 3u);
}

}  // namespace
}  // namespace app
