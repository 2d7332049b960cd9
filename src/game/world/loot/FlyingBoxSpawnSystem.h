#pragma once

#include "ecs/model/GameContext.h"
#include "engine/entities/ReactiveSystem.h"
#include "game/world/loot/IFlyingBoxSpawnService.h"

namespace game::world {

// Keeps the line of flying boxes going. A box that is shot leaves a gap; the line is filled up at its far end
// when the foremost box goes, whether it is shot as well or has left the map.
class FlyingBoxSpawnSystem : public engine::entities::ReactiveSystem<ecs::GameEntity> {
 public:
  FlyingBoxSpawnSystem(ecs::GameContext& game, IFlyingBoxSpawnService& boxes);

 protected:
  bool Filter(ecs::GameEntity& box) override;
  void React(engine::entities::EntitySpan<ecs::GameEntity> goneBoxes) override;

 private:
  int CountFlying() const;
  const ecs::GameEntity* FindFront() const;  // null when none has come as far as the balloon
  const ecs::GameEntity* FindRear() const;

  IFlyingBoxSpawnService& _boxes;
  ecs::EntitySet<ecs::GameEntity> _all;  // also boxes that are destroyed in this frame
};

}  // namespace game::world
