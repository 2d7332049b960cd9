/*
 * Builds the entities of the game by giving fresh ones their components and flags, and finds some
 * of them again. The builders share CreateWithUid, except the one for noise, whose entities get no
 * id. Entities refer to each other by Uid, as an owner or a container, and not by pointer.
 * Wherever a prefab is named here, the instantiate flag is set too; entities without a prefab
 * leave both out.
 */
#include "ecs/model/GameExtensions.h"

#include "core/settings/IPlayerParameters.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/GameMatcher.h"
#include "ecs/model/UidGenerator.h"
#include "ecs/model/game/Bounds.h"
#include "ecs/model/game/Capacity.h"
#include "ecs/model/game/Coins.h"
#include "ecs/model/game/CollisionFlags.h"
#include "ecs/model/game/ContainerSettings.h"
#include "ecs/model/game/Count.h"
#include "ecs/model/game/EnemyType.h"
#include "ecs/model/game/Experience.h"
#include "ecs/model/game/GravityForce.h"
#include "ecs/model/game/GravityTime.h"
#include "ecs/model/game/Health.h"
#include "ecs/model/game/Hunger.h"
#include "ecs/model/game/InContainer.h"
#include "ecs/model/game/Index.h"
#include "ecs/model/game/LookDirection.h"
#include "ecs/model/game/MaxHealth.h"
#include "ecs/model/game/MaxHunger.h"
#include "ecs/model/game/MaxThirst.h"
#include "ecs/model/game/Name.h"
#include "ecs/model/game/NavMeshAreaMask.h"
#include "ecs/model/game/Noise.h"
#include "ecs/model/game/NoteModel.h"
#include "ecs/model/game/Owner.h"
#include "ecs/model/game/Position.h"
#include "ecs/model/game/Prefab.h"
#include "ecs/model/game/Rotation.h"
#include "ecs/model/game/Speed.h"
#include "ecs/model/game/Station.h"
#include "ecs/model/game/Thirst.h"
#include "ecs/model/game/Transform.h"
#include "ecs/model/game/Uid.h"
#include "ecs/model/game/Velocity.h"
#include "engine/scene/Object.h"
#include "quests/INoteModel.h"

