/*
 * Checks what happens when the player uses the thing before him: picking up, harvesting,
 * refuelling, switching, and opening stations, notes and crates. Most tests mark an entity as
 * interacting, and Press then adds InteractedWithItem requests and runs one frame of the real
 * systems. Results are read from the bag, from components, and from the action and signal entities
 * left behind. Those entities stay until a test destroys them, so repeated counts need clearing in
 * between. The fake ray caster and recipes are shared by all tests, so a changed recipe must be
 * put back.
 */
#include "core/settings/IEquipmentSlots.h"
#include "core/settings/ReceiptsBase.h"
#include "ecs/model/ActionMatcher.h"
#include "ecs/model/MissionContext.h"
#include "ecs/model/MissionMatcher.h"
#include "ecs/model/SignalMatcher.h"
#include "ecs/model/action/AddItemFromContainerToFuelSlot.h"
#include "ecs/model/action/ChangeDurability.h"
#include "ecs/model/action/InteractedWithDropContainer.h"
#include "ecs/model/action/UnlockDropContainer.h"
#include "ecs/model/common/Owner.h"
#include "ecs/model/game/Capacity.h"
#include "ecs/model/game/Coins.h"
#include "ecs/model/game/Durability.h"
#include "ecs/model/game/Fuel.h"
#include "ecs/model/game/GameMode.h"
#include "ecs/model/game/InContainer.h"
#include "ecs/model/game/Interacted.h"
#include "ecs/model/game/InteractedInfo.h"
#include "ecs/model/game/ItemInHands.h"
#include "ecs/model/game/MaxFuel.h"
#include "ecs/model/game/Note.h"
#include "ecs/model/game/NoteModel.h"
#include "ecs/model/game/ObjectType.h"
#include "ecs/model/game/Station.h"
#include "ecs/model/game/UseHandle.h"
#include "ecs/model/mission/CreateMission.h"
#include "ecs/model/signal/SignalAddItemInContainer.h"
#include "ecs/model/signal/SignalExecuteActionForAdsOrCoins.h"
#include "ecs/model/signal/SignalOpenDropContainer.h"
#include "ecs/model/signal/SignalOpenStation.h"
#include "game/AddSystems.h"
#include "game/INoteModel.h"
#include "game/TutorialState.h"
#include "game/interaction/interacted/OpenInteractedSystems.h"
#include "game/interaction/interacted/RefillBalloonInteractedSystem.h"
#include "game/items/IObjectFactory.h"
#include "game/items/IUseHandler.h"
#include "game/items/containers/ContainersWorld.h"
#include "game/items/receipts/ReceiptService.h"
#include "game/world/GameSignals.h"
#include "game/world/IRayCastProvider.h"

