/*
 * Runs the placement systems in a small world and checks what a confirmed placement builds, which
 * container pays for it, and when building mode ends. The fixture starts with a wooden wall
 * planned and an empty bag; a test adds items, raises a DoPlacement or EditPlacement action and
 * runs a frame. The real placement service sits behind a proxy, while the preview that supplies
 * validity, cell and rotation is a double. Results are read from the Placed list, the container
 * contents, the entities and the remaining actions.
 */
#include "core/proxies/BindToProxy.h"
#include "core/proxies/MarksOfCalls.h"
#include "ecs/model/ActionMatcher.h"
#include "ecs/model/action/Craft.h"
#include "ecs/model/action/DoPlacement.h"
#include "ecs/model/action/RemoveItemFromContainer.h"
#include "ecs/model/game/GameMode.h"
#include "ecs/model/game/Owner.h"
#include "ecs/model/game/Place.h"
#include "ecs/model/game/Rotation.h"
#include "ecs/model/game/Station.h"
#include "ecs/model/input/PlacementMode.h"
#include "game/AddSystems.h"
#include "game/building/AddBuildingSystem.h"
#include "game/building/FurnitureFactory.h"
#include "game/building/constructors/StructureConstructor.h"
#include "game/building/placement/PlacementService.h"
#include "game/items/containers/ContainersWorld.h"
#include "game/items/receipts/ReceiptService.h"
#include "game/world/GameSignals.h"
#include "proxies/PlacementServiceProxy.h"

namespace game::building {
namespace {

using ecs::ConstructionPlace;
using ecs::GameMode;
using ecs::ObjectType;
using ecs::StationType;
using testing::ElementsAre;
using testing::IsEmpty;

// Doubles for the preview and the listener to calls.
struct PlacementTestOutside {
  struct Outside : IConstructionPreviewService, core::proxies::INotifier {
    bool IsValidPlacement() const override { return IsValid; }
    ConstructionPlace Place() const override { return At; }
    engine::Quaternion Rotation() const override { return engine::Quaternion::Euler(0, 90, 0); }
    void Show(ObjectType type, engine::Vector3, engine::Quaternion, engine::Quaternion,
              std::optional<ecs::Uid>) override {
      Shown = type;
    }
    void RotateLeft() override {}
    void RotateRight() override {}
    void Hide() override { Shown = ObjectType::None; }
    void Before(const core::proxies::MethodMessage&) override {}
    // Just the calls whose method carries a ReportEvent mark are noted, so Reported holds event
    // keys and not each call that passes the proxy.
    void After(const core::proxies::ReturnMessage& message) override {
      if (const auto* mark = message.MethodInfo.FindMark(core::proxies::marks::ReportEvent))
        Reported.emplace_back(mark->Key);
    }
    bool IsValid = true;
    // The cell that the service is told to build in. The expected texts with "X: 2, Y: 0, Z: 0"
    // come from here and change along with it.
    ConstructionPlace At = {2, 0, 0};
    ObjectType Shown{};
    std::vector<std::string> Reported;
  } Others;
};

// A player with a bag of four slots, who is about to build a wall.
struct PlacementTest : PlacementTestOutside, items::ContainersWorld {
  // The set-up passed to ContainersWorld binds Others, and bases are constructed in the order they
  // are listed, so PlacementTestOutside has to stay in front of ContainersWorld.
  PlacementTest()
      : ContainersWorld([this](ContainersWorld& world) {
          world.Signals.Declare<signals::SignalPlaceObject>();
          world.Scene.Instance<IConstructionPreviewService>(Others);
          world.Scene.Instance<core::proxies::INotifier>(Others);
          world.Scene.Single<StructureConstructor>().As<IConstructor>();
          world.Scene.Single<FurnitureFactory>().As<IFurnitureFactory>();
          world.Scene.Single<items::ReceiptService>().As<items::IReceiptService>();
          // Binding through the proxy is what lets the notifier hear calls to the service; with a
          // plain binding Reported would stay empty.
          core::proxies::BindToProxyAsSingle<IPlacementService, PlacementService, PlacementServiceProxy>(
              world.Scene);
          AddPlacementSystems(world.Systems);
        }) {
    game::CreateFurnitureContainer(Game, Uids);
    _heard = Signals.On<signals::SignalPlaceObject>([this](const signals::SignalPlaceObject& placed) {
      Placed.push_back(std::string(engine::NameOf(placed.ObjectType)) + " at " + placed.Place.ToString());
    });
    Begin(ObjectType::WoodenWall);
  }

