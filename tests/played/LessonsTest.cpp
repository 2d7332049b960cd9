/*
 * Plays tutorial lessons step by step and compares the tip on the screen, the front window and the
 * completion state after each important input. Lessons that are given AtOnce() start by
 * themselves, while the others wait for ActivateTutorialFlow(). The flow that Create returns is
 * kept by the test while the lesson runs, and an empty result means that there is nothing to play.
 * Progress is stored with the game, so tests can drop a flow, write a record by hand or restart
 * and then look at which step the lesson goes on. NextTip() has to come between steps, since it
 * also gives the lesson time to move on.
 */
#include <filesystem>

#include "ecs/model/GameMatcher.h"
#include "ecs/model/action/AddItemToFuelSlot.h"
#include "ecs/model/common/Position.h"
#include "ecs/model/game/Coins.h"
#include "ecs/model/game/Durability.h"
#include "ecs/model/game/ObjectType.h"
#include "ecs/model/game/Place.h"
#include "game/GameExtensions.h"
#include "game/building/IFurnitureFactory.h"
#include "game/items/EcsEquipmentUtils.h"
#include "game/items/IContainerService.h"
#include "game/items/IObjectFactory.h"
#include "game/items/IReceiptService.h"
#include "played/PlayedLessons.h"
#include "tutorial/conditions/ItemConditions.h"
#include "tutorial/conditions/WindowConditions.h"
#include "tutorial/course/Tutorials.h"
#include "ui/crafting/CraftSlotsView.h"
#include "ui/framework/IWindowsController.h"

namespace app {
namespace {

using tutorial::ETutorialType;

// The lessons that no new game starts, each played to its end by a player who knows nothing but the tips.
struct LessonsTest : PlayedLessons {
  LessonsTest() {
    // Starts from an empty folder, because a lesson that is recorded as completed cannot be
    // created again.
    Game.reset();
    std::filesystem::remove_all(Folder);
    Start(false);
  }

