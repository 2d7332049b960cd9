/*
 * Makes the entities of the world and answers questions about where they are. A Create function
 * takes a fresh entity, gives it a uid (a temporary noise gets none) and adds what differs from
 * one to the next; for several kinds a Complete function then adds what follows from kind and
 * settings. The entities stay in the GameContext, and no state is kept here. The functions further
 * down search its groups or compare positions, and take a missing player, note or map as a normal
 * case.
 */
#include "game/GameExtensions.h"

#include <limits>

#include "core/settings/IPlayerParameters.h"
#include "core/settings/MapVo.h"
#include "core/settings/MatchSettings.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/GameMatcher.h"
#include "ecs/model/MatchContext.h"
#include "ecs/model/UidGenerator.h"
#include "ecs/model/game/Capacity.h"
#include "ecs/model/game/Coins.h"
#include "ecs/model/game/Count.h"
#include "ecs/model/game/EnemyType.h"
#include "ecs/model/game/Experience.h"
#include "ecs/model/game/Health.h"
#include "ecs/model/game/Hunger.h"
#include "ecs/model/game/InContainer.h"
#include "ecs/model/game/Index.h"
#include "ecs/model/game/LookDirection.h"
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
#include "ecs/model/game/Target.h"
#include "ecs/model/game/Thirst.h"
#include "ecs/model/game/Transform.h"
#include "ecs/model/game/Uid.h"
#include "ecs/model/game/Velocity.h"
#include "ecs/model/match/Settings.h"
#include "engine/scene/Object.h"
#include "game/INoteModel.h"
#include "game/Kinds.h"

