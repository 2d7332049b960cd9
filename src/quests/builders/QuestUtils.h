#pragma once

#include <string>

#include "quests/builders/QuestWorld.h"

// Where the things are that quests speak of. A location is the name of an oasis; an empty one is anywhere.
namespace quests {

// Also of a thing in an oasis that has appeared in this frame, and is not in its place yet.
engine::Vector3 PositionOf(const ecs::GameEntity& thing);

// Crates that can be seen. None of those that enemies carry is found.
ecs::EntitySet<ecs::GameEntity> GetOpenDropContainers(ecs::GameContext& game);  // without the locked ones
ecs::GameEntity* GetNearestDropContainerInOasis(ecs::GameContext& game, engine::Vector3 point,
                                                const std::string& locationName);
// The farthest to which the player may walk. The nearest only where there are no others.
ecs::GameEntity* GetOtherDropContainer(const QuestWorld& world, engine::Vector3 point,
                                       const std::string& locationName);
// A locked one only where he may walk to no others.
ecs::GameEntity* GetNearestOpenDropContainer(const QuestWorld& world, engine::Vector3 point,
                                             const std::string& locationName);
bool IsTooFarToWalk(const QuestWorld& world, const ecs::GameEntity& thing);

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
