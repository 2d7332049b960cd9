#pragma once

#include "ecs/model/ActionContext.h"
#include "ecs/model/ActionMatcher.h"
#include "ecs/model/action/CollectDiaryLevelReward.h"
#include "ecs/runtime/RequestSystem.h"
#include "engine/compose/SignalBus.h"

namespace ecs {
class GameContext;
}

namespace quests {

// Puts what the player has not had yet of a level's rewards into his bag.
class CollectDiaryLevelRewardSystem : public ecs::RequestSystem<&ecs::ActionEntity::collectDiaryLevelReward> {
 public:
  CollectDiaryLevelRewardSystem(ecs::ActionContext& action, ecs::GameContext& game,
                                engine::compose::SignalBus& signals)
      : RequestSystem(action, ecs::ActionMatcher::CollectDiaryLevelReward()),
        _action(action),
        _game(game),
        _signals(signals) {}

 protected:
  void CarryOut(const Request& request) override;

 private:
  ecs::ActionContext& _action;
  ecs::GameContext& _game;
  engine::compose::SignalBus& _signals;
};

}  // namespace quests