namespace game {
namespace {

using engine::Quaternion;
using engine::Vector3;

// Both the Capacity of a station and the number of slot entities made for it, so the two agree.
constexpr int CraftSlots = 4;
constexpr float Near = 6;  // metres; an enemy is there and bites within two seconds

// The uid goes on first, so that a caller can link other entities to this one at once, as
// CreateStation does.
ecs::GameEntity& CreateWithUid(ecs::GameContext& game, ecs::UidGenerator& uids) {
  ecs::GameEntity& entity = game.CreateEntity();
  entity.AddUid(uids.Next());
  return entity;
}

}  // namespace

// Health, hunger and thirst start at the same values that CompletePlayer takes as maxima, so a new
// player starts full: with InitialHealth 100 he has 100 of 100. What is added here is his changing
// state, which CompletePlayer leaves alone.
ecs::GameEntity& CreatePlayer(ecs::GameContext& game, ecs::UidGenerator& uids, Vector3 position, float angleY,
                              int coins, const core::settings::IPlayerParameters& parameters) {
  ecs::GameEntity& player = CreateWithUid(game, uids);
  player.AddPosition(position);
  player.AddRotation(Quaternion::Euler(0, angleY, 0));
  player.AddHealth(parameters.InitialHealth());
  player.AddHunger(parameters.InitialHunger());
  player.AddThirst(parameters.InitialThirst());
  player.AddCoins(coins);
  player.AddExperience(0);
  CompletePlayer(player, parameters);
  return player;
}

// A new enemy has no Target, so IsEnemyAttacking passes over it until it is given one.
ecs::GameEntity& CreateAi(ecs::GameContext& game, ecs::UidGenerator& uids, ecs::EEnemyType enemyType,
                          Vector3 position) {
  ecs::GameEntity& enemy = CreateWithUid(game, uids);
  enemy.AddPosition(position);
  enemy.AddRotation(Quaternion());
  enemy.AddLookDirection(Vector3::Forward());
  enemy.AddEnemyType(enemyType);
  enemy.isAi(true);
  return enemy;
}

// Gets no Position, so GetPosition has nothing to read for it until it has a Transform.
ecs::GameEntity& CreateNavMeshBaker(ecs::GameContext& game, ecs::UidGenerator& uids, int areaMask) {
  ecs::GameEntity& baker = CreateWithUid(game, uids);
  baker.AddPrefab("NavMeshBaker");
  baker.AddRotation(Quaternion());
  baker.AddNavMeshAreaMask(areaMask);
  baker.isNavMeshBaker(true);
  baker.isInstantiate(true);
  baker.isOnGround(true);
  return baker;
}

ecs::GameEntity& CreateFollower(ecs::GameContext& game, ecs::UidGenerator& uids, Vector3 position) {
  ecs::GameEntity& follower = CreateWithUid(game, uids);
  follower.AddPrefab("Minion");
  follower.AddSpeed(1.0f);
  follower.AddPosition(position);
  follower.isFollower(true);
  follower.isInstantiate(true);
  return follower;
}

ecs::GameEntity& CreateCamera(ecs::GameContext& game, ecs::UidGenerator& uids) {
  ecs::GameEntity& camera = CreateWithUid(game, uids);
  camera.AddPosition(Vector3());
  camera.AddRotation(Quaternion());
  CompleteCamera(camera);
  return camera;
}

// Does not set the fuel values, because they come from settings that are not passed in.
// CompleteBalloon adds them, and may run after this since it replaces values and sets the same
// flag.
ecs::GameEntity& CreateBalloon(ecs::GameContext& game, ecs::UidGenerator& uids, Vector3 position,
                               Quaternion rotation) {
  ecs::GameEntity& balloon = CreateWithUid(game, uids);
  balloon.isBalloon(true);
  balloon.AddPosition(position);
  balloon.AddRotation(rotation);
  balloon.AddCount(0);
  balloon.AddVelocity(Vector3());
  return balloon;
}

// Capacity is set here and not in CompleteInventory, so completing an inventory that exists
// already does not put it back to StartCapacity.
ecs::GameEntity& CreateInventory(ecs::GameContext& game, ecs::UidGenerator& uids, ecs::Uid owner,
                                 const ecs::ContainerSettings& settings) {
  ecs::GameEntity& inventory = CreateWithUid(game, uids);
  inventory.AddCapacity(settings.StartCapacity);
  inventory.AddOwner(owner);
  CompleteInventory(inventory, settings);
  return inventory;
}

// Needs no Capacity of its own here: CompleteEquipment takes it from the number of slots.
ecs::GameEntity& CreateEquipment(ecs::GameContext& game, ecs::UidGenerator& uids, ecs::Uid owner,
                                 const core::settings::IEquipmentSlots& slots) {
  ecs::GameEntity& equipment = CreateWithUid(game, uids);
  equipment.AddOwner(owner);
  CompleteEquipment(equipment, slots);
  return equipment;
}

// Makes five entities: the station and four slots that name its uid as their container. The
// reference to the station is used after each slot is made, so creating entities must not move
// those that exist.
ecs::GameEntity& CreateStation(ecs::GameContext& game, ecs::UidGenerator& uids, ecs::Uid owner,
                               ecs::StationType type) {
  ecs::GameEntity& station = CreateWithUid(game, uids);
  station.AddStation(type);
  station.AddOwner(owner);
  station.AddCapacity(CraftSlots);
  // Indices run from 1 to 4, not from 0. Only index 1 passes true, so slots 2, 3 and 4 start
  // closed.
  for (int index = 1; index <= CraftSlots; ++index)
    CreateCraftSlot(game, uids, station.uid().Value, index, index == 1);
  return station;
}

ecs::GameEntity& CreateCraftSlot(ecs::GameContext& game, ecs::UidGenerator& uids, ecs::Uid container,
                                 int index, bool isAvailable) {
  ecs::GameEntity& slot = CreateWithUid(game, uids);
  slot.AddInContainer(container);
  slot.AddIndex(index);
  slot.isCraftSlot(true);
  // A closed slot simply lacks the flag.
  if (isAvailable) slot.isAvailable(true);
  return slot;
}

ecs::GameEntity& CreateFurnitureContainer(ecs::GameContext& game, ecs::UidGenerator& uids) {
  ecs::GameEntity& deck = CreateWithUid(game, uids);
  deck.AddPosition(Vector3());
  deck.AddRotation(Quaternion());
  CompleteFurnitureContainer(deck);
  return deck;
}

// The prefab is added here because it differs between pieces of scenery; CompleteEnvironment sets
// just the flags that they share.
ecs::GameEntity& CreateEnvironment(ecs::GameContext& game, ecs::UidGenerator& uids, const std::string& prefab,
                                   Vector3 position, Quaternion rotation) {
  ecs::GameEntity& scenery = CreateWithUid(game, uids);
  scenery.AddPosition(position);
  scenery.AddRotation(rotation);
  scenery.AddPrefab(prefab);
  CompleteEnvironment(scenery);
  return scenery;
}

// Has no uid, so it can't be looked up by one or be the Target of another entity.
ecs::GameEntity& CreateTempNoise(ecs::GameContext& game, Vector3 position, float value) {
  ecs::GameEntity& noise = game.CreateEntity();
  noise.AddNoise(value);
  noise.AddPosition(position);
  noise.isTemp(true);
  return noise;
}

// Goes through the group on each call and returns the first entity with exactly this name. The
// group asks for a Transform, so a handle without an object in the scene is not found.
ecs::GameEntity* GetBalloonHandle(ecs::GameContext& game) {
  for (ecs::GameEntity& usable : game.GetGroup(ecs::GameMatcher::AllOf(
           ecs::GameMatcher::Owner(), ecs::GameMatcher::Name(), ecs::GameMatcher::Transform())))
    if (usable.name().Value == "BalloonHandle") return &usable;
  return nullptr;
}

// Matches on the Note flag but reads the NoteModel, so whatever sets the flag must also supply a
// model that is not null. A destroyed note is passed over even while its entity still exists.
ecs::GameEntity* GetNoteByMissionId(ecs::GameContext& game, std::int64_t missionId) {
  for (ecs::GameEntity& note :
       game.GetGroup(ecs::GameMatcher::AllOf(ecs::GameMatcher::Note()).NoneOf(ecs::GameMatcher::Destroyed())))
    if (note.noteModel().Value->MissionId() == missionId) return &note;
  return nullptr;
}

// True when at least one living enemy targets the player and is less than 6 metres away. With the
// player at the origin, an enemy at (3, 0, 4) is 5 away and counts; one at (6, 0, 0) does not,
// since the limit itself is excluded. hasTarget must be tested before target() is read.
bool IsEnemyAttacking(ecs::GameContext& game) {
  const ecs::GameEntity* const player = game.playerEntity();
  if (!player) return false;
  for (const ecs::GameEntity& enemy : game.GetGroup(ecs::GameMatcher::Ai()))
    if (!enemy.isDead() && enemy.hasTarget() && enemy.target().Uid == player->uid().Value &&
        engine::Distance(enemy.position().Value, player->position().Value) < Near)
      return true;
  return false;
}

// Without settings or a map the answer is infinity. No length is greater than that, so
// IsTooFarToWalk then finds no place too far.
float GetWalkingDistance(ecs::MatchContext& match) {
  const core::settings::MapVo* const map =
      match.hasSettings() ? match.settings().Value->MapSettings : nullptr;
  return map ? map->SafeAreaRadius : std::numeric_limits<float>::infinity();
}

// The edge itself is still allowed: with a radius of 100, (60, 0, 80) has length 100 and is not
// too far. Height counts in the length too.
bool IsTooFarToWalk(ecs::MatchContext& match, Vector3 place) {
  return !match.isPlayerFly() &&
         place.Length() > GetWalkingDistance(match);  // the balloon stands at the world's origin
}

// The object comes first because Position can be ahead of it: after a bare ReplacePosition this
// still gives the old place until the object has moved. An entity without a Transform must have a
// Position.
Vector3 GetPosition(const ecs::GameEntity& entity) {
  return entity.hasTransform() ? entity.transform().Value->Position() : entity.position().Value;
}

// Both steps are needed. The first changes what the entity says of itself, the second passes it to
// the object, so that code later in the same frame finds the two in agreement.
void MoveAtOnce(ecs::GameEntity& entity, Vector3 position) {
  entity.ReplacePosition(position);
  ecs::TellGamePosition(entity, position);
}

}  // namespace game
