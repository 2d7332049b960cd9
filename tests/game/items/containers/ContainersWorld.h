#pragma once

#include "game/items/IContainerService.h"
#include "game/world/SmallWorld.h"

namespace game::items {

// A player with a bag of four slots, and whatever else a test puts there. What a container holds is told by
// one word for each slot: "Wood:20 - Stone:3".
struct ContainersWorld : world::SmallWorld {
  // Tests of what works on containers add it to the world before that begins.
  explicit ContainersWorld(const std::function<void(ContainersWorld&)>& addMore = {});

  ecs::GameEntity& Make();
  ecs::Uid MakeContainer(int slots);
  ecs::Uid Put(ecs::Uid container, int slot, ecs::ObjectType type, int count, int capacity = 20);

  ecs::GameEntity* StackIn(ecs::Uid container, int slot);
  std::string Contents(ecs::Uid container);

  IContainerService& Service() { return Scene.Get<IContainerService>(); }

  ecs::GameEntity* Player = nullptr;
  ecs::Uid Bag;
};

}  // namespace game::items
