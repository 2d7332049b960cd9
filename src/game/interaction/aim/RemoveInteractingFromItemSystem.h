#pragma once

#include "ecs/model/ActionContext.h"
#include "ecs/model/ActionMatcher.h"
#include "ecs/model/action/RemoveInteractingFromItem.h"
#include "ecs/runtime/RequestSystem.h"

namespace ecs {
class GameContext;
}

namespace game::interaction {

// Releases a thing that the player no longer looks at or has taken.
class RemoveInteractingFromItemSystem
    : public ecs::RequestSystem<&ecs::ActionEntity::removeInteractingFromItem> {
 public:
  RemoveInteractingFromItemSystem(ecs::ActionContext& action, ecs::GameContext& game)
      : RequestSystem(action, ecs::ActionMatcher::RemoveInteractingFromItem()), _game(game) {}

 private:
  void CarryOut(const Request& request) override;
  bool Release(ecs::Uid uid);  // false when the thing or its owner no longer exists

  ecs::GameContext& _game;
};

}  // namespace game::interaction