  tutorial::Tutorials& Lessons() { return Get<tutorial::Tutorials>(); }
  // The condition looks at an entity that is null from the beginning, so it is met as soon as the
  // lesson asks.
  static std::unique_ptr<tutorial::ICondition> AtOnce() {
    return std::make_unique<tutorial::NullEntityCondition>(nullptr);
  }
  // Ticks and fades take their time.
  std::string NextTip() {
    Wait(2.5f);
    return Tip();
  }
  // The first window in the list is the one in front. "Gameplay" means that no other window lies
  // over the game.
  std::string Window() { return Get<ui::IWindowsController>().Windows().front()->Name(); }
  // Brings him down to the sand before trees, crates or a distant bench are set up. Offsets from
  // At("Player") are taken after this walk.
  void LeaveDeck() { GoTo({0, 0, -4.5f}, 0.5f); }
};

TEST_F(LessonsTest, Land) {
  const ecs::GameEntity& slot = *World().GetGroup(ecs::GameMatcher::FuelSlot()).First();
  Get<ecs::ActionContext>().CreateEntity().AddAddItemToFuelSlot(ObjectType::Plank, 4, slot.uid().Value,
                                                                nullptr);
  PullHandle();
  Wait(5);
  // The lesson is about landing, so without a flight everything below would be meaningless and the
  // test stops here.
  ASSERT_GT(Height(), 5);
  // Turns the view far from the handle. The click that lands the balloon comes without any LookAt,
  // so it works only if the lesson has led the view back.
  MoveMouse({900, 0});

  const auto flow = Lessons().Land.Create(AtOnce());
  EXPECT_EQ(NextTip(), "Interact with handle and land the balloon.");
  EXPECT_TRUE(IsSeen("FingerTutorialView"));
  // Measured against an object on the balloon, since both move through the world while they fly.
  const Vector3 before = At("Player") - At("FurnitureContainer");
  Hold(Key::S, 1);
  MoveMouse({900, 0});
  Tap(Key::Tab);
  EXPECT_EQ(Window(), "Gameplay") << "he can do nothing else";
  EXPECT_LT(Distance(At("Player") - At("FurnitureContainer"), before), 0.1f);
  Wait(2);
  Tap(Key::MouseLeft);
  Wait(10);
  EXPECT_NEAR(Height(), 0, 0.01f);
  EXPECT_TRUE(flow->Info().Completed);
  EXPECT_EQ(Tip(), "");
  LookAt({0, 1, 20});  // as he could not during the lesson
  Tap(Key::Tab);
  EXPECT_EQ(Window(), "Equipment");
  // A completed lesson gives no second flow.
  EXPECT_FALSE(Lessons().Land.Create(AtOnce()));
}

// His view is held on the thing, so W leads him there.
TEST_F(LessonsTest, HeWalksToWhatHeHasToPress) {
  LeaveDeck();
  // The bench is nearly ten units from where LeaveDeck() stops, well out of reach, so the lesson
  // has to lead him there.
  Get<game::building::IFurnitureFactory>().Create(ObjectType::Workbench, {0, 1, -14}, {});
  Wait(0.2f);
  const auto flow = Lessons().CraftItemInStation.Create(ecs::StationType::Workbench, ObjectType::Rope,
                                                        ETutorialType::CraftRopeInWorkbench, AtOnce());
  EXPECT_EQ(NextTip(), "Open Workbench.");
  Tap(Key::E);
  EXPECT_EQ(Window(), "Gameplay") << "too far away";
  Hold(Key::W, 4);
  const Vector3 there = At("Player");
  // He is still more than 2.5 away, so it is the lesson that stops him and not the body of the
  // bench.
  EXPECT_GT(Distance(there, At("Workbench")), 2.5f) << "he stops where he reaches it";
  Hold(Key::S, 1);
  // The comparison is exact on purpose: while he is held, a second of walking may not move him at
  // all.
  EXPECT_EQ(At("Player"), there) << "now he is held";
  Tap(Key::Tab);
  EXPECT_EQ(Window(), "Gameplay") << "and can do nothing else";
  Tap(Key::E);
  EXPECT_EQ(NextTip(), "Craft item Rope.");
}

TEST_F(LessonsTest, Harvest) {
  LeaveDeck();
  ecs::GameEntity& tree = Lay(ObjectType::Tree, At("Player") + Vector3{0, 0, -7});
  // With little durability left the tree falls within the blows allowed below.
  tree.ReplaceDurability(1.0f);
  Give(ObjectType::Axe, 1);
  const auto flow = Lessons().Harvest.Create(ETutorialType::HarvestTree, ObjectType::Tree);
  flow->ActivateTutorialFlow();
  EXPECT_EQ(NextTip(), "Move to Tree.");
  EXPECT_TRUE(IsSeen("TutorialArrow_1"));
  GoTo(tree.position().Value, 3);
  EXPECT_EQ(NextTip(), "Harvest Tree till it will be destroyed.");
  LookAt(tree.position().Value + Vector3{0, 1.2f, 0});
  // The count limits the loop to 30 blows, about 18 seconds of game time. If the tree never falls,
  // the check after the loop fails instead of the test hanging.
  for (int blows = 0; blows < 30 && !flow->Info().Completed; ++blows) {
    Wait(0.6f);
    Tap(Key::E);
  }
  EXPECT_TRUE(flow->Info().Completed);
  EXPECT_EQ(NextTip(), "");
}

TEST_F(LessonsTest, DropContainer) {
  LeaveDeck();
  ecs::GameEntity& crate = Lay(ObjectType::DropContainer, At("Player") + Vector3{0, 0, -8});
  // Locked on purpose: the key press in the lesson has to open it all the same.
  crate.isLocked(true);
  Add(ObjectType::Rope, 2, crate);
  const auto flow = Lessons().DropContainer.Create(ETutorialType::DropContainer);
  flow->ActivateTutorialFlow();
  EXPECT_EQ(NextTip(), "Move to drop container.");
  GoTo(game::GetPosition(crate), 2);
  EXPECT_EQ(NextTip(), "Open drop container.");
  LookAt(game::GetPosition(crate) + Vector3{0, 0.2f, 0});
  Tap(Key::E);
  EXPECT_EQ(NextTip(), "Take all items from the container and close it.");
  EXPECT_EQ(Window(), "DropContainer");
  // He closes the window without taking the rope, and that is enough to complete the lesson.
  Tap(Key::Escape);
  EXPECT_TRUE(flow->Info().Completed);
  EXPECT_EQ(NextTip(), "");
}

TEST_F(LessonsTest, DropContainerGoesOnWhereItWas) {
  LeaveDeck();
  Add(ObjectType::Rope, 2, Lay(ObjectType::DropContainer, At("Player") + Vector3{0, 0, -8}));
  auto& records = Get<tutorial::ITutorialPersistenceManager>();
  // Indices count from 0. With steps 0 (move) and 1 (open) done, the lesson resumes at step 2,
  // whose tip is about taking the items, and needs the window open for it.
  records.SaveTutorialInfo({.Type = "DropContainer", .CompletedStepIndex = 1});
  const auto flow = Lessons().DropContainer.Create(ETutorialType::DropContainer);
  flow->ActivateTutorialFlow();
  EXPECT_EQ(NextTip(), "Take all items from the container and close it.");
  EXPECT_EQ(Window(), "DropContainer") << "opened for him";
  Tap(Key::Escape);
  EXPECT_TRUE(records.LoadTutorialInfoByType("DropContainer")->Completed);

  // The index says that nothing is left to do although Completed is not set. Create then gives no
  // flow, but it marks the record as completed, and the stored step reads 4.
  records.SaveTutorialInfo({.Type = "DropContainer", .CompletedStepIndex = 3});  // of an earlier version
  EXPECT_FALSE(Lessons().DropContainer.Create(ETutorialType::DropContainer));
  EXPECT_TRUE(records.LoadTutorialInfoByType("DropContainer")->Completed);
  EXPECT_EQ(records.LoadTutorialStepByType("DropContainer"), 4);
}

TEST_F(LessonsTest, CraftItem) {
  auto flow = Lessons().CraftItem.Create(ObjectType::WoodenSpear, ETutorialType::CollectWoodenSpear);
  flow->ActivateTutorialFlow();
  // A condition of the test's own, apart from the lesson, that tells whether the spear is the
  // chosen item in the craft window. It is false until the window opens and shows that the player
  // need not pick the spear himself.
  tutorial::ActiveItemInContainerCondition chosen(Get<ui::crafting::FurnitureCraftStartView>(),
                                                  ObjectType::WoodenSpear, Get<engine::streams::Scheduler>());
  chosen.Configure();
  EXPECT_EQ(NextTip(), "Lets craft WoodenSpear.\n <color=#BADBAF>Open craft window.</color>");
  EXPECT_FALSE(chosen.Satisfied().Value());
  Tap(Key::C);
  EXPECT_EQ(NextTip(), "Craft and equip WoodenSpear.");
  EXPECT_TRUE(chosen.Satisfied().Value());
  Tap(Key::Escape);
  EXPECT_EQ(Window(), "FurnitureBuild") << "he can't leave before it is done";

  // The window is back when the lesson goes on after a restart.
  flow->Reset();
  // Once the flow is reset it no longer holds the window, so the same key that failed before now
  // closes it.
  Tap(Key::Escape);
  EXPECT_EQ(Window(), "Gameplay");
  flow = Lessons().CraftItem.Create(ObjectType::WoodenSpear, ETutorialType::CollectWoodenSpear);
  flow->ActivateTutorialFlow();
  EXPECT_EQ(NextTip(), "Craft and equip WoodenSpear.");
  Click("[CraftStartView] - ButtonStart");
  EXPECT_EQ(NextTip(), "WoodenSpear is in your hand now.\n <color=#BADBAF>Close craft window.</color>");
  // Looks in the weapon slot, because the lesson promises the spear in his hand and not just in
  // the bag.
  EXPECT_TRUE(game::items::FindEquippedItem(World(), ecs::EEquipmentType::Weapon));
  Tap(Key::Escape);
  EXPECT_TRUE(flow->Info().Completed);
  EXPECT_EQ(NextTip(), "");
  EXPECT_EQ(Window(), "Gameplay");

  Tap(Key::C);
  // The same button as in the lesson, but now it leads to another window instead of crafting at
  // once.
  Click("[CraftStartView] - ButtonStart");
  EXPECT_EQ(Window(), "FrictionlessCraft") << "only the lesson gives things for nothing";
}

TEST_F(LessonsTest, CraftAndPlace) {
  const ecs::ConstructionPlace place{0, 0, -4};
  // He owns one plank beforehand. Had the lesson given the full amount, one would be left over
  // after crafting, so a count of 0 shows that it added only the difference.
  Give(ObjectType::Plank, 1);
  const auto flow = Lessons().CraftAndPlace.Create(ObjectType::WoodenFloor,
                                                   ETutorialType::CraftAndPlaceWoodenFloor, place, AtOnce());
  EXPECT_EQ(NextTip(), "Open craft window.");
  Tap(Key::Tab);
  EXPECT_EQ(Window(), "Gameplay") << "the bag is not what he is asked for";
  Tap(Key::C);
  EXPECT_EQ(NextTip(), "Craft item WoodenFloor.");
  Click("[CraftStartView] - ButtonStart");
  EXPECT_EQ(NextTip(), "Lets place WoodenFloor.\n <color=#BADBAF>Tap Placement button.</color>");
  EXPECT_EQ(InBag(ObjectType::Plank), 0) << "he was given only what he lacked";
  EXPECT_TRUE(IsSeen("FrameElementHighlight"));
  Click("[InventoryView] Button - Placement");
  EXPECT_EQ(NextTip(), "You can place WoodenFloor now.");
  Tap(Key::E);
  Wait(0.2f);
  EXPECT_TRUE(flow->Info().Completed);
  EXPECT_EQ(InBag(ObjectType::WoodenFloor), 0);
  bool isThere = false;
  // The bag no longer holds the floor, but that alone does not prove that it was built. Place and
  // type must both match on one entity.
  for (const ecs::GameEntity& built : World().GetGroup(ecs::GameMatcher::Place()))
    isThere |= built.place().Value == place && built.objectType().Value == ObjectType::WoodenFloor;
  EXPECT_TRUE(isThere);
  EXPECT_EQ(NextTip(), "");
  EXPECT_EQ(Window(), "Gameplay");
}

TEST_F(LessonsTest, AFullBagIsNoTrap) {
  // One axe for each slot leaves no room for the crafted floor.
  for (int slot = 0; slot < 20; ++slot) Give(ObjectType::Axe, 1);
  const auto flow = Lessons().CraftAndPlace.Create(
      ObjectType::WoodenFloor, ETutorialType::CraftAndPlaceWoodenFloor, {0, 0, -4}, AtOnce());
  NextTip();
  Tap(Key::C);
  NextTip();
  Click("[CraftStartView] - ButtonStart");
  EXPECT_NE(Window(), "FurnitureBuild") << "he is offered more room";
  Tap(Key::Escape);
  EXPECT_EQ(Window(), "FurnitureBuild");
  // The craft window may be left here, unlike in the CraftItem lesson, or a player with a full bag
  // could never make room.
  Tap(Key::Escape);
  Tap(Key::Tab);
  EXPECT_EQ(Window(), "Equipment") << "he can throw something away";
  Tap(Key::Escape);

  // He gets the floor from elsewhere. The button that comes next is in the bag, which is closed.
  Get<game::items::IContainerService>().RemoveItem(ObjectType::Axe, 1, World().inventoryEntity()->uid().Value,
                                                   ecs::ItemFromContainerSource::Drop);
  Wait(0.1f);
  // The floor comes without any crafting. The lesson must notice that its goal is reached and pass
  // on to the placing step.
  Give(ObjectType::WoodenFloor, 1);
  EXPECT_EQ(NextTip(), "Lets place WoodenFloor.\n <color=#BADBAF>Tap Placement button.</color>");
  EXPECT_EQ(Window(), "Gameplay");
  Tap(Key::Tab);
  EXPECT_EQ(Window(), "Equipment");
  // The lesson gets time to put its frame around the floor. From then on Escape no longer closes
  // the bag.
  Wait(0.6f);
  Tap(Key::Escape);
  EXPECT_EQ(Window(), "Equipment") << "now the floor in his bag is framed, and the only thing to click";
  Click("FrameElementHighlight");
  Click("[InventoryView] Button - Placement");
  EXPECT_EQ(NextTip(), "You can place WoodenFloor now.");
}

TEST_F(LessonsTest, CraftItemInStation) {
  // Close enough to the player's starting place that he needs no walk to open it.
  Get<game::building::IFurnitureFactory>().Create(ObjectType::Workbench, {2, 1, -2}, {});
  Wait(0.2f);
  // With no coins of his own, a balance of 0 after the speed-up proves that the gift equalled the
  // price.
  Player().ReplaceCoins(0);
  // Asks for the ordinary crafting time. It is read before and during the lesson, so a longer time
  // that leaked from the lesson into the shared receipt would show.
  const auto seconds = [this] {
    return Get<game::items::IReceiptService>().GetProcessTimeS(ObjectType::Rope, ecs::StationType::Workbench);
  };
  const int usual = seconds();
  const auto create = [this] {
    return Lessons().CraftItemInStation.Create(ecs::StationType::Workbench, ObjectType::Rope,
                                               ETutorialType::CraftRopeInWorkbench, AtOnce());
  };
  const auto flow = create();
  EXPECT_EQ(NextTip(), "Open Workbench.");
  Tap(Key::E);
  EXPECT_EQ(NextTip(), "Craft item Rope.");
  Click("[CraftStartView] - ButtonStart");
  EXPECT_EQ(NextTip(), "Lets speed up crafting.\n <color=#BADBAF>Tap on speed up button.</color>");
  EXPECT_EQ(seconds(), usual) << "only the craft of the lesson takes longer";
  // The first slot holds the rope. The same slot later offers the button for taking it.
  const auto& slot = *Get<ui::crafting::CraftSlotsView>().CollectionCraftSlotItems.GetItems()[0];
  Click(slot.ButtonSpeedUp->Owner());
  EXPECT_EQ(NextTip(), "Spend coins to speed up crafting.");
  Click("[ActionForCoins] Button - Take for coins");
  EXPECT_EQ(NextTip(), "You can take Rope now.");
  EXPECT_EQ(Player().coins().Value, 0) << "he was given just as many as it costs";
  Click(slot.ButtonTake->Owner());
  EXPECT_EQ(NextTip(), "You can see Rope here.\n <color=#BADBAF>Close craft window.</color>");
  EXPECT_EQ(InBag(ObjectType::Rope), 1);
  Tap(Key::Escape);
  EXPECT_TRUE(flow->Info().Completed);
  EXPECT_EQ(NextTip(), "");
  // The first lesson is recorded as completed, so it is refused. The apple is asked for under a
  // lesson type that was not played here, so its refusal does not come from that record.
  EXPECT_FALSE(create());
  EXPECT_FALSE(Lessons().CraftItemInStation.Create(ecs::StationType::Workbench, ObjectType::Apple,
                                                   ETutorialType::CraftAxe, AtOnce()));
}

TEST_F(LessonsTest, ACraftIsFinishedForThePlayerAfterAPowerCut) {
  Get<game::building::IFurnitureFactory>().Create(ObjectType::Workbench, {2, 1, -2}, {});
  Wait(0.2f);
  const auto create = [this] {
    return Lessons().CraftItemInStation.Create(ecs::StationType::Workbench, ObjectType::Rope,
                                               ETutorialType::CraftRopeInWorkbench, AtOnce());
  };
  auto flow = create();
  NextTip();
  Tap(Key::E);
  NextTip();
  Click("[CraftStartView] - ButtonStart");
  NextTip();
  Click(Get<ui::crafting::CraftSlotsView>().CollectionCraftSlotItems.GetItems()[0]->ButtonSpeedUp->Owner());
  EXPECT_EQ(NextTip(), "Spend coins to speed up crafting.");
  // The flow belongs to the running game and has to go before that game is replaced.
  flow.reset();
  Start(false);
  flow = create();
  // The restart came before any coins were spent, yet the lesson goes on at the taking step, past
  // the one where it was cut off.
  EXPECT_EQ(NextTip(), "You can take Rope now.");
}

}  // namespace
}  // namespace app
