/*
 * Checks how a world becomes the text of a save and how that text becomes entities again. Read
 * adds the things of a text to the game without clearing it first and completes them from
 * settings, and Written gives the text of the present world. Things that cannot be as the text
 * says are left out and counted in what Read returns, while the rest is still loaded. Tests that
 * stand for a new start destroy all entities between Written and Read, so that nothing but the
 * text is carried over.
 */
#include "ecs/model/GameMatcher.h"
#include "ecs/model/common/Owner.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/game/Bounds.h"
#include "ecs/model/game/Capacity.h"
#include "ecs/model/game/ContainerSettings.h"
#include "ecs/model/game/Count.h"
#include "ecs/model/game/Durability.h"
#include "ecs/model/game/Equippable.h"
#include "ecs/model/game/Health.h"
#include "ecs/model/game/ItemInHands.h"
#include "ecs/model/game/MaxDurability.h"
#include "ecs/model/game/MaxFuel.h"
#include "ecs/model/game/MaxHealth.h"
#include "ecs/model/game/Noise.h"
#include "ecs/model/game/ObjectType.h"
#include "ecs/model/game/Parent.h"
#include "ecs/model/game/Station.h"
#include "ecs/model/game/Target.h"
#include "ecs/model/game/UtcEndDateTime.h"
#include "ecs/model/game/Weapon.h"
#include "ecs/model/match/GroundSpeed.h"
#include "ecs/model/match/OasisSpawnIndex.h"
#include "game/GameExtensions.h"
#include "game/world/start/RegularStationInitializeSystem.h"
#include "persistence/state/StateFixture.h"

