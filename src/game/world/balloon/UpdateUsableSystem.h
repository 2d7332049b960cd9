#pragma once

#include "ecs/model/GameContext.h"
#include "ecs/runtime/SystemKinds.h"

namespace game::world {

// What is in use works on, each frame, until it no longer can.
class UpdateUsableSystem : public ecs::IExecuteSystem {
 public:
  explicit UpdateUsableSystem(ecs::GameContext& game);
  void Execute() override;

 private:
  ecs::GameContext& _game;
  ecs::EntitySet<ecs::GameEntity> _used;
};

}  // namespace game::world
