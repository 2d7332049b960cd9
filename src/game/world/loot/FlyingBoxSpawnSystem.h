#pragma once

#include "ecs/model/GameContext.h"
#include "engine/entities/ReactiveSystem.h"
#include "game/world/loot/IFlyingBoxSpawnService.h"

namespace game::world {

// Keeps the line of flying boxes going. A box that is shot leaves a gap; the line is filled up at its far end
// when the foremost box goes.
class FlyingBoxSpawnSystem : public engine::entities::ReactiveSystem<ecs::GameEntity> {
 public:
  FlyingBoxSpawnSystem(ecs::GameContext& game, IFlyingBoxSpawnService& boxes);

 protected:
  bool Filter(ecs::GameEntity&) override { return true; }
  void React(engine::entities::EntitySpan<ecs::GameEntity> goneBoxes) override;

 private:
  const ecs::GameEntity* FindFront() const;  // null when none has come as far as the balloon
  const ecs::GameEntity* FindRear() const;

  IFlyingBoxSpawnService& _boxes;
  ecs::EntitySet<ecs::GameEntity> _all;
  ecs::EntitySet<ecs::GameEntity> _flying;
};

}  // namespace game::world