namespace persistence {
namespace {

using ecs::GameEntity;
using testing::ElementsAre;
using testing::HasSubstr;

// One thing of each kind, exactly as files hold it. Later versions must read it, too.
constexpr std::string_view World =
    R"({"Version":"1.2.0","Containers":[{"Uid":{"_value":20},"Capacity":5}],)"
    R"("Items":[{"Uid":{"_value":30},"ObjectType":1,"Count":3,"InContainer":{"_value":4},"Index":0,"Owner":{"_value":-1}},)"
    R"({"Uid":{"_value":31},"ObjectType":66,"InContainer":{"_value":-1},"Position":"1|2.5|-3","Rotation":"0|0|0|1",)"
    R"("Instantiate":true,"Owner":{"_value":-1},"LocalPosition":"0|0|1E-05","Parent":{},"Durability":7.5}],)"
    R"("Resources":[{"Uid":{"_value":32},"ObjectType":12,"Durability":2,"Position":"4|0|4","Instantiate":true,)"
    R"("Owner":{"_value":-1},"OnGround":true}],)"
    R"("Tools":[{"Uid":{"_value":33},"ObjectType":7,"Durability":12,"InContainer":{"_value":4},"Index":3,)"
    R"("Owner":{"_value":-1},"Count":1}],)"
    R"("Consumables":[{"Uid":{"_value":34},"ObjectType":11,"Count":2,"InContainer":{"_value":4},"Index":4,"Owner":{"_value":-1}}],)"
    R"("Structures":[{"Uid":{"_value":35},"ObjectType":9,"InContainer":{"_value":-1},"Instantiate":true,)"
    R"("Place":{"Y":2,"Z":-5},"Parent":{"_value":3}}],)"
    R"("Stations":[{"Uid":{"_value":36},"ObjectType":40,"InContainer":{"_value":-1},"Instantiate":true,"Place":{},)"
    R"("Station":7,"Parent":{"_value":3},"Capacity":15}],)"
    R"("CraftSlots":[{"Uid":{"_value":37},"ObjectType":20,"InContainer":{"_value":36},"Index":1,)"
    R"("UtcEndDateTime":639084351123456789,"Count":2,"InProcessing":true,"Available":true,"Owner":{"_value":-1}}],)"
    R"("Environments":[{"Oasis":true,"Position":"48|0|-96.5","Prefab":"Oasis_first","EnemyCount":0,"WaitTime":1.5}],)"
    R"("DropContainers":[{"Uid":{"_value":38},"Position":"1|0|1","Parent":{},"Coins":25,"Locked":true,)"
    R"("Owner":{"_value":-1},"Invisible":true}],)"
    R"("FuelSlots":[{"Uid":{"_value":39},"ObjectType":6,"Count":2,"Index":1,"InContainer":{"_value":36},"Fuel":20,)"
    R"("Available":true,"InProcessing":true}],)"
    R"("Player":{"Uid":{"_value":1},"Position":"0|0.1|0","Rotation":"0|1|0|0","Health":61.5,"Hunger":0,"Thirst":3,)"
    R"("Coins":7,"Experience":12,"ItemInHands":{"_value":33}},)"
    R"("Camera":{"Uid":{"_value":2},"Position":"0|1.7|0","Rotation":"0|0|0|1"},)"
    R"("FurnitureContainer":{"Uid":{"_value":3},"Position":"0|14|0","Bounds":{"center":"0|1|0","size":"4|2|4",)"
    R"("extents":"2|1|2","min":"-2|0|-2","max":"2|2|2"}},)"
    R"("Inventory":{"Uid":{"_value":4},"Owner":{"_value":1},"Capacity":10},)"
    R"("Ground":{"Uid":{"_value":5},"Position":"0|0|-3.5"},)"
    R"("Match":[{"PlayerFly":true},{"GroundSpeed":4.5},{"OasisSpawnIndex":3}],)"
    R"("Enemies":[{"Uid":{"_value":40},"Position":"5|0|5","LookDirection":"0|0|1","EnemyType":2,)"
    R"("Health":9,"Target":{"_value":-1},"AiState":2,"AiDamaged":true}],)"
    R"("Equipment":{"Uid":{"_value":6},"Owner":{"_value":1},"Capacity":4}})";

struct GameAccessTest : StateFixture {};

TEST_F(GameAccessTest, WhatIsReadIsWrittenAgainLetterForLetter) {
  Read(World);
  // Compares the characters, so the order of members, the form of numbers such as 1E-05 and the
  // absence of a member, such as X in the Place of the structure, are all part of the format. A
  // change to any of them shows up here.
  EXPECT_EQ(Written(), World);
  EXPECT_THAT(Logged, testing::IsEmpty());
}

TEST_F(GameAccessTest, AnEmptyWorldHasEmptyLists) {
  // The world is still empty here. A list without things is written as [] and not dropped.
  EXPECT_THAT(Written(), HasSubstr(R"("Structures":[],"Stations":[])"));
  Read("{}");
  EXPECT_EQ(Game.Count(), 0);
}

TEST_F(GameAccessTest, SettingsAddWhatIsNotSaved) {
  Read(World);
  // The item has no Capacity in the text, so the 20 comes from the settings of its type. The same
  // goes for the maximum durability of the tool below, which is saved with its present 12 alone.
  EXPECT_EQ(Entity(30).capacity().Value, 20);
  EXPECT_FALSE(Entity(30).hasWeapon() || Entity(30).hasMaxDurability());
  EXPECT_TRUE(Entity(31).hasWeapon() && Entity(31).hasEquippable() && Entity(31).isInitialized());
  EXPECT_EQ(Entity(33).maxDurability().Value, 30);
  // The text names the thing in the hands by its Uid 33 and nothing else. Its type has to be found
  // from the tool with that Uid.
  EXPECT_EQ(Entity(1).itemInHands().ObjectType, ecs::ObjectType::Axe);
  // The flags are added as numbers, so one of the three is enough. Which of them a food has is up
  // to its settings.
  EXPECT_GT(Entity(34).hasHealth() + Entity(34).hasHunger() + Entity(34).hasThirst(), 0);
  // The saved 15 is more than the 12 that a new chest starts with, and the larger number wins. The
  // test of the stations below has the opposite case, where a saved 8 is raised to 12.
  EXPECT_EQ(Entity(36).capacity().Value, 15) << "the player has paid for these slots";
  EXPECT_EQ(Entity(36).containerSettings().Value.StartCapacity, 12);
  // The ticks have to be read as a whole 64-bit number. A double is exact up to about 9.007e15 and
  // would change the last digits of this one.
  EXPECT_EQ(Entity(37).utcEndDateTime().Value.Ticks, 639084351123456789);
  // The oasis has no Uid in the text and is found under 0.
  EXPECT_TRUE(Entity(0).isEnvironment() && Entity(0).isInitialized())
      << "it keeps its loot, and gets no more";
  EXPECT_EQ(Entity(1).maxHealth().Value, 100);
  // A target of -1 in the text stands for no target, and is read as the empty identifier.
  EXPECT_EQ(Entity(40).target().Uid, ecs::Uid::Empty);
  EXPECT_EQ(Match.oasisSpawnIndex().Value, 3);
}

TEST_F(GameAccessTest, CratesHaveAllSlotsThatHoldSomething) {
  Read(R"({"Items":[{"Uid":{"_value":1},"ObjectType":1,"InContainer":{"_value":7},"Index":13},
                    {"Uid":{"_value":2},"ObjectType":1,"InContainer":{"_value":7},"Index":2},
                    {"Uid":{"_value":3},"ObjectType":1,"InContainer":{"_value":8},"Index":0}],
           "DropContainers":[{"Uid":{"_value":7}},{"Uid":{"_value":8}}]})");
  // The capacity follows the highest index and not the number of things: crate 7 holds two, but
  // one of them lies at index 13, so it needs 14 slots. Without them that thing would have no slot
  // to be shown in or taken from.
  EXPECT_EQ(Entity(7).capacity().Value, 14);
  // Index 0 would need a single slot, so the usual 10 remain as the lower limit.
  EXPECT_EQ(Entity(8).capacity().Value, 10);
}

