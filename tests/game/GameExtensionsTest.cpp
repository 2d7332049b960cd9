/*
 * Checks the functions that create the game's entities and those that look them up again. The
 * creation tests compare which components an entity has and the values that come from the
 * arguments or the parameters. The lookup tests put entities together by hand and show which
 * component makes a search succeed. Uids come from one generator per test and start at 0, which is
 * why some tests can name a uid without asking for it.
 */
#include "game/GameExtensions.h"

#include <gmock/gmock.h>

#include "core/settings/EquipmentSlots.h"
#include "core/settings/InitialPlayerParametersBase.h"
#include "ecs/model/ContainerSettings.h"
#include "ecs/model/Contexts.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/UidGenerator.h"
#include "ecs/model/game/Capacity.h"
#include "ecs/model/game/Health.h"
#include "ecs/model/game/InContainer.h"
#include "ecs/model/game/Index.h"
#include "ecs/model/game/MaxHealth.h"
#include "ecs/model/game/Name.h"
#include "ecs/model/game/Note.h"
#include "ecs/model/game/NoteModel.h"
#include "ecs/model/game/Owner.h"
#include "ecs/model/game/Position.h"
#include "ecs/model/game/Rotation.h"
#include "ecs/model/game/Transform.h"
#include "ecs/model/game/Uid.h"
#include "engine/scene/World.h"
#include "game/INoteModel.h"