namespace game::interaction {
namespace {

using ecs::ActionMatcher;
using ecs::GameEntity;
using ecs::ObjectType;
using ecs::SignalMatcher;

// Only GetHitPoint finds something, always at (1, 2, 3). The other casts come back empty, so a hit
// position seen in a test can come only from there.
struct Eyes : world::IRayCastProvider {
  engine::Vector3 GetMapPositionByRayCast(float, float) override { return {}; }
  world::MapPlace GetMapPositionByLayerAndTag(float, float) override { return {}; }
  bool IsPlayerStayOnFloorLayer() override { return true; }
  ecs::InteractedInfo GetHitPoint(Mask) override { return {{1, 2, 3}, engine::Vector3::Up(), 2, 7}; }
  std::optional<ecs::InteractedInfo> GetHitObject(engine::Vector3, Mask, float) override { return {}; }
  std::optional<engine::physics::Hit> Raycast(const engine::physics::Ray&,
                                              const engine::physics::Filter&) override {
    return {};
  }
  std::optional<engine::physics::Hit> SphereCast(float, const engine::physics::Ray&,
                                                 const engine::physics::Filter&) override {
    return {};
  }
  std::vector<engine::physics::Collider*> FindOverlaps(float, engine::Vector3,
                                                       const engine::physics::Filter&) override {
    return {};
  }
};

// Keeps the real service but answers each question about outcomes with Gives, whatever the object
// or station. It returns a reference, so a test changes the next harvest by assigning to Gives.
struct Recipes : items::ReceiptService {
  Recipes() : ReceiptService(world::SmallWorld::Settings().Get<core::settings::ReceiptsBase>()) {}
  const std::vector<ecs::ItemVo>& GetOutcomeObjects(ObjectType, ecs::StationType) const override {
    return Gives;
  }
  std::vector<ecs::ItemVo> Gives{{ObjectType::Wood, 2}, {ObjectType::Apple, 1}};
};

// A lever that the player may or may not pull.
struct Lever : items::IUseHandler {
  bool CanBeUsed(GameEntity&, GameEntity&) override { return IsFree; }
  bool Responds(GameEntity&, GameEntity&) override { return IsFree; }
  void PreHandleUseBegin(GameEntity&, GameEntity&) override { ++Touched; }
  std::unique_ptr<items::IUseResponse> HandleUseBegin(GameEntity&, GameEntity&) override {
    ++Begun;
    return {};
  }
  void HandleUseExecute(GameEntity&, GameEntity&) override {}
  std::unique_ptr<items::IUseResponse> HandleUseComplete(GameEntity&, GameEntity&) override { return {}; }
  void Reset(GameEntity&) override {}
  bool IsFree = false;
  int Touched = 0;
  int Begun = 0;
};

struct InteractedTest : items::ContainersWorld {
  // The setup is passed to the base constructor, when the members of InteractedTest do not exist
  // yet. What it binds therefore lives in a static that is made on first use and kept for the
  // whole run.
  struct Before {
    Eyes Look;
    Recipes Harvests;
  };
  static Before& Needed() {
    static Before needed;
    return needed;
  }

  InteractedTest()
      : ContainersWorld([](ContainersWorld& world) {
          world.Scene.Instance<world::IRayCastProvider>(Needed().Look);
          world.Scene.Instance<items::IReceiptService>(Needed().Harvests);
          world.Scene.Single<TutorialState>();
          AddInteractedSystems(world.Systems);
        }) {
    // Presses count in this mode. The first test switches to Placement to show that they do
    // nothing there.
    Game.ReplaceGameMode(ecs::GameMode::Game);
  }