TEST_F(GameAccessTest, StationsAreCompletedByTheirKind) {
  Read(R"({"Stations":[{"Uid":{"_value":7},"ObjectType":14,"Station":9},
                       {"Uid":{"_value":8},"ObjectType":19,"Station":3,"Capacity":4},
                       {"Uid":{"_value":9},"ObjectType":16,"Station":9,"Capacity":4},
                       {"Uid":{"_value":10},"ObjectType":40,"Station":7,"Capacity":8,"InContainer":{"_value":-1}}]})");
  // The object type makes the balloon, not the Station value: station 9 below has the same Station
  // of 9 with another type and is none. The maximum fuel is not in the text and is added for it.
  EXPECT_TRUE(Entity(7).isBalloon() && Entity(7).hasMaxFuel());
  // A saved capacity does not count for every kind. This station is saved with 4 and gets 1, while
  // the next one keeps its 4.
  EXPECT_EQ(Entity(8).capacity().Value, 1);
  EXPECT_EQ(Entity(9).capacity().Value, 4);
  EXPECT_FALSE(Entity(9).isBalloon());
  EXPECT_EQ(Entity(10).capacity().Value, 12) << "a new chest has so many";
  for (const int uid : {7, 8, 9, 10}) EXPECT_TRUE(Entity(uid).isFurniture());
}

