#pragma once

#include <vector>

#include "ecs/model/ItemVo.h"
#include "ecs/model/ObjectType.h"
#include "ecs/model/Uid.h"

namespace core::settings {
class IObjectsSettingBase;
}

namespace ecs {
class ActionContext;
class GameContext;
class GameEntity;
}  // namespace ecs

namespace game::items {

class IObjectFactory;

bool IsStackOf(const ecs::GameEntity& stack, ecs::ObjectType type);
int CountOf(const ecs::GameEntity& stack);
// The pieces that no request of this frame is about to take. Also answers for the product in a station's
// slot.
int CountFree(ecs::ActionContext& action, const ecs::GameEntity& stack);
// The pieces that an advert doubles: those that the crate came with or a quest has added, as far as they
// still lie in it. Letters stay single.
int CountBrought(const ecs::GameEntity& stack);
// How many more pieces the stack can take. A stack that was heaped up in a crate may hold more than its
// Capacity in any other container: then there is no room.
long long RoomIn(const ecs::GameEntity& stack);
// How many more pieces of the type these stacks can take, together with free slots for so many pieces each.
long long CountRoom(const std::vector<ecs::GameEntity*>& stacks, ecs::ObjectType type, std::size_t freeSlots,
                    int capacity);
// For pieces that move to another stack, which would count them as new: it becomes as worn as the more worn
// one of the two.
void KeepWear(const ecs::GameEntity& from, ecs::GameEntity& to);

// The slot must be free.
ecs::GameEntity& CreateStack(IObjectFactory& objects, ecs::ObjectType type, int count, int capacity,
                             ecs::Uid container, int slot);

// The player's bag, and then his chests.
std::vector<ecs::Uid> FindOwnContainers(ecs::GameContext& game);
bool IsInventory(ecs::GameContext& game, ecs::Uid container);
int CountSlots(ecs::GameContext& game, ecs::Uid container);  // 0 when the container is gone
bool CanGrow(const ecs::GameEntity& container);              // up to as many slots as its panel shows
std::vector<int> FindFreeSlots(ecs::GameContext& game, ecs::Uid container);  // the lowest first
// How many more pieces of the type the container can take, with so many in a slot.
long long CountRoom(ecs::GameContext& game, ecs::Uid container, ecs::ObjectType type, int capacity);
// Whether the player can take all of it. Coins need no room: they go into his purse.
bool HasRoomInBag(ecs::GameContext& game, const core::settings::IObjectsSettingBase& objects,
                  const ecs::ItemVo& item);

}  // namespace game::items
