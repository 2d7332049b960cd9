/*
 * Runs single tutorial steps in a real game, outside of a lesson. A step comes from one of three
 * services for the screen, the world and items, and takes effect when it is executed. Where the
 * effect lasts, the test looks at the player, the windows or the scene, resets the step and checks
 * that the effect has gone. Steps that do their work once go through Do, which doesn't reset them.
 */
#include <filesystem>

#include "ecs/model/common/Position.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/game/Coins.h"
#include "ecs/model/game/Fuel.h"
#include "ecs/model/game/MaxFuel.h"
#include "ecs/model/game/UseHandle.h"
#include "engine/base/Errors.h"
#include "game/GameExtensions.h"
#include "game/items/IContainerService.h"
#include "game/items/IUseHandler.h"
#include "played/PlayedLessons.h"
#include "tutorial/steps/Highlights.h"
#include "tutorial/steps/ItemSteps.h"
#include "tutorial/steps/ScreenSteps.h"
#include "tutorial/steps/WorldSteps.h"
#include "ui/crafting/CraftContainerView.h"
#include "ui/framework/IWindowsController.h"
#include "ui/hud/interact/InteractView.h"

namespace app {
namespace {

// Step executors that no lesson uses, in the running game.
struct StepsTest : PlayedLessons {
  StepsTest() {
    // The game ends before its folder is removed, so that it can't write there any more. The next
    // one then begins without a save.
    Game.reset();
    std::filesystem::remove_all(Folder);
    Start(false);
  }
  // The first window in the list is the one on top: Equipment while the bag is open, otherwise
  // Gameplay.
  std::string Window() { return Get<ui::IWindowsController>().Windows().front()->Name(); }
  int InBag(ObjectType type) {
    const ecs::Uid bag = World().inventoryEntity()->uid().Value;
    return Get<game::items::IContainerService>().GetCurrentItemCountInContainerByType(type, bag);
  }
  // Owns the step and drops it on return without a reset, so it fits only steps whose result must
  // stay.
  void Do(std::unique_ptr<tutorial::IStepExecutor> step) {
    step->Execute();
    Wait(0.2f);
  }
  // How far the key takes the player.
  float Walk(Key key) {
    // The distance has no direction: a blocked key gives nearly 0, a free one more than half a
    // unit.
    const Vector3 before = At("Player");
    Hold(key, 0.5f);
    return Distance(At("Player"), before);
  }