TEST_F(GameAccessTest, ThingsLieOnTheGroundUnlessTheyHangFromSomething) {
  // The flag is worked out from other members where the text does not give it. Resources and
  // crates lie on the ground unless they have a parent, and a parent of -1 counts as none. A saved
  // OnGround wins over the parent, as the third case shows. For enemies it depends on kind and
  // state together: state 3 gives false for type 1 and true for type 2.
  const std::pair<std::string, bool> cases[] = {
      {R"("Resources":[{"Uid":{"_value":9},"ObjectType":12}])", true},
      {R"("Resources":[{"Uid":{"_value":9},"ObjectType":12,"Parent":{"_value":5}}])", false},
      {R"("Resources":[{"Uid":{"_value":9},"ObjectType":12,"Parent":{"_value":5},"OnGround":true}])", true},
      {R"("DropContainers":[{"Uid":{"_value":9},"Owner":{"_value":-1}}])", true},
      {R"("DropContainers":[{"Uid":{"_value":9},"Parent":{"_value":-1}}])", true},
      {R"("DropContainers":[{"Uid":{"_value":9},"Parent":{"_value":5}}])", false},
      {R"("Enemies":[{"Uid":{"_value":9},"EnemyType":1}])", false},
      {R"("Enemies":[{"Uid":{"_value":9},"EnemyType":1,"AiState":3}])", false},
      {R"("Enemies":[{"Uid":{"_value":9},"EnemyType":1,"AiState":2}])", true},
      {R"("Enemies":[{"Uid":{"_value":9},"EnemyType":2,"AiState":3}])", true},
  };
  // The ground is read once and stays through all cases. It has to be there, because a thing whose
  // parent is missing is left out together with it.
  Read(R"({"Ground":{"Uid":{"_value":5}}})");
  for (const auto& [part, isOnGround] : cases) {
    Read("{" + part + "}");
    EXPECT_EQ(Entity(9).isOnGround(), isOnGround) << part;
    // Frees Uid 9 for the next case. A second thing with the same identifier would be left out.
    Entity(9).Destroy();
  }
}

TEST_F(GameAccessTest, SomeThingsAreNotKept) {
  Read(R"({"Player":{"Uid":{"_value":1}}})");
  const ecs::Uid player(1);
  // Of the two stations made here just the workbench is written. The regular one belongs to the
  // player's hands and is made anew at each start.
  game::CreateStation(Game, Uids, player, ecs::StationType::Regular).isRegular(true);
  GameEntity& workbench = game::CreateStation(Game, Uids, player, ecs::StationType::Workbench);
  workbench.isFurniture(true);
  GameEntity& broken = Game.CreateEntity();
  broken.AddUid(Uids.Next());
  broken.isItem(true);
  // The flag alone does not take the entity out of the game, so the writer still meets it and has
  // to pass over it.
  broken.isDestroyed(true);

  GameState state;
  // WriteState has to replace what the lists hold. If it appended, these three items would still
  // be in the state at the end and would come back with the next load.
  state.Items.resize(3);  // of an earlier save
  Access().WriteState(state);
  // Has to stop the test on failure, since the next line takes the first element.
  ASSERT_EQ(state.Stations.size(), 1u);
  EXPECT_EQ(state.Stations[0].Uid, workbench.uid().Value);
  EXPECT_EQ(state.CraftSlots.size(), 4u);
  EXPECT_TRUE(state.Structures.empty() && state.Items.empty());
}

TEST_F(GameAccessTest, WhatWaitsForRoomInTheBagOutlivesTheHands) {
  Read(R"({"Player":{"Uid":{"_value":1}}})");
  game::world::RegularStationInitializeSystem(Game, Uids).Initialize();
  // Searches all slots of the present regular station for one that holds something. Neither the
  // station's identifier nor a pointer to the slot can be kept, because both are gone after a new
  // start.
  const auto waiting = [this] {
    for (GameEntity& slot : Game.GetEntitiesWithInContainer(Game.regularEntity()->uid().Value))
      if (slot.hasObjectType()) return &slot;
    // Both returns need the same type for the lambda's result to be deduced, and a bare nullptr
    // has a type of its own.
    return static_cast<GameEntity*>(nullptr);
  };
  GameEntity& slot = *Game.GetEntitiesWithInContainer(Game.regularEntity()->uid().Value).First();
  slot.AddObjectType(ecs::ObjectType::WoodenFloor);
  slot.AddCount(3);

  // The second round saves a world that was itself loaded. A slot that survived just once, by
  // losing its tie to the station while loading, would be missing there.
  for (int start = 0; start < 2; ++start) {
    const std::string saved = Written();
    for (GameEntity& entity : Game.GetEntities()) entity.Destroy();
    Read(saved);
    // Runs after Read, in the order of a start. The station is not in the text, so the system
    // makes it, and the waiting floors must turn up in its slots.
    game::world::RegularStationInitializeSystem(Game, Uids).Initialize();
    ASSERT_TRUE(waiting());
    EXPECT_EQ(waiting()->count().Value, 3);
  }
}

