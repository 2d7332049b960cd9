#pragma once

#include "ecs/runtime/SystemKinds.h"
#include "game/world/loot/IFlyingBoxSpawnService.h"

namespace game::world {

// No game saves its flying boxes, so each start has a new line of them.
class FlyingBoxInitializeSystem : public ecs::IInitializeSystem {
 public:
  explicit FlyingBoxInitializeSystem(IFlyingBoxSpawnService& boxes) : _boxes(boxes) {}
  void Initialize() override { _boxes.SpawnFlyingBoxes(); }

 private:
  IFlyingBoxSpawnService& _boxes;
};

}  // namespace game::world
