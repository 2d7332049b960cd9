#pragma once

#include <string>

#include "ecs/model/GameContext.h"

// Where the things are that quests speak of. A location is the name of an oasis; an empty one is anywhere.
namespace quests {

// Also of a thing in an oasis that has appeared in this frame, and is not in its place yet.
engine::Vector3 PositionOf(const ecs::GameEntity& thing);

// Crates that can be seen. Those that enemies carry are neither the nearest nor the farthest.
ecs::EntitySet<ecs::GameEntity> GetOpenDropContainers(ecs::GameContext& game);  // without the locked ones
ecs::GameEntity* GetNearestDropContainerInOasis(ecs::GameContext& game, engine::Vector3 point,
                                                const std::string& locationName);
ecs::GameEntity* GetFarthestDropContainerInOasis(ecs::GameContext& game, engine::Vector3 point,
                                                 const std::string& locationName);
// A locked one only where there are no others.
ecs::GameEntity* GetNearestOpenDropContainer(ecs::GameContext& game, engine::Vector3 point,
                                             const std::string& locationName);

bool VerifyDropContainerInOasis(const ecs::GameEntity& dropContainer, const std::string& oasisName,
                                ecs::GameContext& game);
void Unlock(ecs::GameEntity& dropContainer);  // for nothing
bool IsCarriedByEnemy(const ecs::GameEntity& dropContainer, ecs::GameContext& game);

// The oasis itself, without its modules. Null while it is away.
ecs::GameEntity* GetOasisByName(ecs::GameContext& game, const std::string& locationName);
// A point of an oasis in the world. While the oasis is away, it is the player's place.
engine::Vector3 GetPointInOasis(ecs::GameContext& game, const std::string& locationName,
                                engine::Vector3 point);

}  // namespace quests