TEST_F(GameAccessTest, TheNoiseOfThePlayerStays) {
  Read(R"({"Player":{"Uid":{"_value":1}}})");
  // The two noises add up to 20 + 15 = 35. The 0.5 of the oasis below is not the player's, so 35.5
  // would be wrong.
  game::CreateTempNoise(Game, {}, 20);
  game::CreateTempNoise(Game, {}, 15);
  GameEntity& oasis = Game.CreateEntity();
  oasis.isOasis(true);
  oasis.AddNoise(0.5f);
  // In the second round the 35 comes from the text and not from two noises. It has to be written
  // as 35 again, neither lost nor added twice.
  for (int start = 0; start < 2; ++start) {
    const std::string saved = Written();
    EXPECT_THAT(saved, HasSubstr(R"("Noise":35})"));
    for (GameEntity& entity : Game.GetEntities()) entity.Destroy();
    Read(saved);
  }
}

TEST_F(GameAccessTest, TwoPlayersCannotBeSaved) {
  for (const int uid : {1, 2}) {
    GameEntity& player = Game.CreateEntity();
    player.AddUid(ecs::Uid(uid));
    player.isPlayer(true);
  }
  GameState state;
  // The state has room for one player. Writing fails as a whole here, where choosing one of the
  // two would silently drop the other.
  EXPECT_THROW(Access().WriteState(state), engine::Error);
}

// Nothing of a file becomes an index, a size or a template's name before it has been looked at.
TEST_F(GameAccessTest, ThingsThatCannotBeAreLeftOut) {
  // Each part has one thing to be left out, which is why the same count is expected for all of
  // them. Most use Uid 9, so that the loop can ask for one identifier.
  const std::string broken[] = {
      R"("Items":[{"Uid":{"_value":9},"Count":3}])",          // no type
      R"("Items":[{"Uid":{"_value":9},"ObjectType":9999}])",  // unknown type
      R"("Items":[{"Uid":{"_value":-1},"ObjectType":1}])",
      R"("Items":[{"Uid":{"_value":9},"ObjectType":1,"Count":-3}])",
      R"("Items":[{"Uid":{"_value":9},"ObjectType":1,"Index":2000000000}])",
      R"("Items":[{"Uid":{"_value":9},"ObjectType":1,"Position":"1|1E+30|1"}])",
      R"("Items":[{"Uid":{"_value":9},"ObjectType":1,"Rotation":"0|0|0|0"}])",
      // Twice the same.
      R"("Items":[{"Uid":{"_value":1},"ObjectType":1},{"Uid":{"_value":1},"ObjectType":1}])",
      R"("Containers":[{"Uid":{"_value":9},"Capacity":2000000000}])",
      R"("Consumables":[{"Uid":{"_value":9},"ObjectType":1}])",  // planks are no food
      R"("Structures":[{"Uid":{"_value":9},"ObjectType":9,"Place":{"X":1000000}}])",
      R"("Stations":[{"Uid":{"_value":9},"ObjectType":1,"Station":7}])",  // a plank as a chest
      R"("CraftSlots":[{"Uid":{"_value":9},"UtcEndDateTime":-5}])",
      R"("Environments":[{"Uid":{"_value":9},"Prefab":"../../etc/passwd"}])",
      R"("Environments":[{"Uid":{"_value":9},"Prefab":"Env_Bones","Oasis":true}])",
      R"("Environments":[{"Uid":{"_value":9},"Prefab":"Oasis_first","Oasis":true}])",  // nowhere
      R"("Enemies":[{"Uid":{"_value":9}}])",
  };
  for (const std::string& part : broken) {
    // The comma belongs to what is sought, since without it a count of 10 or more would pass for
    // 1.
    EXPECT_THAT(Read("{" + part + "}"), HasSubstr("left out: 1,")) << part;
    EXPECT_FALSE(Game.GetEntityWithUid(ecs::Uid(9))) << part;
  }
  // The one that remains is Uid 1 from the part with the same item twice: its double is left out
  // and it stays. The reads do not clear the game, so it is still here at the end.
  EXPECT_EQ(Game.Count(), 1);
}

