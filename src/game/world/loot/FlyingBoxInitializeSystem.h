#pragma once

#include "ecs/runtime/SystemKinds.h"
#include "game/world/loot/IFlyingBoxSpawnService.h"

namespace game::world {

// Makes a new line of flying boxes at each start, since they are not saved.
class FlyingBoxInitializeSystem : public ecs::IInitializeSystem {
 public:
  explicit FlyingBoxInitializeSystem(IFlyingBoxSpawnService& boxes) : _boxes(boxes) {}
  void Initialize() override { _boxes.SpawnFlyingBoxes(); }

 private:
  IFlyingBoxSpawnService& _boxes;
};

}  // namespace game::world