namespace game {
namespace {

using engine::Vector3;

// The contexts and the generator are new for each test, so no entity or uid carries over. Game
// refers into Root and must be declared after it.
struct GameExtensionsTest : testing::Test {
  ecs::Contexts Root;
  ecs::GameContext& Game = Root.game();
  ecs::UidGenerator Uids;
  core::settings::InitialPlayerParametersBase Parameters;
};

// In alphabetical order, without "Component".
std::string KindsOf(const ecs::GameEntity& entity) {
  std::vector<std::string> kinds;
  // Component numbers are also the indices of the names, so one loop serves both. Sorting
  // afterwards keeps the expected texts free of the numbers' order.
  for (int number = 0; number < ecs::GameComponentsLookup::TotalComponents; ++number)
    if (entity.Has(number)) kinds.emplace_back(ecs::GameComponentsLookup::componentNames[number]);
  std::ranges::sort(kinds);
  std::string all;
  // The space goes before each name but the first, so an entity without components gives an empty
  // text.
  for (const std::string& kind : kinds) all += (all.empty() ? "" : " ") + kind;
  return all;
}

TEST_F(GameExtensionsTest, GiveEachKindAllThatItHas) {
  // The whole list is filled, from top to bottom, before anything is compared, so the references
  // must outlast the creation of later entities. The player comes first and takes uid 0, which the
  // inventory and others then name as their owner. The noise at the end is made without the
  // generator and has no Uid.
  const std::pair<ecs::GameEntity&, const char*> entities[] = {
      {CreatePlayer(Game, Uids, {}, 0, 0, Parameters),
       "Coins CollisionFlags Experience GravityForce GravityTime Health Hunger Instantiate Leader "
       "LookDirection "
       "MaxHealth MaxHunger MaxThirst Player Position Prefab Rotation Speed Thirst Uid Velocity"},
      {CreateAi(Game, Uids, ecs::EEnemyType::Beetle, {}), "Ai EnemyType LookDirection Position Rotation Uid"},
      {CreateNavMeshBaker(Game, Uids, 1),
       "Instantiate NavMeshAreaMask NavMeshBaker OnGround Prefab Rotation Uid"},
      {CreateFollower(Game, Uids, {}), "Follower Instantiate Position Prefab Speed Uid"},
      {CreateCamera(Game, Uids), "Camera Instantiate Position Prefab Rotation Uid"},
      {CreateBalloon(Game, Uids, {}, {}), "Balloon Count Position Rotation Uid Velocity"},
      {CreateInventory(Game, Uids, ecs::Uid(0), {}),
       "Capacity Container ContainerSettings Inventory Owner Uid"},
      {CreateEquipment(Game, Uids, ecs::Uid(0), core::settings::EquipmentSlots()),
       "Capacity Container Equipment Owner Uid"},
      {CreateStation(Game, Uids, ecs::Uid(0), ecs::StationType::Regular), "Capacity Owner Station Uid"},
      {CreateCraftSlot(Game, Uids, ecs::Uid(0), 1, true), "Available CraftSlot InContainer Index Uid"},
      {CreateFurnitureContainer(Game, Uids),
       "Bounds FurnitureContainer Instantiate Position Prefab Rotation Uid"},
      {CreateEnvironment(Game, Uids, "Env_Bones", {}, {}),
       "Environment Instantiate OnGround Position Prefab Rotation Uid"},
      {CreateTempNoise(Game, {}, 1), "Noise Position Temp"},
  };
  for (const auto& [entity, kinds] : entities) EXPECT_EQ(KindsOf(entity), kinds);
}

TEST_F(GameExtensionsTest, ANewPlayerIsAsWellAsHeCanBe) {
  // A single setting feeds both the health and its maximum, so 80 must turn up in both.
  Parameters.Data.InitialHealth = 80;
  const ecs::GameEntity& player = CreatePlayer(Game, Uids, {1, 2, 3}, 90, 5, Parameters);
  EXPECT_EQ(player.health().Value, 80);
  EXPECT_EQ(player.maxHealth().Value, 80);
  EXPECT_EQ(player.position().Value, (Vector3{1, 2, 3}));
  // A yaw of 90 degrees turns forward towards positive X. The comparison leaves room for rounding.
  EXPECT_GT((player.rotation().Value * Vector3::Forward()).X, 0.99f);
}

TEST_F(GameExtensionsTest, AStationComesWithFourSlotsAndOneIsOpen) {
  // The station takes its uid before its slots do, hence 0. The owner is 7 so that a mix-up of the
  // two would show.
  ecs::GameEntity& station = CreateStation(Game, Uids, ecs::Uid(7), ecs::StationType::Bonfire);
  EXPECT_EQ(station.uid().Value, ecs::Uid(0));
  EXPECT_EQ(station.owner().Uid, ecs::Uid(7));
  std::vector<std::pair<int, bool>> slots;
  // The slots are separate entities that point to the station by its uid. The lookup promises no
  // order, so index and availability are compared as unordered pairs.
  for (ecs::GameEntity& slot : Game.GetEntitiesWithInContainer(ecs::Uid(0)))
    slots.emplace_back(slot.index().Value, slot.isAvailable());
  EXPECT_THAT(slots, testing::UnorderedElementsAre(std::pair(1, true), std::pair(2, false),
                                                   std::pair(3, false), std::pair(4, false)));
}

TEST_F(GameExtensionsTest, FindsTheHandleOnceItIsInTheScene) {
  engine::scene::World world;
  engine::scene::Object& object = world.Create("Handle");
  ecs::GameEntity& handle = Game.CreateEntity();
  handle.AddName("BalloonHandle");
  handle.AddOwner(ecs::Uid(1));
  handle.AddPosition(Vector3{9, 9, 9});
  // The name alone is not enough: without a Transform the handle counts as not there yet, and its
  // position comes from the component.
  EXPECT_EQ(GetBalloonHandle(Game), nullptr);
  EXPECT_EQ(GetPosition(handle), (Vector3{9, 9, 9}));

  handle.AddTransform(&object);
  // The component still says 9, 9, 9. Once there is a Transform, the scene object's position takes
  // precedence.
  object.SetPosition({1, 0, 0});
  EXPECT_EQ(GetBalloonHandle(Game), &handle);
  EXPECT_EQ(GetPosition(handle), (Vector3{1, 0, 0}));
}

// A note with just enough to be found. Triggers is a member because CreationTriggers returns a
// reference, which needs something that lives as long as the letter.
struct Letter : game::INoteModel {
  std::int64_t MissionId() const override { return 3; }
  // A reference cannot be empty, so a search that touched the scene object would fail with this
  // error.
  engine::scene::Object& Transform() const override { throw engine::Error("has none"); }
  const std::vector<quests::INoteCreationTrigger*>& CreationTriggers() const override { return Triggers; }
  std::vector<quests::INoteCreationTrigger*> Triggers;
};

TEST_F(GameExtensionsTest, FindsTheNoteOfAMission) {
  Letter letter;
  ecs::GameEntity& note = Game.CreateEntity();
  note.AddNote("Oasis_first");
  // The entity is given a pointer, so the letter has to live through the searches below.
  note.AddNoteModel(&letter);
  // The mission number comes from the model; the note's own name holds no number.
  EXPECT_EQ(GetNoteByMissionId(Game, 3), &note);
  EXPECT_EQ(GetNoteByMissionId(Game, 4), nullptr);
}

}  // namespace
}  // namespace game
