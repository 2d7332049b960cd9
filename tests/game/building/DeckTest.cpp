/*
 * Builds pieces on a deck with the game's real constructors and settings, then asks Constructions
 * what can be built or moved. Places count in half cells: floors lie at even X and Z, walls on the
 * odd edges between them, and a storey is two steps of Y, with furniture and stairs one above
 * their floor. Build runs Upkeep after creating a piece, and a test that gives a piece a new place
 * must do so itself before it asks about occupied cells. A long random run at the end checks the
 * rules of support against an independent search.
 */
#include <random>
#include <unordered_set>

#include "core/settings/BalloonSettingBase.h"
#include "core/settings/ChestsBase.h"
#include "core/settings/ConstructionsBase.h"
#include "core/settings/DefaultStructureBase.h"
#include "core/settings/InitialPlayerParametersBase.h"
#include "core/settings/ObjectsSettingBase.h"
#include "core/settings/WeaponBase.h"
#include "ecs/model/GameMatcher.h"
#include "ecs/model/common/Index.h"
#include "ecs/model/game/Capacity.h"
#include "ecs/model/game/Coins.h"
#include "ecs/model/game/Fuel.h"
#include "ecs/model/game/InContainer.h"
#include "ecs/model/game/MaxFuel.h"
#include "ecs/model/game/ObjectType.h"
#include "ecs/model/game/Place.h"
#include "ecs/model/game/Rotation.h"
#include "ecs/model/game/Station.h"
#include "engine/base/Errors.h"
#include "game/building/AddBuildingSystem.h"
#include "game/building/BuildsInitializeSystem.h"
#include "game/building/ConstructionsService.h"
#include "game/building/FurnitureFactory.h"
#include "game/building/PlaceSupport.h"
#include "game/building/constructors/BalloonConstructor.h"
#include "game/building/constructors/ChestConstructor.h"
#include "game/building/constructors/InteractableConstructor.h"
#include "game/building/constructors/StructureConstructor.h"
#include "game/world/SmallWorld.h"

namespace game::building {
namespace {

using namespace core::settings;
using ecs::ConstructionPlace;
using ecs::GameEntity;
using ecs::GameMatcher;
using ecs::ObjectType;

// The player and an empty deck, which the test builds on with the game's own settings.
struct DeckTest : world::SmallWorld {
  BalloonConstructor Balloons{Game, Uids, Settings().Get<BalloonSettingBase>()};
  ChestConstructor Chests{Game, Uids, Settings().Get<ChestsBase>()};
  InteractableConstructor Stations{Game, Uids, Settings().Get<ObjectsSettingBase>()};
  StructureConstructor Structures{Game, Uids, Settings().Get<ObjectsSettingBase>(),
                                  Settings().Get<WeaponBase>()};
  // The factory gets the addresses of the constructors, so they are declared before it and outlive
  // it.
  FurnitureFactory Factory{Settings().Get<ObjectsSettingBase>(),
                           {&Balloons, &Chests, &Stations, &Structures}};
  ConstructionsService Constructions{Game, Settings().Get<ConstructionsBase>()};
  AddBuildingSystem Upkeep{Game, Constructions};

