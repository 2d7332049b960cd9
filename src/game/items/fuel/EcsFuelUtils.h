#pragma once

#include "ecs/model/Uid.h"

namespace ecs {
class GameContext;
class GameEntity;
}  // namespace ecs

// Each finds the first slot of a burner that is filled, empty, locked or unlocked, or null.
namespace game::items {

ecs::GameEntity* GetFirstFilledFuelSlot(ecs::GameContext& game, ecs::Uid burner);
ecs::GameEntity* GetFirstEmptyFuelSlot(ecs::GameContext& game, ecs::Uid burner);
ecs::GameEntity* GetFirstLockedFuelSlot(ecs::GameContext& game, ecs::Uid burner);
ecs::GameEntity* GetFirstUnlockedFuelSlot(ecs::GameContext& game, ecs::Uid burner);

}  // namespace game::items