  // The interacting flag makes this the thing that the next press is meant for. It stays set, so a
  // test with a second thing may have to clear it on the first.
  GameEntity& Thing(ObjectType type) {
    GameEntity& thing = Make();
    thing.AddObjectType(type);
    thing.isInteracting(true);
    return thing;
  }
  // What the player has done since the last call, which gives him experience and makes noise.
  int CountActions() {
    int count = 0;
    for (ecs::ActionEntity& action : Action.GetGroup(ActionMatcher::PlayerAction())) {
      action.Destroy();
      ++count;
    }
    return count;
  }
  // All the presses fall into one frame, so Press(2) is a double press, while two calls are
  // presses in two frames. The frame must use up the requests even when nothing comes of them, or
  // they would act later.
  void Press(int times = 1) {
    for (int i = 0; i < times; ++i) Action.CreateEntity().isInteractedWithItem(true);
    RunFrame();
    EXPECT_TRUE(Action.GetGroup(ActionMatcher::InteractedWithItem()).IsEmpty());
  }
};

TEST_F(InteractedTest, PicksUpWhatFitsIntoTheBagAndLeavesTheRest) {
  GameEntity& apple = Thing(ObjectType::Apple);
  apple.isConsumable(true);
  Game.ReplaceGameMode(ecs::GameMode::Placement);
  Press();
  EXPECT_EQ(Contents(Bag), "- - - -") << "he is building";

  Game.ReplaceGameMode(ecs::GameMode::Game);
  // Two presses in one frame must still give one apple.
  Press(2);
  EXPECT_EQ(Contents(Bag), "Apple:1 - - -");
  EXPECT_FALSE(apple.IsEnabled());

  // With the apple in slot 0 this leaves no free slot for the wood.
  for (int slot = 1; slot < 4; ++slot) Put(Bag, slot, ObjectType::Stone, 1, 1);
  GameEntity& wood = Thing(ObjectType::Wood);
  wood.isItem(true);
  // This also clears the action of the apple, so that the count below is about the wood alone.
  EXPECT_EQ(CountActions(), 1);
  Press();
  EXPECT_EQ(Contents(Bag), "Apple:1 Stone:1 Stone:1 Stone:1");
  EXPECT_TRUE(wood.IsEnabled());
  EXPECT_EQ(CountActions(), 0) << "he would learn from each press";
  // Nothing here destroys these requests, so the count covers the whole test: one for the apple
  // and none for the refused wood.
  EXPECT_EQ(Action.GetGroup(ActionMatcher::RemoveInteractingFromItem()).Count(), 1)
      << "of the apple. The wood's rim and caption would blink";
}

TEST_F(InteractedTest, WithAFullBagPutsOnTheWeaponThatHePicksUpUnlessHeHasOne) {
  const auto& places = Scene.Get<core::settings::IEquipmentSlots>();
  const ecs::Uid body = game::CreateEquipment(Game, Uids, ecs::Uid::Empty, places).uid().Value;
  // Makes a new rifle, presses once and tells whether the rifle has left the world.
  const auto pickUp = [this] {
    auto& rifle = Scene.Get<items::IObjectFactory>().Create(ObjectType::Rifle);
    rifle.isInteracting(true);
    Press();
    return !rifle.IsEnabled();
  };
  // While the bag has room the rifle goes there, although the weapon place on the body is free.
  EXPECT_TRUE(pickUp());
  EXPECT_EQ(Contents(Bag), "Rifle:1 - - -");
  for (int slot = 1; slot < 4; ++slot) Put(Bag, slot, ObjectType::Stone, 1, 1);
  // Clears the signals of the first rifle, so that the one counted below belongs to the second.
  for (ecs::SignalEntity& told : Signal.GetEntities()) told.Destroy();
  EXPECT_TRUE(pickUp());
  EXPECT_EQ(Contents(body), "Rifle:1 - - -");
  const auto told = Signal.GetGroup(SignalMatcher::SignalAddItemInContainer());
  ASSERT_EQ(told.Count(), 1);
  // The rifle went onto the body, yet the signal must still count it as put into the inventory.
  EXPECT_TRUE(told.First()->signalAddItemInContainer().Value.IsInventory)
      << "a lesson or a quest may ask for it";
  // The body has three empty places left, but none of them takes a second rifle, so it stays where
  // it lies.
  EXPECT_FALSE(pickUp());
  EXPECT_EQ(Contents(Bag), "Rifle:1 Stone:1 Stone:1 Stone:1");
}

TEST_F(InteractedTest, ACoinIsPickedUpOnce) {
  Thing(ObjectType::Coin).isItem(true);
  // Three separate frames, unlike Press(3), so the coin must be out of reach by the second one.
  for (int press = 0; press < 3; ++press) Press();
  EXPECT_EQ(Player->coins().Value, 1);
}

TEST_F(InteractedTest, TheBalloonTakesTheGasolineOfTheBag) {
  engine::compose::SignalBus signals;
  signals.Declare<::signals::SignalRefillBalloon>();
  std::vector<bool> told;
  const auto heard = signals.On<::signals::SignalRefillBalloon>(
      [&](const ::signals::SignalRefillBalloon& refill) { told.push_back(refill.Success); });
  // This system is built by hand on its own bus and run directly, so the test hears its signals
  // without running the others.
  RefillBalloonInteractedSystem refill(Game, Action, signals);
  GameEntity& balloon = Thing(ObjectType::Balloon);
  balloon.isBalloon(true);
  // A slot made with None has no ObjectType at all, which is how an empty fuel slot looks.
  const auto addSlot = [&](ObjectType fuel) {
    GameEntity& slot = Make();
    slot.isFuelSlot(true);
    slot.isAvailable(true);
    slot.AddInContainer(balloon.uid().Value);
    if (fuel != ObjectType::None) slot.AddObjectType(fuel);
    return slot.uid().Value;
  };
  // Wood comes first in the bag, so the system has to search for the gasoline and cannot take the
  // first stack.
  Put(Bag, 0, ObjectType::Wood, 2);
  const ecs::Uid gasoline = Put(Bag, 1, ObjectType::Gasoline, 2);
  // Runs the system once and gives back the bag slot and the fuel slot that it asked to join, or
  // two empty uids if it asked for nothing. The request is destroyed so that Single finds at most
  // one next time.
  const auto pressed = [&] {
    balloon.isInteracted(true);
    refill.Execute();
    balloon.isInteracted(false);
    ecs::ActionEntity* request = Action.GetGroup(ActionMatcher::AddItemFromContainerToFuelSlot()).Single();
    const auto asked = request ? std::pair(request->addItemFromContainerToFuelSlot().ContainerSlotUid,
                                           request->addItemFromContainerToFuelSlot().FuelSlotUid)
                               : std::pair(ecs::Uid::Empty, ecs::Uid::Empty);
    if (request) request->Destroy();
    return asked;
  };
  // A slot that holds another thing is no place for gasoline, so this press fails.
  addSlot(ObjectType::Plank);
  EXPECT_EQ(pressed().second, ecs::Uid::Empty);
  const ecs::Uid empty = addSlot(ObjectType::None);
  EXPECT_EQ(pressed(), std::pair(gasoline, empty));
  // A slot that already holds gasoline is chosen over the empty one, which is still there.
  const ecs::Uid begun = addSlot(ObjectType::Gasoline);
  EXPECT_EQ(pressed(), std::pair(gasoline, begun));
  // At 100 of 100 the balloon is full, and the press fails although both slots would do.
  balloon.AddMaxFuel(100);
  balloon.AddFuel(100);
  EXPECT_EQ(pressed().second, ecs::Uid::Empty);
  // One answer for each of the four presses: wrong slot, empty slot, begun slot, full balloon.
  EXPECT_EQ(told, (std::vector{false, true, true, false}));
}

TEST_F(InteractedTest, TellsThingsForOneFrameWhereTheyWereStruck) {
  struct Ear : ecs::game::IInteractedListener {
    // The info is copied because it is gone from the entity by the end of the frame. Assigning
    // replaces the list, so its size is the number of hits in the last call, not the number of
    // calls.
    void OnInteracted(GameEntity& entity) override { Heard = entity.interactedInfo().Info; }
    std::vector<ecs::InteractedInfo> Heard;
  } ear;
  GameEntity& thing = Thing(ObjectType::Tree);
  const engine::Subscription hearing = thing.SubscribeInteractedListener(ear);
  // Two presses in one frame must leave one hit in the list, not two.
  Press(2);
  ASSERT_EQ(ear.Heard.size(), 1u);
  EXPECT_EQ(ear.Heard[0].HitPoint, (engine::Vector3{1, 2, 3}));
  EXPECT_FALSE(thing.isInteracted());
  EXPECT_FALSE(thing.hasInteractedInfo());
}

TEST_F(InteractedTest, HarvestsWithAToolInHandsOnly) {
  GameEntity& tree = Thing(ObjectType::Tree);
  tree.isResource(true);
  tree.AddDurability(3.0f);
  // Not yet marked as a tool, so having it in hand is not enough for the first press.
  GameEntity& spear = Make();
  Player->AddItemInHands(spear.uid().Value, ObjectType::WoodenSpear);
  Press();
  EXPECT_EQ(Contents(Bag), "- - - -");

  spear.isTool(true);
  Press();
  EXPECT_EQ(Contents(Bag), "Wood:2 Apple:1 - -");
  std::vector<std::pair<ecs::Uid, float>> worn;
  // One stroke takes 1 from the tree and 1 from the spear, in that order.
  for (const ecs::ActionEntity& change : Action.GetGroup(ActionMatcher::ChangeDurability()))
    worn.emplace_back(change.changeDurability().Target, change.changeDurability().Delta);
  EXPECT_THAT(
      worn, testing::ElementsAre(testing::Pair(tree.uid().Value, -1), testing::Pair(spear.uid().Value, -1)));
  // The count covers both presses, so the one without a tool gave no action.
  EXPECT_EQ(CountActions(), 1);
}

// A tree gives 2 wood and an apple. It is felled for the wood.
TEST_F(InteractedTest, AStrokeCountsWhenTheFirstThingThatItGivesHasRoom) {
  // A stack of wood or stone holds 20 here. In the second case the apple would fit but the wood
  // does not, so neither is taken. In the third there is room for one wood of two, which is not
  // enough. In the fourth two stacks of 19 take one each. In the last the wood fills the free slot
  // and the apple is lost, yet the stroke counts.
  const struct {
    std::vector<std::pair<ObjectType, int>> InBag;
    std::string Then;
    // Whether the stroke wears out tree and axe and is counted as an action of the player.
    bool Counts;
    int Refused;  // for each the player is told that his bag is full
  } cases[] = {
      {{{ObjectType::Stone, 20}, {ObjectType::Stone, 20}, {ObjectType::Stone, 20}, {ObjectType::Stone, 20}},
       "Stone:20 Stone:20 Stone:20 Stone:20",
       false,
       1},
      {{{ObjectType::Stone, 20}, {ObjectType::Stone, 20}, {ObjectType::Stone, 20}, {ObjectType::Apple, 1}},
       "Stone:20 Stone:20 Stone:20 Apple:1",
       false,
       1},
      {{{ObjectType::Stone, 20}, {ObjectType::Stone, 20}, {ObjectType::Wood, 19}, {ObjectType::Apple, 1}},
       "Stone:20 Stone:20 Wood:19 Apple:1",
       false,
       1},
      {{{ObjectType::Stone, 20}, {ObjectType::Wood, 19}, {ObjectType::Wood, 19}, {ObjectType::Apple, 1}},
       "Stone:20 Wood:20 Wood:20 Apple:2",
       true,
       0},
      {{{ObjectType::Stone, 20}, {ObjectType::Stone, 20}, {ObjectType::Stone, 20}},
       "Stone:20 Stone:20 Stone:20 Wood:2",
       true,
       1},
  };
  GameEntity& tree = Thing(ObjectType::Tree);
  tree.isResource(true);
  tree.AddDurability(3.0f);
  GameEntity& axe = Make();
  axe.isTool(true);
  Player->AddItemInHands(axe.uid().Value, ObjectType::Axe);
  // All cases share one tree and one axe. Their wear is only requested and the requests are
  // destroyed, so no case finds the tree weaker than the one before.
  for (const auto& one : cases) {
    SCOPED_TRACE(one.Then);
    for (int slot = 0; const auto& [type, count] : one.InBag) Put(Bag, slot++, type, count);
    Press();
    EXPECT_EQ(Contents(Bag), one.Then);
    EXPECT_EQ(Action.GetGroup(ActionMatcher::ChangeDurability()).Count(), one.Counts ? 2 : 0)
        << "it wears out the tree and the axe, or nothing";
    EXPECT_EQ(CountActions(), one.Counts);
    EXPECT_EQ(Signal.GetGroup(SignalMatcher::SignalFailAddItemToContainer()).Count(), one.Refused);
    // Requests, signals and stacks would otherwise add to the counts and the bag of the next case.
    for (ecs::ActionEntity& change : Action.GetGroup(ActionMatcher::ChangeDurability())) change.Destroy();
    for (ecs::SignalEntity& told : Signal.GetEntities()) told.Destroy();
    for (GameEntity& stack : Game.GetEntitiesWithInContainer(Bag)) stack.Destroy();
  }
}

TEST_F(InteractedTest, AStrokeCountsAlsoForWhatIsWorthAsMuchAsTheFirstThing) {
  // A reference to the shared recipe, with a copy kept to put back at the end. The checks in
  // between are EXPECTs, which go on after a failure. An ASSERT would return early and leave the
  // changed recipe to later tests.
  auto& gives = Needed().Harvests.Gives;
  const auto usual = gives;
  GameEntity& rock = Thing(ObjectType::StoneBoulder);
  rock.isResource(true);
  rock.AddDurability(4.0f);
  GameEntity& pickaxe = Make();
  pickaxe.isTool(true);
  Player->AddItemInHands(pickaxe.uid().Value, ObjectType::Pickaxe);
  // No slot is free, so only stone and nails can still be added, on top of their stacks of 10.
  for (int slot = 0; slot < 2; ++slot) Put(Bag, slot, ObjectType::Wood, 20);
  Put(Bag, 2, ObjectType::Stone, 10);
  Put(Bag, 3, ObjectType::Nail, 10);

  // The flint that comes first has no room, but the two stones do, 10 + 2 = 12, and here that is
  // enough for the stroke to count.
  gives = {{ObjectType::Flint, 1}, {ObjectType::Stone, 2}};
  Press();
  EXPECT_EQ(Contents(Bag), "Wood:20 Wood:20 Stone:12 Nail:10");
  EXPECT_EQ(CountActions(), 1);
  // The nails would fit just as well, but they do not make up for the cloth that comes first. The
  // whole stroke is refused and not even the nails are taken.
  gives = {{ObjectType::Cloth, 1}, {ObjectType::Nail, 2}, {ObjectType::Gear, 1}};
  Press();
  EXPECT_EQ(Contents(Bag), "Wood:20 Wood:20 Stone:12 Nail:10") << "a wreck would be gone for its nails";
  EXPECT_EQ(CountActions(), 0);
  gives = usual;
}

TEST_F(InteractedTest, WhatGivesCoinsFirstIsUsedUp) {
  auto& gives = Needed().Harvests.Gives;
  // Sets the new recipe and keeps the old one in one step. It is put back straight after the
  // press, before anything is checked.
  const auto usual = std::exchange(gives, {{ObjectType::Coin, 3}});
  GameEntity& vein = Thing(ObjectType::GoldVein);
  vein.isResource(true);
  vein.AddDurability(1.0f);
  GameEntity& pickaxe = Make();
  pickaxe.isTool(true);
  Player->AddItemInHands(pickaxe.uid().Value, ObjectType::Pickaxe);
  Press();
  gives = usual;
  // Coins go to the player's purse, and the stroke still counts: the two changes of durability are
  // for the vein and the pickaxe.
  EXPECT_EQ(Player->coins().Value, 3);
  EXPECT_EQ(Action.GetGroup(ActionMatcher::ChangeDurability()).Count(), 2);
}

TEST_F(InteractedTest, SwitchesUsablesWhenTheyLetItself) {
  Lever lever;
  GameEntity& handle = Thing(ObjectType::None);
  handle.isUsable(true);
  handle.AddOwner(Make().uid().Value);
  // The entity keeps only the pointer, so the lever has to outlive the presses.
  handle.AddUseHandle(&lever);
  Press();
  EXPECT_FALSE(handle.isUsed());
  // A refused press still reaches PreHandleUseBegin, but must neither begin the use nor set the
  // flag.
  EXPECT_EQ(lever.Touched, 1);
  EXPECT_EQ(lever.Begun, 0);
  lever.IsFree = true;
  Press();
  EXPECT_TRUE(handle.isUsed());
  // The same press switches it off again.
  Press();
  EXPECT_FALSE(handle.isUsed());
}

TEST_F(InteractedTest, StationsAndNotesOpenTheirWindows) {
  struct Letter : game::INoteModel {
    std::int64_t MissionId() const override { return 12; }
    // Throws so that the test fails if opening a note ever asks for its object in the scene.
    engine::scene::Object& Transform() const override { throw engine::Error("nowhere"); }
    const std::vector<quests::INoteCreationTrigger*>& CreationTriggers() const override { return None; }
    std::vector<quests::INoteCreationTrigger*> None;
  } letter;
  GameEntity& bench = Thing(ObjectType::Workbench);
  bench.AddStation(ecs::StationType::Workbench);
  Press();
  const auto& opened = Signal.GetGroup(SignalMatcher::SignalOpenStation()).Single()->signalOpenStation();
  EXPECT_EQ(opened.StationUid, bench.uid().Value);
  EXPECT_EQ(opened.StationType, ecs::StationType::Workbench);
  // Otherwise the presses meant for the note would open the bench again.
  bench.isInteracting(false);

  GameEntity& note = Thing(ObjectType::Note);
  note.AddNote("Oasis");
  note.AddNoteModel(&letter);
  // A note in processing ignores the press and stays in the world. Once the flag is cleared, the
  // next press takes it, creates the mission with the model's number 12 and opens the diary.
  note.isInProcessing(true);
  Press();
  EXPECT_TRUE(note.IsEnabled());
  note.isInProcessing(false);
  Press();
  EXPECT_FALSE(note.IsEnabled());
  const auto missions = Contexts.mission().GetGroup(ecs::MissionMatcher::CreateMission());
  EXPECT_EQ(missions.Single()->createMission().MissionId, 12);
  EXPECT_EQ(Signal.GetGroup(SignalMatcher::OpenDiaryNotes()).Count(), 1);
}

TEST_F(InteractedTest, ALockedCrateIsPaidForFirst) {
  GameEntity& crate = Thing(ObjectType::DropContainer);
  crate.isDropContainer(true);
  crate.isLocked(true);
  crate.AddCoins(30);
  // Asks for the crate by its uid, which is a different request from the one that Press makes.
  const auto open = [&] { Action.CreateEntity().AddInteractedWithDropContainer(crate.uid().Value); };
  // The group is live, so it can be fetched once and asked again after each frame.
  const auto opened = Signal.GetGroup(SignalMatcher::SignalOpenDropContainer());
  open();
  RunFrame();
  EXPECT_TRUE(opened.IsEmpty());
  Press();
  EXPECT_TRUE(opened.IsEmpty()) << "a blow that lands on it does not open the lock";
  // Copied out of the signal, so the offer can be run without holding on to its entity.
  const signals::SignalVideoAdOrCoins offer =
      Signal.GetGroup(SignalMatcher::SignalExecuteActionForAdsOrCoins())
          .Single()
          ->signalExecuteActionForAdsOrCoins()
          .Value;
  EXPECT_EQ(offer.Coins, 30);
  // Plays the part of the window in which the player chose to watch an advertisement. The action
  // must pass on that choice together with the uid of the crate.
  offer.ExecuteAction(ecs::CompleteActionSourceType::Ads);
  const auto& unlock = Action.GetGroup(ActionMatcher::UnlockDropContainer()).Single()->unlockDropContainer();
  EXPECT_EQ(unlock.ContainerUid, crate.uid().Value);
  EXPECT_EQ(unlock.SourceType, ecs::CompleteActionSourceType::Ads);

  // No frame has run since the unlock was requested, so the test takes the lock off itself. The
  // same request that led to the offer now opens the crate.
  crate.isLocked(false);
  open();
  RunFrame();
  EXPECT_EQ(opened.Single()->signalOpenDropContainer().ContainerUid, crate.uid().Value);
}

}  // namespace
}  // namespace game::interaction