  DeckTest() { game::CreatePlayer(Game, Uids, {}, 0, 0, Settings().Get<InitialPlayerParametersBase>()); }
  GameEntity& Build(ObjectType type, ConstructionPlace place, float yaw = 0) {
    // Made with the first piece and not in the constructor, because one test expects that a loaded
    // game is left without a container.
    if (!Game.furnitureContainerEntity()) game::CreateFurnitureContainer(Game, Uids);
    GameEntity& built = Factory.Create(type, place, engine::Quaternion::Euler(0, yaw, 0));
    Upkeep.Execute();
    return built;
  }
  void BeginGame() {
    BuildsInitializeSystem(Game, Uids, Settings().Get<DefaultStructureBase>(),
                           Settings().Get<ConstructionsBase>(), Factory)
        .Initialize();
    Upkeep.Execute();
  }
  bool CanMove(const GameEntity& object) {
    // The rotation matters as well as the place, since stairs hold a different cell when they are
    // turned.
    return Constructions.CanMove(object.objectType().Value, object.place().Value, object.rotation().Value);
  }
  // What no chain of holders connects with the lowest floor.
  int CountFloating() {
    // Searches outwards from the lowest floors. At first all other pieces count as floating; a
    // held piece then releases those that it supports, which are searched in turn. With a floor at
    // {0, 0, 0}, a wall at {1, 0, 0} and a floor at {0, 2, 0}, the first releases the wall, the
    // wall releases the upper floor, and the result is 0.
    const auto& settings = Settings().Get<ConstructionsBase>();
    std::vector<const GameEntity*> held;
    std::unordered_set<ConstructionPlace> floating;
    for (const GameEntity& object : Game.GetGroup(GameMatcher::Furniture())) {
      if (object.place().Value.Y == 0 && Constructions.IsFloor(object))
        held.push_back(&object);
      else
        floating.insert(object.place().Value);
    }
    // The list grows while it is walked, which would invalidate iterators, so it goes by index.
    for (std::size_t i = 0; i < held.size(); ++i) {
      const auto& setting = settings.Get(held[i]->objectType().Value);
      // Erasing succeeds once per place, so a piece joins the list a single time and the search
      // ends even where pieces support each other.
      for (const ConstructionPlace& place : GetSupportedPointsBySection(
               setting.SectionType, held[i]->place().Value, setting.SupportType, held[i]->rotation().Value))
        if (floating.erase(place))
          held.push_back(Game.GetEntityWithUid(Constructions.GetAttachedObject(place)));
    }
    return static_cast<int>(floating.size());
  }
  int Count(ObjectType type) {
    int count = 0;
    for (const GameEntity& object : Game.GetGroup(GameMatcher::Furniture()))
      count += object.objectType().Value == type;
    return count;
  }
};

TEST_F(DeckTest, StandsWhenANewGameBegins) {
  BeginGame();
  // The loop below passes each piece's own uid, without which its own cell would count as taken.
  EXPECT_EQ(Count(ObjectType::WoodenFloor), 9);
  EXPECT_EQ(Count(ObjectType::WoodenRail), 10);
  EXPECT_EQ(Count(ObjectType::Balloon), 1);
  // The player could have built it himself, one by one.
  for (const GameEntity& object : Game.GetGroup(GameMatcher::Furniture()))
    EXPECT_TRUE(Constructions.CanBuild(object.objectType().Value, object.place().Value, object.uid().Value))
        << object.place().Value.ToString();
}

TEST_F(DeckTest, IsLeftToTheSavedGame) {
  // Must be set before the game begins, because it is what keeps the initial deck from being
  // built.
  Game.isLoaded(true);
  BeginGame();
  EXPECT_EQ(Count(ObjectType::WoodenFloor), 0);
  EXPECT_EQ(Game.furnitureContainerEntity(), nullptr);
}

TEST_F(DeckTest, HoldsWhatHasSupport) {
  // The cases are only asked about and not built, so each one is judged against this single floor.
  // The empty last argument means that no existing piece is being moved.
  Build(ObjectType::WoodenFloor, {0, 0, 0});
  struct {
    ObjectType Type;
    ConstructionPlace Place;
    bool CanBuild;
  } const cases[] = {
      {ObjectType::WoodenFloor, {2, 0, 0}, true},    {ObjectType::WoodenFloor, {0, 0, -2}, true},
      {ObjectType::WoodenFloor, {4, 0, 0}, false},  // out of reach
      {ObjectType::WoodenFloor, {2, 0, 2}, false},  // corner to corner
      {ObjectType::WoodenFloor, {0, 0, 0}, false},  // taken
      {ObjectType::WoodenFloor, {1, 0, 0}, false},  // an edge
      {ObjectType::WoodenFloor, {0, 2, 0}, false},  // in the air
      {ObjectType::WoodenWall, {1, 0, 0}, true},     {ObjectType::WoodenWall, {0, 0, -1}, true},
      {ObjectType::WoodenWall, {3, 0, 0}, false},    {ObjectType::Bed, {0, 1, 0}, true},
      {ObjectType::WoodenStairs, {0, 1, 0}, true},   {ObjectType::Bed, {2, 1, 0}, false},
      {ObjectType::WoodenFloor, {200, 0, 0}, false}, {ObjectType::WoodenFloor, {0, 0, -202}, false},
  };
  for (const auto& one : cases)
    EXPECT_EQ(Constructions.CanBuild(one.Type, one.Place, {}), one.CanBuild)
        << engine::NameOf(one.Type) << " at " << one.Place.ToString();
}

TEST_F(DeckTest, CarriesASecondStoreyOnWallsAndStairs) {
  const auto canLay = [this](ConstructionPlace place) {
    return Constructions.CanBuild(ObjectType::WoodenFloor, place, {});
  };
  Build(ObjectType::WoodenFloor, {0, 0, 0});
  // The edge at 1 lies between the cells at 0 and 2, so the wall can carry an upper floor on
  // either side.
  GameEntity& wall = Build(ObjectType::WoodenWall, {1, 0, 0}, 90);
  EXPECT_TRUE(canLay({0, 2, 0}));
  EXPECT_TRUE(canLay({2, 2, 0}));
  EXPECT_FALSE(canLay({6, 2, 0}));
  // A destroyed piece stops carrying at once, without a run of Upkeep.
  wall.isDestroyed(true);
  EXPECT_FALSE(canLay({0, 2, 0}));

  // The wall no longer counts, so the answers below depend on the stairs alone. They carry the
  // cell at their upper end and not the one behind them.
  GameEntity& stairs = Build(ObjectType::WoodenStairs, {0, 1, 0});  // they rise to the left
  EXPECT_TRUE(canLay({-2, 2, 0}));
  EXPECT_FALSE(canLay({2, 2, 0}));
  // Half a turn swaps the two answers. The new rotation counts at once, as the place has not
  // changed.
  stairs.ReplaceRotation(engine::Quaternion::Euler(0, 180, 0));
  EXPECT_FALSE(canLay({-2, 2, 0}));
  EXPECT_TRUE(canLay({2, 2, 0}));
}

TEST_F(DeckTest, WhatHoldsSomethingAloneStays) {
  GameEntity& floor = Build(ObjectType::WoodenFloor, {0, 0, 0});
  // Nothing rests on the single floor. As soon as a neighbour depends on it, it has to stay.
  EXPECT_TRUE(CanMove(floor));
  GameEntity& neighbour = Build(ObjectType::WoodenFloor, {2, 0, 0});
  EXPECT_FALSE(CanMove(floor));
  Build(ObjectType::WoodenFloor, {4, 0, 0});
  EXPECT_FALSE(CanMove(floor)) << "its neighbours would only hold each other";
  neighbour.isDestroyed(true);
  // Build does not ask CanBuild, so a test can set pieces in the air. On this level a floor is not
  // held by the one beside it, so the next one does not tie this one down.
  GameEntity& upstairs = Build(ObjectType::WoodenFloor, {6, 2, 0});
  Build(ObjectType::WoodenFloor, {8, 2, 0});
  EXPECT_TRUE(CanMove(upstairs)) << "walls carry it, not its neighbour";
  GameEntity& bed = Build(ObjectType::Bed, {0, 1, 0});
  EXPECT_FALSE(CanMove(floor));
  EXPECT_TRUE(CanMove(bed));
  // Nothing rests on the balloon, yet it cannot be moved.
  EXPECT_FALSE(CanMove(Build(ObjectType::Balloon, {2, 1, 0})));

  // Its own cell is not taken, and the one that it leaves is free.
  EXPECT_FALSE(Constructions.CanBuild(ObjectType::Bed, {0, 1, 0}, {}));
  // The uid tells Constructions which piece is asking, so that the bed does not stand in its own
  // way.
  EXPECT_TRUE(Constructions.CanBuild(ObjectType::Bed, {0, 1, 0}, bed.uid().Value));
  // After Upkeep the old cell is free and the new one holds the bed's uid. With the bed gone, the
  // floor carries nothing and can be moved again.
  bed.ReplacePlace(ConstructionPlace{4, 1, 0});
  Upkeep.Execute();
  EXPECT_TRUE(Constructions.IsEmpty({0, 1, 0}));
  EXPECT_EQ(Constructions.GetAttachedObject({4, 1, 0}), bed.uid().Value);
  EXPECT_TRUE(CanMove(floor));

  // Forgets which cells are taken, although the bed's entity still exists.
  Constructions.Reset();
  EXPECT_TRUE(Constructions.IsEmpty({4, 1, 0}));
}

TEST_F(DeckTest, OneOfTwoHoldersCanBeMoved) {
  for (const int x : {0, 2}) Build(ObjectType::WoodenFloor, {x, 0, 0});
  // The edges at -1 and 1 are the two sides of the cell at 0, so the wall and the doorway both
  // carry the roof and either one can go.
  GameEntity& wall = Build(ObjectType::WoodenWall, {-1, 0, 0}, 90);
  GameEntity& doorway = Build(ObjectType::WoodenDoorway, {1, 0, 0}, 90);
  GameEntity& roof = Build(ObjectType::WoodenFloor, {0, 2, 0});
  EXPECT_TRUE(CanMove(wall));
  EXPECT_TRUE(CanMove(doorway));
  // The bed depends on the roof alone, so the roof must stay. The wall can still go, since the
  // doorway keeps the roof up and with it the bed.
  GameEntity& bed = Build(ObjectType::Bed, {0, 3, 0});
  EXPECT_TRUE(CanMove(wall));
  EXPECT_FALSE(CanMove(roof));
  bed.isDestroyed(true);

  wall.isDestroyed(true);
  // The doorway is now the roof's last holder.
  EXPECT_FALSE(CanMove(doorway));
  // From 2 the stairs reach the cell at 0 on the upper level, which gives the roof a second
  // holder.
  GameEntity& stairs = Build(ObjectType::WoodenStairs, {2, 1, 0});  // they rise to the left
  EXPECT_TRUE(CanMove(doorway));
  EXPECT_TRUE(CanMove(stairs));
  // Turned round, they lead to the cell at 4 instead, and the doorway carries the roof alone
  // again.
  stairs.ReplaceRotation(engine::Quaternion::Euler(0, 180, 0));
  EXPECT_FALSE(CanMove(doorway));

  // This wall stands on the edge between the upper cells at 0 and 2. Until a floor lies at 2, the
  // roof is all that holds it.
  Build(ObjectType::WoodenWall, {1, 2, 0}, 90);
  EXPECT_FALSE(CanMove(roof));
  Build(ObjectType::WoodenFloor, {2, 2, 0});
  EXPECT_TRUE(CanMove(roof)) << "the wall stands on both floors";
}

// So a player who has closed his house from within can open it again.
TEST_F(DeckTest, NothingFloatsAndNothingIsFixedForGoodWhateverIsBuiltAndMoved) {
  // The fixed seed repeats the same run each time, so a failure can be looked at again.
  std::mt19937 random(1);
  const auto any = [&random](int from, int to) { return std::uniform_int_distribution(from, to)(random); };
  // These nine floors are not added to pieces, so they are not moved and the deck stays whole.
  for (const int x : {-2, 0, 2})
    for (const int z : {-2, 0, 2}) Build(ObjectType::WoodenFloor, {x, 0, z});
  constexpr ObjectType types[] = {ObjectType::WoodenFloor, ObjectType::WoodenWall, ObjectType::WoodenStairs,
                                  ObjectType::Stool};
  std::vector<GameEntity*> pieces;
  int moves = 0;
  for (int i = 0; i < 20000; ++i) {
    // The first 60 pieces that fit are built. From then on each round picks one of them to move,
    // and null means that the run is still building.
    GameEntity* moved = pieces.size() < 60 ? nullptr : pieces[static_cast<std::size_t>(any(0, 59))];
    if (moved && !CanMove(*moved)) continue;
    const ObjectType type = moved ? moved->objectType().Value : types[any(0, 3)];
    // Heights start at 1, so the lowest floor level stays as it was laid. X and Z reach beyond the
    // deck, and many of these places are refused below. Braces fix the order of the draws.
    const ConstructionPlace place = {any(-4, 4), any(1, 7), any(-4, 4)};
    if (!Constructions.CanBuild(type, place, moved ? std::optional(moved->uid().Value) : std::nullopt))
      continue;
    // Drawn after the place has been accepted, because CanBuild does not take a rotation.
    const float yaw = 90.0f * static_cast<float>(any(0, 3));
    if (moved) {
      // Both values change before Upkeep runs, so it does not meet the piece halfway, at its new
      // place with its old rotation.
      moved->ReplacePlace(place);
      moved->ReplaceRotation(engine::Quaternion::Euler(0, yaw, 0));
      Upkeep.Execute();
      ++moves;
    } else {
      // The new piece takes the place of the null pointer, so the checks below apply to built and
      // moved pieces alike.
      pieces.push_back(moved = &Build(type, place, yaw));
    }
    // Nothing can depend on a piece that was set a moment ago. If it were stuck here, the player
    // could not undo his last step.
    ASSERT_TRUE(CanMove(*moved)) << "he has just set it";
    ASSERT_EQ(CountFloating(), 0) << "after " << moves << " moves";
  }
  // Rounds that pick a fixed piece or a bad place are skipped, so this makes sure that enough real
  // moves were checked.
  EXPECT_GT(moves, 500);
}

TEST_F(DeckTest, GivesEachStationWhatItWorksWith) {
  // Slots are entities of their own that name the station's uid as their container. The order is
  // left open, so the results are compared unordered.
  const auto slotsOf = [this](const GameEntity& station) {
    std::vector<std::pair<int, bool>> slots;
    for (const GameEntity& slot : Game.GetEntitiesWithInContainer(station.uid().Value))
      slots.emplace_back(slot.index().Value, slot.isAvailable());
    return slots;
  };
  // The stations here stand without a floor beneath them, as this test is about their contents and
  // not their support.
  const GameEntity& bonfire = Build(ObjectType::Bonfire, {0, 1, 0});
  EXPECT_EQ(bonfire.station().Type, ecs::StationType::Bonfire);
  EXPECT_THAT(slotsOf(bonfire), testing::UnorderedElementsAre(std::pair(1, true), std::pair(2, false),
                                                              std::pair(3, false), std::pair(4, false)));

  const GameEntity& chest = Build(ObjectType::Chest, {2, 1, 0});
  EXPECT_EQ(chest.station().Type, ecs::StationType::Chest);
  EXPECT_EQ(chest.capacity().Value, 12);

  const GameEntity& balloon = Build(ObjectType::Balloon, {4, 1, 0});
  // The game keeps a single balloon entity, which must be the one just built and not a copy. It
  // starts with a full tank.
  EXPECT_EQ(Game.balloonEntity(), &balloon);
  EXPECT_EQ(balloon.fuel().Value, balloon.maxFuel().Value);
  EXPECT_THAT(slotsOf(balloon), testing::UnorderedElementsAre(std::pair(1, true), std::pair(2, false),
                                                              std::pair(3, false), std::pair(4, false)));
}

TEST_F(DeckTest, RefusesThingsThatCannotBeBuilt) {
  // Caught by hand so that the message can be compared too. The factory throws before Build gets
  // to Upkeep, and if it did not, FAIL would end the test.
  try {
    Build(ObjectType::Plank, {0, 1, 0});
    FAIL();
  } catch (const engine::Error& error) {
    EXPECT_STREQ(error.what(), "[FurnitureFactory] Failed create entity for: Plank");
  }
}

}  // namespace
}  // namespace game::building