  tutorial::ScreenSteps& Screen() { return Get<tutorial::ScreenSteps>(); }
  tutorial::WorldSteps& Steps() { return Get<tutorial::WorldSteps>(); }
  tutorial::ItemSteps& Items() { return Get<tutorial::ItemSteps>(); }
};

TEST_F(StepsTest, TheWayIsRestrictedUntilTheStepEnds) {
  GoTo({0, 0, -4.5f}, 0.5f);
  const auto forward = Screen().RestrictMovement(tutorial::MovementDirection::Forward);
  forward->Execute();
  EXPECT_LT(Walk(Key::S), 0.1f);
  EXPECT_GT(Walk(Key::W), 0.5f);
  // Ended before the next restriction begins, so that the two don't mix. S was blocked by both,
  // hence the last walk uses it to show that neither is left.
  forward->Reset();
  const auto nowhere = Screen().RestrictMovement(tutorial::MovementDirection::All);
  nowhere->Execute();
  EXPECT_LT(Walk(Key::W), 0.1f);
  nowhere->Reset();
  EXPECT_GT(Walk(Key::S), 0.5f);
}

TEST_F(StepsTest, TheHandleWorksFromTheSandUntilTheStepEnds) {
  GoTo({0, 0, -4.5f}, 0.5f);
  ecs::GameEntity &handle = *game::GetBalloonHandle(World()), &balloon = *World().balloonEntity();
  // With fuel in the balloon, a refusal can't come from an empty tank, only from where the player
  // stands.
  balloon.ReplaceFuel(8);
  const auto canTakeOff = [&] { return handle.useHandle().Value->CanBeUsed(handle, balloon); };
  const auto anywhere = Steps().LetHandleBeUsedFromAnywhere();
  anywhere->Execute();
  EXPECT_TRUE(canTakeOff());
  anywhere->Reset();
  EXPECT_FALSE(canTakeOff()) << "it would leave without him";
}

TEST_F(StepsTest, AnArrowShowsAPlaceWheneverThePlayerIsAwayFromIt) {
  const Vector3 there{0, 0, -12};
  // The 2 is the distance at which the arrow gives way. At -6 he is six units from the place and
  // sees it; GoTo with 1 brings him near enough to hide it. Going back must bring it up again, as
  // the step is still running.
  const auto arrow = Steps().ShowPointer([there] { return std::optional(there); }, 2);
  arrow->Execute();
  GoTo({0, 0, -6}, 0.5f);
  EXPECT_TRUE(IsSeen("TutorialArrow_1"));
  GoTo(there, 1);
  EXPECT_FALSE(IsSeen("TutorialArrow_1"));
  GoTo({0, 0, -6}, 0.5f);
  EXPECT_TRUE(IsSeen("TutorialArrow_1"));
  arrow->Reset();
  Wait(0.1f);
  EXPECT_FALSE(IsSeen("TutorialArrow_1"));
}

TEST_F(StepsTest, NothingCanBeTouchedUntilTheStepEnds) {
  const auto& panel = Get<ui::hud::InteractView>();
  // Both steps are built before the loop starts, but each takes effect only in its own round.
  // Allowing the one panel has to block the bag just as blocking everything does.
  for (const auto& step : {Screen().BlockAllUi(), Screen().AllowView(panel)}) {
    step->Execute();
    Tap(Key::Tab);
    EXPECT_EQ(Window(), "Gameplay");
    step->Reset();
    Tap(Key::Tab);
    EXPECT_EQ(Window(), "Equipment");
    // Closes the bag again, so that the next round starts from Gameplay.
    Tap(Key::Tab);
  }
}

TEST_F(StepsTest, ThePlayerIsGivenWhatHeLacks) {
  Player().ReplaceCoins(2);
  // The first round adds the three coins missing from 5, the second finds 5 and must add none.
  for (int times = 0; times < 2; ++times) {
    Do(Items().AddRequiredCoins(5));
    EXPECT_EQ(Player().coins().Value, 5);
  }
  ecs::GameEntity& balloon = *World().balloonEntity();
  // Exactly the share that the step asks for, so nothing is lacking and no fuel is given. With an
  // empty tank the same call has to fill the gap.
  balloon.ReplaceFuel(balloon.maxFuel().Value * 0.2f);
  Do(Items().AddRequiredItemsToAddFuel(0.2f));
  EXPECT_EQ(InBag(ObjectType::Gasoline), 0);
  balloon.ReplaceFuel(0);
  Do(Items().AddRequiredItemsToAddFuel(0.2f));
  EXPECT_EQ(InBag(ObjectType::Gasoline), 4) << "the richest fuel";
  EXPECT_THROW(Items().SelectInventoryItem(ObjectType::Bed)->Execute(), engine::ArgumentError);
  EXPECT_THROW(Items().ActivatePlacementMode(ObjectType::Bed)->Execute(), engine::ArgumentError);

  Do(Items().OpenFuelBurner(balloon.uid().Value));
  EXPECT_EQ(Window(), "FuelBurner");
}

TEST_F(StepsTest, AThingIsMovedAndPutOnAnotherLayer) {
  const ecs::Uid player = Player().uid().Value;
  const ecs::Uid balloon = World().balloonEntity()->uid().Value;
  const Vector3 beside = World().balloonEntity()->position().Value + Vector3{0, 0.2f, -9};
  // The position is relative to the entity passed last, so the player should end up at the
  // balloon's place plus the offset.
  Do(Steps().SetEntityPosition(player, {0, 0.2f, -9}, balloon));
  EXPECT_LT(Distance(At("Player"), beside), 0.5f);

  const engine::scene::Object& body = *Game->World().Find("Player");
  const int before = body.Layer();
  const auto layer = Steps().EntitySetLayer(player, "Ignore Raycast");
  layer->Execute();
  EXPECT_EQ(body.Layer(), Game->World().Layers().Find("Ignore Raycast"));
  layer->Reset();
  EXPECT_EQ(body.Layer(), before);
  // A layer name that the world doesn't know is reported as an error, not ignored.
  EXPECT_THROW(Steps().EntitySetLayer(player, "Nowhere")->Execute(), engine::ArgumentError);
}

TEST_F(StepsTest, AnItemOfAListIsFramedOnceItIsThere) {
  auto& recipes = Get<ui::crafting::FurnitureCraftContainerView>();
  const auto frame = Screen().HighlightRegularItemInContainer(recipes, ObjectType::Bonfire);
  frame->Execute();
  // The step runs while the list is still closed, so there is nothing to frame. It has to keep
  // looking, as C opens the list only later.
  Wait(0.7f);
  EXPECT_FALSE(IsSeen("FrameElementHighlight"));
  Tap(Key::C);
  Wait(0.5f);
  EXPECT_TRUE(IsSeen("FrameElementHighlight"));
  frame->Reset();
  Wait(0.1f);
  EXPECT_FALSE(IsSeen("FrameElementHighlight"));
}

TEST_F(StepsTest, ASymbolIsGreenUntilItIsReset) {
  engine::scene::Object& symbol = *Game->World().Find("Image - Craft");
  const auto& image = *symbol.Get<engine::canvas::ImageView>();
  const engine::Color before = image.Color;
  // Added straight to the symbol, without a step around it. The colour from before is kept here,
  // since Reset must bring back that one and not some default.
  auto& highlight = symbol.Add<tutorial::ImageColorHighlight>();
  highlight.Highlight();
  EXPECT_EQ(image.Color, (engine::Color{0, 1, 0, 1}));
  highlight.Reset();
  EXPECT_EQ(image.Color, before);
}

}  // namespace
}  // namespace app
