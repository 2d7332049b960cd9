#pragma once

#include <string>

#include "ecs/model/EEnemyType.h"
#include "ecs/model/StationType.h"
#include "ecs/model/Uid.h"
#include "engine/base/Quaternion.h"

namespace ecs {
class GameContext;
class GameEntity;
class MatchContext;
class UidGenerator;
struct ContainerSettings;
}  // namespace ecs

namespace core::settings {
class IEquipmentSlots;
class IPlayerParameters;
}  // namespace core::settings

// The standard entities of the world, each with all that its kind has. They do not test whether there is one
// already. What stands in the scene gets its object there later, made from its template.
namespace game {

ecs::GameEntity& CreatePlayer(ecs::GameContext& game, ecs::UidGenerator& uids, engine::Vector3 position,
                              float angleY, int coins, const core::settings::IPlayerParameters& parameters);
ecs::GameEntity& CreateAi(ecs::GameContext& game, ecs::UidGenerator& uids, ecs::EEnemyType enemyType,
                          engine::Vector3 position);
ecs::GameEntity& CreateNavMeshBaker(ecs::GameContext& game, ecs::UidGenerator& uids, int areaMask);
ecs::GameEntity& CreateFollower(ecs::GameContext& game, ecs::UidGenerator& uids, engine::Vector3 position);
ecs::GameEntity& CreateCamera(ecs::GameContext& game, ecs::UidGenerator& uids);
ecs::GameEntity& CreateBalloon(ecs::GameContext& game, ecs::UidGenerator& uids, engine::Vector3 position,
                               engine::Quaternion rotation);
ecs::GameEntity& CreateInventory(ecs::GameContext& game, ecs::UidGenerator& uids, ecs::Uid owner,
                                 const ecs::ContainerSettings& settings);
ecs::GameEntity& CreateEquipment(ecs::GameContext& game, ecs::UidGenerator& uids, ecs::Uid owner,
                                 const core::settings::IEquipmentSlots& slots);
// With its four slots, the first of which is open.
ecs::GameEntity& CreateStation(ecs::GameContext& game, ecs::UidGenerator& uids, ecs::Uid owner,
                               ecs::StationType type);
ecs::GameEntity& CreateCraftSlot(ecs::GameContext& game, ecs::UidGenerator& uids, ecs::Uid container,
                                 int index, bool isAvailable);
ecs::GameEntity& CreateFurnitureContainer(ecs::GameContext& game, ecs::UidGenerator& uids);
ecs::GameEntity& CreateEnvironment(ecs::GameContext& game, ecs::UidGenerator& uids, const std::string& prefab,
                                   engine::Vector3 position, engine::Quaternion rotation);
ecs::GameEntity& CreateTempNoise(ecs::GameContext& game, engine::Vector3 position, float value);

ecs::GameEntity* GetBalloonHandle(ecs::GameContext& game);  // null until the balloon is in the scene
ecs::GameEntity* GetNoteByMissionId(ecs::GameContext& game,
                                    std::int64_t missionId);  // null when there is none
bool IsEnemyAttacking(ecs::GameContext& game);                // one that is after the player, and near him
float GetWalkingDistance(ecs::MatchContext& match);           // how far from the balloon he may go
// Whether the way there would kill the player. While he flies, no place is too far: he may land beside it.
bool IsTooFarToWalk(ecs::MatchContext& match, engine::Vector3 place);
// Where its object is in the scene, or else where it says that it is.
engine::Vector3 GetPosition(const ecs::GameEntity& entity);
// Moves the entity and its object at once. ReplacePosition alone moves the object, and with it the colliders,
// only at the end of the frame.
void MoveAtOnce(ecs::GameEntity& entity, engine::Vector3 position);

}  // namespace game
