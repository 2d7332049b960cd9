/*
 * Plays the diary: tasks that advance with what the player does, rewards for its levels, and a
 * further day bought with coins. Find and Has change and read the bag, and Page puts a whole day
 * into one line, so that a comparison shows every task at once. Key J opens and closes the diary,
 * so the tests keep its presses in pairs or close it with Escape. Restarts and power cuts check
 * that a reward and its mark as taken are stored together.
 */
#include <gmock/gmock.h>

#include "core/signals/ShowAlert.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/GameMatcher.h"
#include "ecs/model/ItemSources.h"
#include "ecs/model/SignalContext.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/game/Coins.h"
#include "ecs/model/signal/SignalOpenDropContainer.h"
#include "game/items/ActionExtensions.h"
#include "played/PlayedWindows.h"
#include "quests/IDiaryService.h"
#include "ui/diary/DiaryCollectRewardView.h"
#include "ui/diary/DiaryLevelAndRewardsView.h"
#include "ui/diary/DiaryOpenView.h"
#include "ui/diary/DiaryTasksView.h"
#include "ui/messages/AlertView.h"

namespace app {
namespace {

using namespace ui::diary;

struct DiaryTest : PlayedWindows {
  DiaryTest() { Start(false); }

  // Harvest as the source makes the items count as gathered, so they move the tasks on as well as
  // filling the bag.
  void Find(ObjectType type, int count) {
    game::items::CreateAddItemInContainer(
        Get<ecs::ActionContext>(), {.ObjectType = type,
                                    .Count = count,
                                    .ContainerUid = Get<ecs::GameContext>().inventoryEntity()->uid().Value,
                                    .Source = ecs::ItemToContainerSource::Harvest});
    Wait(0.1f);
  }
  // Opens the bag, reads its first three places and closes it again. An empty place reads "-".
  std::string Has() {
    Tap(Key::Tab);
    const std::string bag = Bag(3);
    Tap(Key::Tab);
    return bag;
  }
  // "DAY 1: 2/4 0/1 0/4 1/1+"
  std::string Page() {
    const auto& view = Get<DiaryTasksView>();
    std::string page = view.RecordDay->Text() + ":";
    for (const QuestElement* row : view.Quests.GetItems()) {
      std::string progress = row->TextProgress->Text();
      // Takes the markup out of the label. If a tag is not found, erase gets npos and throws, so a
      // label of another form fails the test at once.
      for (const std::string tag : {"<b><color=#FFE8B2>", "</color></b>"})
        progress.erase(progress.find(tag), tag.size());
      page += " " + progress + (row->ToggleCompleted->IsOn.Value() ? "+" : "");
    }
    return page;
  }
};

TEST_F(DiaryTest, TheTasksOfADayAreDoneAndStored) {
  EXPECT_EQ(Get<DiaryOpenView>().TextNotificationLabel->Text(), "2");
  Tap(Key::J);  // where rewards wait
  EXPECT_TRUE(Get<ecs::GameContext>().isGamePaused());
  Click("[DiaryLevelAndRewardsView] ButtonCollect");
  // The panel with the reward has to be there before its own button can be pressed; the later wait
  // lets it go away again.
  Wait(0.6f);
  Click("[DiaryCollectRewardsView] ButtonCollect");
  Wait(1.2f);
  EXPECT_FALSE(Get<DiaryCollectRewardView>().IsShow());
  Tap(Key::J);
  EXPECT_FALSE(Get<ecs::GameContext>().isGamePaused());
  // No save is asked for, so what was collected must have been stored by the collecting itself.
  Start(false);
  EXPECT_EQ(Has(), "Apple:5 BottleOfWater:4 -");

  Find(ObjectType::Wood, 3);
  Tap(Key::J);
  EXPECT_EQ(Page(), "DAY 1: 3/4 0/1 0/4 0/2 3/80 1/6") << "he has landed at one oasis";
  Find(ObjectType::Wood, 2);
  Find(ObjectType::Apple, 2);
  // Five logs in all: the task for four stops at 4/4, while the one for 80 goes on to 5/80.
  EXPECT_EQ(Page(), "DAY 1: 4/4+ 0/1 0/4 2/2+ 5/80 1/6");
  Tap(Key::J);

  Tap(Key::C);
  Click("[CraftStartView] - ButtonStart");
  Click("[CraftStartView] - ButtonStart");
  Tap(Key::Escape);
  const ecs::GameEntity& crate = *Get<ecs::GameContext>().GetGroup(ecs::GameMatcher::DropContainer()).First();
  // The signal opens the crate without a walk to it.
  Get<ecs::SignalContext>().CreateEntity().AddSignalOpenDropContainer(crate.uid().Value);
  Wait(0.1f);
  Tap(Key::Escape);
  EXPECT_EQ(Get<DiaryOpenView>().TextNotificationLabel->Text(), "2");  // he has reached the second level
  Tap(Key::J);
  EXPECT_EQ(Get<DiaryLevelAndRewardsView>().Points->Text(), "40/80");
  Click("Tasks");
  // Two crafts of two planks each fill the task for four, and the opened crate the task for one.
  EXPECT_EQ(Page(), "DAY 1: 4/4+ 1/1+ 4/4+ 2/2+ 5/80 1/6");

  Player().ReplaceCoins(25);
  Click("Add tasks");
  Click("[ActionForCoins] Button - Take for coins");
  // The new day costs 20 of the 25 coins.
  EXPECT_EQ(Player().coins().Value, 5);
  EXPECT_EQ(Page(), "DAY 2: 0/6 0/2 0/2 0/2 0/30 0/10");
  EXPECT_FALSE(Get<DiaryTasksView>().ButtonAddTasks->Interactable);
  // Days, hours and minutes: almost two whole days. The seconds are left open, as the clock is
  // running.
  EXPECT_THAT(Get<DiaryTasksView>().TextRefreshNextRecordTime->Text(), testing::StartsWith("01:23:59:"))
      << "the day after tomorrow";
  Tap(Key::Left);
  EXPECT_EQ(Page(), "DAY 1: 4/4+ 1/1+ 4/4+ 2/2+ 5/80 1/6");

  Start(false);
  EXPECT_EQ(Player().coins().Value, 5);
  EXPECT_EQ(Get<DiaryOpenView>().TextNotificationLabel->Text(), "2");
  Tap(Key::J);
  Click("Tasks");
  EXPECT_EQ(Page(), "DAY 1: 4/4+ 1/1+ 4/4+ 2/2+ 5/80 1/6");
  Tap(Key::Right);
  EXPECT_THAT(Page(), testing::StartsWith("DAY 2: 0/6 0/2 0/2"));
  Tap(Key::Escape);
  EXPECT_TRUE(Game->Project().Get<engine::input::Input>().IsCursorLocked());
}

TEST_F(DiaryTest, ARewardIsEitherInTheBagOrStillToBeTaken) {
  Wait(1);
  auto& diary = Get<quests::IDiaryService>();
  // Takes the reward from the service itself, so no panel delays it. value() throws if none is
  // ready.
  diary.CollectReward(diary.GetFirstReadyToCollectLevelRewardModel().value(), {});
  CutPowerInEachFrame([this] {
    // Only two outcomes are allowed: the reward still on offer and the bag as it was, or the
    // reward gone and its 3 apples and 2 bottles added. Anything else would lose it or give it
    // twice.
    const bool isThere = Get<quests::IDiaryService>().GetAvailableRewardsToCollect() > 0;
    EXPECT_EQ(Has(), isThere ? "Apple:2 BottleOfWater:2 -" : "Apple:5 BottleOfWater:4 -");
  });
}

// The game is saved with each reward, and tells then that the disk is full.
TEST_F(DiaryTest, AfterAnAlertNoPanelOffersTheSameRewardAgain) {
  Tap(Key::J);
  Click("[DiaryLevelAndRewardsView] ButtonCollect");
  Wait(0.6f);
  Click("[DiaryCollectRewardsView] ButtonCollect");
  // Sent straight after the press, with no wait, so the alert arrives while the panel with the
  // reward is still there.
  core::ShowAlert(Get<engine::compose::SignalBus>(), "The disk is full.");
  Tap(Key::Escape);
  EXPECT_FALSE(Get<DiaryCollectRewardView>().IsShow());
  Tap(Key::J);
  // The reward has come exactly once; a second time would make it 8 apples and 6 bottles.
  EXPECT_EQ(Has(), "Apple:5 BottleOfWater:4 -");
}

TEST_F(DiaryTest, AFullBagTakesNothing) {
  for (int i = 0; i < 8; ++i) Give(ObjectType::Pickaxe, 1);
  Give(ObjectType::BottleOfWater, 2);  // there would be room for the apples, but not for more water
  const std::string before = Has();
  Tap(Key::J);
  Click("[DiaryLevelAndRewardsView] ButtonCollect");
  Wait(0.6f);
  Click("[DiaryCollectRewardsView] ButtonCollect");
  Wait(0.2f);
  // The reward is refused as a whole: an alert comes up, and its panel closes.
  EXPECT_TRUE(Get<ui::messages::AlertView>().IsShow());
  EXPECT_FALSE(Get<DiaryCollectRewardView>().IsShow());
  Tap(Key::Escape);
  EXPECT_TRUE(IsSeen("[DiaryLevelAndRewardsView] ButtonCollect"));
  Tap(Key::J);
  // The apples would have fitted, so an equal bag shows that no part of the reward was put in.
  EXPECT_EQ(Has(), before);
  // The number is the same as in a new game, so the refused reward can still be taken.
  EXPECT_EQ(Get<DiaryOpenView>().TextNotificationLabel->Text(), "2");
}

}  // namespace
}  // namespace app
