#pragma once

#include <vector>

#include "ecs/model/ObjectType.h"
#include "ecs/model/Uid.h"

namespace ecs {
class GameContext;
class GameEntity;
}  // namespace ecs

namespace game::items {

class IObjectFactory;

bool IsStackOf(const ecs::GameEntity& stack, ecs::ObjectType type);
int CountOf(const ecs::GameEntity& stack);
// How many more it can take. Long, since the stacks of crates may grow without end.
long long RoomIn(const ecs::GameEntity& stack);

// The slot must be free.
ecs::GameEntity& CreateStack(IObjectFactory& objects, ecs::ObjectType type, int count, int capacity,
                             ecs::Uid container, int slot);

bool IsInventory(ecs::GameContext& game, ecs::Uid container);
int CountSlots(ecs::GameContext& game, ecs::Uid container);  // none when the container is gone
std::vector<int> FindFreeSlots(ecs::GameContext& game, ecs::Uid container);  // the lowest first

}  // namespace game::items