  // Sets the input component, the service and the game mode together, since a placement depends on
  // all three agreeing. The empty uid means a new piece, not one that is being moved.
  void Begin(ObjectType type) {
    Input.ReplacePlacementMode(type, std::nullopt);
    Placement().BeginPlacementItem(type);
    Game.ReplaceGameMode(GameMode::Placement);
  }
  // Without an argument this is the player's own press. With one, it is the follow-up to a
  // finished craft and names what was made.
  void Confirm(std::optional<ObjectType> made = {}) {
    Action.CreateEntity().AddDoPlacement(made);
    RunFrame();
  }
  IPlacementService& Placement() { return Scene.Get<IPlacementService>(); }
  // The crafts that placing has requested.
  std::vector<ecs::CraftRequest> Crafts() {
    std::vector<ecs::CraftRequest> crafts;
    // The requests are copied out, so a test can still use them after a later frame has dealt with
    // the actions.
    for (const ecs::ActionEntity& request : Action.GetGroup(ecs::ActionMatcher::Craft()))
      crafts.push_back(request.craft().CraftRequest);
    return crafts;
  }

  std::vector<std::string> Placed;

 private:
  // Declared after Placed, so it is destroyed first and its handler cannot outlive the list it
  // writes to.
  engine::Subscription _heard;
};

TEST_F(PlacementTest, ABuiltPieceIsTakenOutOfTheBag) {
  Put(Bag, 0, ObjectType::WoodenWall, 2);
  Confirm();
  EXPECT_THAT(Placed, ElementsAre("WoodenWall at X: 2, Y: 0, Z: 0"));
  EXPECT_THAT(Others.Reported, ElementsAre("place_object"));
  EXPECT_EQ(Contents(Bag), "WoodenWall:1 - - -");
  EXPECT_EQ(Game.GetGroup(ecs::GameMatcher::Place()).Count(), 1);

  // An invalid spot neither builds nor uses up the piece, and the plan stays, so the same press
  // works again once the spot is valid.
  Others.IsValid = false;
  Confirm();
  EXPECT_EQ(Placed.size(), 1u);
  Others.IsValid = true;
  EXPECT_TRUE(Input.hasPlacementMode());
  Confirm();
  EXPECT_EQ(Contents(Bag), "- - - -");
  EXPECT_TRUE(Input.hasPlacementMode()) << "the next press makes another one";
}

TEST_F(PlacementTest, TwoPressesAtOnceBuildOneWall) {
  Put(Bag, 0, ObjectType::WoodenWall, 2);
  // Together with the request from Confirm this puts two into one frame. Only one may be served,
  // or a double press would use up both walls.
  Action.CreateEntity().AddDoPlacement(std::nullopt);
  Confirm();
  EXPECT_EQ(Placed.size(), 1u);
  EXPECT_EQ(Contents(Bag), "WoodenWall:1 - - -");
}

TEST_F(PlacementTest, WhatIsThrownAwayIsNotBuilt) {
  const ecs::Uid wall = Put(Bag, 0, ObjectType::WoodenWall, 1);
  // The drop and the placement meet in the same frame and want the same last wall. The drop has to
  // win, otherwise the wall would be thrown away and built as well.
  Action.CreateEntity().AddRemoveItemFromContainer(wall, 1, Bag, ecs::ItemFromContainerSource::Drop);
  Confirm();
  EXPECT_THAT(Placed, IsEmpty());
}

TEST_F(PlacementTest, ThePlayersOwnChestsAreUsed) {
  const auto addChest = [this](ecs::Uid owner) {
    const ecs::Uid chest = MakeContainer(2);
    Game.GetEntityWithUid(chest)->AddStation(StationType::Chest);
    Game.GetEntityWithUid(chest)->AddOwner(owner);
    Put(chest, 1, ObjectType::WoodenWall, 3);
    return chest;
  };
  // The foreign chest is made first and holds the same walls, so a search that ignored the owner
  // could be caught taking from it.
  const ecs::Uid foreign = addChest(ecs::Uid::Empty);
  const ecs::Uid own = addChest(Player->uid().Value);
  Confirm();
  EXPECT_EQ(Contents(foreign), "- WoodenWall:3");
  EXPECT_EQ(Contents(own), "- WoodenWall:2");
}

TEST_F(PlacementTest, AMissingPieceIsMadeByHandAndThenBuilt) {
  Confirm();
  EXPECT_THAT(Crafts(), IsEmpty());  // without hands
  EXPECT_TRUE(Input.hasPlacementMode());

  // A station of type Regular stands for the player's hands. Once it exists, the same press that
  // did nothing before asks for a craft there.
  const ecs::Uid hands =
      game::CreateStation(Game, Uids, Player->uid().Value, StationType::Regular).uid().Value;
  Confirm();
  const auto crafts = Crafts();
  ASSERT_EQ(crafts.size(), 1u);
  EXPECT_EQ(crafts[0].StationUid, hands);
  EXPECT_EQ(crafts[0].CraftItemType, ObjectType::WoodenWall);

  // Nothing crafts in this test, so the finished wall is put into the bag by hand. The callback of
  // the request then leads to the building, without another press.
  Put(Bag, 0, ObjectType::WoodenWall, 1);
  crafts[0].ExecuteAction();
  RunFrame();
  EXPECT_THAT(Placed, ElementsAre("WoodenWall at X: 2, Y: 0, Z: 0"));
  EXPECT_EQ(Contents(Bag), "- - - -");
}

TEST_F(PlacementTest, WhatWasMadeForAnotherPlanStaysInTheBag) {
  Put(Bag, 0, ObjectType::WoodenWall, 1);
  Put(Bag, 1, ObjectType::WoodenFloor, 1);
  Begin(ObjectType::WoodenFloor);
  // The craft made a wall, but the plan is now a floor, so nothing is built. The second request
  // does match the plan, yet comes after building mode was left.
  Confirm(ObjectType::WoodenWall);
  Game.ReplaceGameMode(GameMode::Game);
  Confirm(ObjectType::WoodenFloor);
  EXPECT_THAT(Placed, IsEmpty());
  EXPECT_EQ(Contents(Bag), "WoodenWall:1 WoodenFloor:1 - -");
  // Refused requests are used up too; one left behind could build something in a later frame.
  EXPECT_EQ(Action.Count(), 0);
}

TEST_F(PlacementTest, BuildingEndsWithTheLastPieceOfWhatCannotBeMadeByHand) {
  // The bag is empty and, unlike for the wooden wall, the missing piece cannot be made by hand, so
  // the plan is dropped instead of waiting.
  Begin(ObjectType::StoneWall);
  Confirm();
  EXPECT_FALSE(Input.hasPlacementMode());
  EXPECT_THAT(Placed, IsEmpty());
}

TEST_F(PlacementTest, SomethingIsMovedWithoutTouchingTheBag) {
  ecs::GameEntity& wall = Scene.Get<IFurnitureFactory>().Create(ObjectType::WoodenWall, {0, 0, 1}, {});
  const auto move = [&] {
    Action.CreateEntity().isEditPlacement(true);
    RunFrame();
  };
  Input.ReplacePlacementMode(ObjectType::WoodenWall, wall.uid().Value);
  // The constructor has already begun a new wall, and that plan is ended before the existing one
  // is picked up.
  Placement().EndPlacement();
  Placement().BeginPlacementItemById(wall.uid().Value);
  Game.ReplaceGameMode(GameMode::EditPlacement);
  // No frame has run yet, so it is the service itself that hides the wall while its preview is
  // being moved.
  EXPECT_TRUE(wall.isHidden());

  Others.IsValid = false;
  move();
  EXPECT_EQ(wall.place().Value, (ConstructionPlace{0, 0, 1}));
  EXPECT_TRUE(Input.hasPlacementMode());

  Others.IsValid = true;
  move();
  // Cell and rotation both come from the preview double: its At and its 90 degrees. The bag stayed
  // empty throughout, so the move needed no piece.
  EXPECT_EQ(wall.place().Value, Others.At);
  EXPECT_NEAR(wall.rotation().Value.EulerAngles().Y, 90, 0.01f);
  EXPECT_FALSE(wall.isHidden());
  EXPECT_FALSE(Input.hasPlacementMode());
  EXPECT_THAT(Placed, ElementsAre("WoodenWall at X: 2, Y: 0, Z: 0"));
}

}  // namespace
}  // namespace game::building