namespace ecs {
namespace {

using engine::Quaternion;
using engine::Vector3;

constexpr int WornThings = 4;  // weapon, helmet, armour, boots
constexpr int CraftSlots = 4;

// Gives the id before anything else, so a builder can already use it to link other entities, as
// CreateStation does.
GameEntity& CreateWithUid(GameContext& game, UidGenerator& uids) {
  GameEntity& entity = game.CreateEntity();
  entity.AddUid(uids.Next());
  return entity;
}

}  // namespace

// Starts a player at rest, with no experience and with the coins that the caller passes in. The
// parameters supply only the speed and the starting health, hunger and thirst.
GameEntity& CreatePlayer(GameContext& game, UidGenerator& uids, Vector3 position, float angleY, int coins,
                         const core::settings::IPlayerParameters& parameters) {
  GameEntity& player = CreateWithUid(game, uids);
  player.AddPrefab("Player");
  player.AddPosition(position);
  player.AddVelocity(Vector3());
  player.AddRotation(Quaternion::Euler(0, angleY, 0));
  player.AddLookDirection(Vector3::Forward());
  player.AddSpeed(parameters.Speed());
  player.AddGravityTime(0.0f);
  player.AddGravityForce(0.0f);
  player.AddCollisionFlags(engine::physics::CollisionFlags::None);
  player.AddHealth(parameters.InitialHealth());
  player.AddHunger(parameters.InitialHunger());
  player.AddThirst(parameters.InitialThirst());
  // The initial values serve as the maxima too: an initial health of 80 starts the player at 80 of
  // 80. Code that restores a saved player has to set the current values afterwards.
  player.AddMaxHealth(parameters.InitialHealth());
  player.AddMaxHunger(parameters.InitialHunger());
  player.AddMaxThirst(parameters.InitialThirst());
  player.AddCoins(coins);
  player.AddExperience(0);
  player.isLeader(true);
  player.isPlayer(true);
  player.isInstantiate(true);
  return player;
}

// Names no prefab and doesn't set the instantiate flag, unlike the player. The enemy type is what
// tells one kind from another.
GameEntity& CreateAi(GameContext& game, UidGenerator& uids, EEnemyType enemyType, Vector3 position) {
  GameEntity& enemy = CreateWithUid(game, uids);
  enemy.AddPosition(position);
  enemy.AddRotation(Quaternion());
  enemy.AddLookDirection(Vector3::Forward());
  enemy.AddEnemyType(enemyType);
  enemy.isAi(true);
  return enemy;
}

// Adds no position, so GetPosition has nothing to read for this entity until it gets a transform
// or a position.
GameEntity& CreateNavMeshBaker(GameContext& game, UidGenerator& uids, int areaMask) {
  GameEntity& baker = CreateWithUid(game, uids);
  baker.AddPrefab("NavMeshBaker");
  baker.AddRotation(Quaternion());
  baker.AddNavMeshAreaMask(areaMask);
  baker.isNavMeshBaker(true);
  baker.isInstantiate(true);
  baker.isOnGround(true);
  return baker;
}

GameEntity& CreateFollower(GameContext& game, UidGenerator& uids, Vector3 position) {
  GameEntity& follower = CreateWithUid(game, uids);
  follower.AddPrefab("Minion");
  follower.AddSpeed(1.0f);
  follower.AddPosition(position);
  follower.isFollower(true);
  follower.isInstantiate(true);
  return follower;
}

GameEntity& CreateCamera(GameContext& game, UidGenerator& uids) {
  GameEntity& camera = CreateWithUid(game, uids);
  camera.AddPrefab("Camera");
  camera.AddPosition(Vector3());
  camera.AddRotation(Quaternion());
  camera.isCamera(true);
  camera.isInstantiate(true);
  return camera;
}

// The balloon gets neither a prefab nor the instantiate flag here, only its place, a count of 0
// and no motion.
GameEntity& CreateBalloon(GameContext& game, UidGenerator& uids, Vector3 position, Quaternion rotation) {
  GameEntity& balloon = CreateWithUid(game, uids);
  balloon.isBalloon(true);
  balloon.AddPosition(position);
  balloon.AddRotation(rotation);
  balloon.AddCount(0);
  balloon.AddVelocity(Vector3());
  return balloon;
}

// The start capacity is copied into a component of its own, so the current size can change while
// the settings keep the original figures. The owner is given by id, and nothing here checks that
// such an entity exists.
GameEntity& CreateInventory(GameContext& game, UidGenerator& uids, Uid owner,
                            const core::settings::ContainerSettings& settings) {
  GameEntity& inventory = CreateWithUid(game, uids);
  inventory.AddCapacity(settings.StartCapacity);
  inventory.AddContainerSettings(settings);
  inventory.AddOwner(owner);
  inventory.isContainer(true);
  inventory.isInventory(true);
  return inventory;
}

// A container like the inventory, but with a fixed capacity and no settings for growth. The
// equipment flag tells the two apart.
GameEntity& CreateEquipment(GameContext& game, UidGenerator& uids, Uid owner) {
  GameEntity& equipment = CreateWithUid(game, uids);
  equipment.AddOwner(owner);
  equipment.isContainer(true);
  equipment.isEquipment(true);
  equipment.AddCapacity(WornThings);
  return equipment;
}

// Creates five entities in all: the station and its four craft slots. Only the station is
// returned; the slots are found through the station's id, which they carry as their container.
GameEntity& CreateStation(GameContext& game, UidGenerator& uids, Uid owner, StationType type) {
  GameEntity& station = CreateWithUid(game, uids);
  station.AddStation(type);
  station.AddOwner(owner);
  station.AddCapacity(CraftSlots);
  // Slots count from 1, not 0, and only the first starts out available. The reference to the
  // station is used again in each round, so it must stay valid while other entities are created.
  for (int index = 1; index <= CraftSlots; ++index)
    CreateCraftSlot(game, uids, station.uid().Value, index, index == 1);
  return station;
}

// Can also be called on its own to add a slot to a container. It doesn't check whether the index
// is already in use there.
GameEntity& CreateCraftSlot(GameContext& game, UidGenerator& uids, Uid container, int index,
                            bool isAvailable) {
  GameEntity& slot = CreateWithUid(game, uids);
  slot.AddInContainer(container);
  slot.AddIndex(index);
  slot.isCraftSlot(true);
  // The flag is touched only for an available slot; the others keep the state of a fresh entity.
  if (isAvailable) slot.isAvailable(true);
  return slot;
}

GameEntity& CreateFurnitureContainer(GameContext& game, UidGenerator& uids) {
  GameEntity& deck = CreateWithUid(game, uids);
  deck.AddPrefab("FurnitureContainer");
  deck.AddPosition(Vector3());
  deck.AddRotation(Quaternion());
  deck.AddBounds(engine::Bounds{{0, 1, 0}, {1, 5, 1}});
  deck.isFurnitureContainer(true);
  deck.isInstantiate(true);
  return deck;
}

// The caller chooses the prefab, so one builder serves all kinds of scenery.
GameEntity& CreateEnvironment(GameContext& game, UidGenerator& uids, const std::string& prefab,
                              Vector3 position, Quaternion rotation) {
  GameEntity& scenery = CreateWithUid(game, uids);
  scenery.AddPosition(position);
  scenery.AddRotation(rotation);
  scenery.AddPrefab(prefab);
  scenery.isEnvironment(true);
  scenery.isOnGround(true);
  scenery.isInstantiate(true);
  return scenery;
}

// Takes no id generator: a noise uses up no id, and other entities cannot refer to it by one. The
// temp flag marks it as short-lived.
GameEntity& CreateTempNoise(GameContext& game, Vector3 position, float value) {
  GameEntity& noise = game.CreateEntity();
  noise.AddNoise(value);
  noise.AddPosition(position);
  noise.isTemp(true);
  return noise;
}

// Goes through the candidates one by one and returns the first with the right name, or null when
// there is none. An entity of that name without an owner or a transform is passed over.
GameEntity* GetBalloonHandle(GameContext& game) {
  for (GameEntity& usable :
       game.GetGroup(GameMatcher::AllOf(GameMatcher::Owner(), GameMatcher::Name(), GameMatcher::Transform())))
    if (usable.name().Value == "BalloonHandle") return &usable;
  return nullptr;
}

// Returns the first note of the mission, or null when there is none. Every entity in the group
// must have a note model that is not null, because it is read without a check.
GameEntity* GetNoteByMissionId(GameContext& game, std::int64_t missionId) {
  for (GameEntity& note : game.GetGroup(GameMatcher::Note()))
    if (note.noteModel().Value->MissionId() == missionId) return &note;
  return nullptr;
}

// The transform wins when there is one, even if the position component says otherwise: with the
// transform at (2, 0, 0) and the component at (1, 0, 0), the result is (2, 0, 0). An entity
// without a transform must have a position.
Vector3 GetPosition(const GameEntity& entity) {
  return entity.hasTransform() ? entity.transform().Value->Position() : entity.position().Value;
}

}  // namespace ecs
