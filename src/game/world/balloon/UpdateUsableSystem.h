#pragma once

#include "ecs/model/GameContext.h"
#include "ecs/runtime/SystemKinds.h"

namespace game::world {

// Updates everything that is in use in each frame, and ends its use when it can go on no longer.
class UpdateUsableSystem : public ecs::IExecuteSystem {
 public:
  explicit UpdateUsableSystem(ecs::GameContext& game);
  void Execute() override;

 private:
  ecs::GameContext& _game;
  ecs::EntitySet<ecs::GameEntity> _used;
};

}  // namespace game::world
