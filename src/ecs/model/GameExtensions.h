#pragma once

#include <string>

#include "ecs/model/EEnemyType.h"
#include "ecs/model/StationType.h"
#include "ecs/model/Uid.h"
#include "engine/base/Quaternion.h"

namespace core::settings {
struct ContainerSettings;
class IPlayerParameters;
}  // namespace core::settings

// The standard entities of the world, each with all that its kind has. Nobody looks whether there is one
// already. What stands in the scene gets its object there later, made from its template.
namespace ecs {

class GameContext;
class GameEntity;
class UidGenerator;

GameEntity& CreatePlayer(GameContext& game, UidGenerator& uids, engine::Vector3 position, float angleY,
                         int coins, const core::settings::IPlayerParameters& parameters);
GameEntity& CreateAi(GameContext& game, UidGenerator& uids, EEnemyType enemyType, engine::Vector3 position);
GameEntity& CreateNavMeshBaker(GameContext& game, UidGenerator& uids, int areaMask);
GameEntity& CreateFollower(GameContext& game, UidGenerator& uids, engine::Vector3 position);
GameEntity& CreateCamera(GameContext& game, UidGenerator& uids);
GameEntity& CreateBalloon(GameContext& game, UidGenerator& uids, engine::Vector3 position,
                          engine::Quaternion rotation);
GameEntity& CreateInventory(GameContext& game, UidGenerator& uids, Uid owner,
                            const core::settings::ContainerSettings& settings);
GameEntity& CreateEquipment(GameContext& game, UidGenerator& uids, Uid owner);
// With its four slots, the first of which is open.
GameEntity& CreateStation(GameContext& game, UidGenerator& uids, Uid owner, StationType type);
GameEntity& CreateCraftSlot(GameContext& game, UidGenerator& uids, Uid container, int index,
                            bool isAvailable);
GameEntity& CreateFurnitureContainer(GameContext& game, UidGenerator& uids);
GameEntity& CreateEnvironment(GameContext& game, UidGenerator& uids, const std::string& prefab,
                              engine::Vector3 position, engine::Quaternion rotation);
GameEntity& CreateTempNoise(GameContext& game, engine::Vector3 position, float value);

GameEntity* GetBalloonHandle(GameContext& game);  // null until the balloon is in the scene
GameEntity* GetNoteByMissionId(GameContext& game, std::int64_t missionId);  // null when there is none
// Where its object is in the scene, or else where it says that it is.
engine::Vector3 GetPosition(const GameEntity& entity);

}  // namespace ecs