// An oasis that this release does not have, with a part of it, and what a dead enemy of an unknown kind has
// left.
TEST_F(GameAccessTest, WhatHangsFromAThingThatIsNotThereGoesWithIt) {
  // Two things are refused for themselves: oasis 9 for its prefab and enemy 14 for its type. With
  // 9 go 10, which hangs from it, then 11 and 12 on 10, then item 13 in crate 12. With 14 go its
  // crate 15, tied by Owner and not by Parent, and item 16 inside. Eight things are missing in the
  // end, but the count names the two causes. The resources stand before their parents in the text,
  // so one pass in the order of the lists would not do.
  EXPECT_THAT(Read(R"({
      "Resources":[{"Uid":{"_value":11},"ObjectType":12,"Parent":{"_value":10}},
                   {"Uid":{"_value":21},"ObjectType":12,"Parent":{"_value":20}}],
      "Items":[{"Uid":{"_value":13},"ObjectType":1,"InContainer":{"_value":12},"Index":0},
               {"Uid":{"_value":16},"ObjectType":1,"InContainer":{"_value":15},"Index":0},
               {"Uid":{"_value":23},"ObjectType":1,"InContainer":{"_value":22},"Index":0}],
      "DropContainers":[{"Uid":{"_value":12},"Parent":{"_value":10},"Owner":{"_value":-1}},
                        {"Uid":{"_value":15},"Owner":{"_value":14},"Invisible":true},
                        {"Uid":{"_value":22},"Parent":{"_value":20},"Owner":{"_value":-1}}],
      "Enemies":[{"Uid":{"_value":14},"EnemyType":99,"Dead":true}],
      "Environments":[{"Uid":{"_value":9},"Oasis":true,"Position":"0|0|-50","Prefab":"Oasis_sunken"},
                      {"Uid":{"_value":10},"Oasis":true,"Position":"0|0|-50","Prefab":"Oasis_first",
                       "Parent":{"_value":9}},
                      {"Uid":{"_value":20},"Oasis":true,"Position":"0|0|-90","Prefab":"Oasis_first"}]})"),
              HasSubstr("left out: 2,"));
  std::vector<int> left;
  for (const GameEntity& entity : Game.GetEntities()) left.push_back(static_cast<int>(entity.uid().Value));
  // The tree of oasis 20 has the same shape as the one that went, and it stays whole.
  EXPECT_THAT(left, testing::UnorderedElementsAre(20, 21, 22, 23));
}

TEST_F(GameAccessTest, OnlyAnOasisIsTheHomeOfABeetle) {
  Read(R"({"Items":[{"Uid":{"_value":8},"ObjectType":1,"Count":1}],
           "Environments":[{"Uid":{"_value":9},"Oasis":true,"Position":"0|0|-50","Prefab":"Oasis_first"}],
           "Enemies":[{"Uid":{"_value":1},"EnemyType":2,"Owner":{"_value":9}},
                      {"Uid":{"_value":2},"EnemyType":2,"Owner":{"_value":8}},
                      {"Uid":{"_value":3},"EnemyType":2,"Owner":{"_value":7}}]})");
  // An enemy whose owner is not an oasis loses the owner and stays in the game, unlike the crate
  // of a missing enemy in the test above, which goes. The check looks at what the owner is, since
  // Uid 8 does exist.
  EXPECT_EQ(Entity(1).owner().Uid, ecs::Uid(9));
  EXPECT_FALSE(Entity(2).hasOwner()) << "a plank has got the identifier of its oasis";
  EXPECT_FALSE(Entity(3).hasOwner()) << "its oasis has gone";
}

}  // namespace
}  // namespace persistence
