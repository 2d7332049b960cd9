/*
 * Plays the daily quests: the panel that shows them one at a time, the coins they bring, and the
 * lesson that introduces them. Find puts items into the inventory as loot, which moves the quests
 * on, and the tests read the result from Panel or from the quest service. Many checks wait a
 * little first, because the panel changes over some frames and not at once.
 */
#include "ecs/model/GameContext.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/game/Coins.h"
#include "game/items/ActionExtensions.h"
#include "played/PlayedLessons.h"
#include "quests/daily/IDailyQuestService.h"
#include "tutorial/conditions/ItemConditions.h"
#include "tutorial/course/DailyQuestDisplayedTutorialFactory.h"
#include "tutorial/steps/DailyQuestSteps.h"
#include "ui/quests/DailyQuestView.h"

namespace app {
namespace {

struct DailyQuestsTest : PlayedLessons {
  // The order matters: the game that already runs is ended before its folder is deleted, so that
  // it can't write there any more. FirstScene is set before Start, which then begins with no saved
  // quests.
  DailyQuestsTest() {
    Game.reset();
    std::filesystem::remove_all(Folder);
    FirstScene = "DailyQuests";
    Start(false);
    Wait(1);
  }
  ui::quests::DailyQuestView& Panel() { return Get<ui::quests::DailyQuestView>(); }
  // Addresses the inventory by its uid and names Loot as the source. The wait gives the game time
  // to handle the request before a test reads the panel.
  void Find(ObjectType type, int count) {
    game::items::CreateAddItemInContainer(Get<ecs::ActionContext>(),
                                          {.ObjectType = type,
                                           .Count = count,
                                           .ContainerUid = World().inventoryEntity()->uid().Value,
                                           .Source = ecs::ItemToContainerSource::Loot});
    Wait(0.1f);
  }
};

TEST_F(DailyQuestsTest, ThePanelShowsOneAfterTheOther) {
  EXPECT_EQ(Panel().Desription->Text(), "Gather 10 apples.");
  // The seconds are left out, as the clock goes on while the test runs.
  EXPECT_TRUE(Panel().RefreshTimer->Text().starts_with("Refresh quests in 23:59:"));
  Find(ObjectType::Apple, 4);
  EXPECT_EQ(Panel().TextProgress->Text(), "4/10");

  const int coins = Player().coins().Value;
  Tap(Key::V);
  Wait(18);  // a short break
  EXPECT_EQ(Panel().Desription->Text(), "Land at 3 different oases.");
  EXPECT_FALSE(IsSeen("[DailyQuest] Button - Complete"));
  // Only 4 of the 10 apples were found, yet after the break the quest has paid its 10 coins and
  // given way to the next.
  EXPECT_EQ(Player().coins().Value, coins + 10);

  Tap(Key::Tab);
  EXPECT_FALSE(IsSeen("DailyQuestView")) << "it belongs to the game's own screen";
}

TEST_F(DailyQuestsTest, ALessonShowsTheFirstOne) {
  auto& lesson = Get<tutorial::DailyQuestDisplayedTutorialFactory>();
  // The flow is kept so that the test can ask it later whether the lesson is completed.
  const auto flow = lesson.Create(std::make_unique<tutorial::NullEntityCondition>(nullptr));
  const Vector3 start = At("Player");
  Hold(Key::W, 1);
  // Compared exactly, not within a tolerance: the key must not move him at all.
  EXPECT_EQ(At("Player"), start) << "he can't walk";
  Wait(2);
  EXPECT_EQ(Tip(), "You have new daily quest!");
  EXPECT_EQ(Panel().Title->Text(), "Obtain items during tutorial");
  EXPECT_TRUE(IsSeen("FingerTutorialView"));
  Tap(Key::T);
  EXPECT_TRUE(flow->Info().Completed);
  Wait(1);
  Hold(Key::W, 1);
  EXPECT_NE(At("Player"), start);
  EXPECT_TRUE(Panel().Collapsed);

  Find(ObjectType::Stone, 8);
  Wait(2);
  EXPECT_FALSE(Panel().Collapsed);
  // No quest is left, since the lesson's quest was the only one, and -1 says so.
  EXPECT_EQ(Panel().QuestIndex, -1);
  EXPECT_EQ(Panel().Title->Text(), "<color=#FFBE00>All daily quests are claimed</color>");
  EXPECT_EQ(lesson.Create(nullptr), nullptr) << "only once";
}

TEST_F(DailyQuestsTest, TheNextQuestIsShownThoughItsButtonWasPressedMeanwhile) {
  Find(ObjectType::Apple, 10);
  Wait(0.3f);
  // Comes only 0.3 seconds after the last apple, before the panel has gone on to the next quest.
  // The press must not leave the panel collapsed when that quest appears.
  Tap(Key::T);
  Wait(2);
  EXPECT_FALSE(Panel().Collapsed);
  EXPECT_EQ(Panel().Desription->Text(), "Land at 3 different oases.");
}

TEST_F(DailyQuestsTest, TheQuestOfTheLessonCanStandAlone) {
  auto& steps = Get<tutorial::DailyQuestSteps>();
  steps.InitTutorialDailyQuests();
  const auto& quests = Get<quests::IDailyQuestService>();
  ASSERT_EQ(quests.GetCurrentQuests().size(), 1u);
  Find(ObjectType::Stone, 8);
  // Eight stones fulfil the only quest, so there is no current one and the service answers with
  // null.
  EXPECT_EQ(quests.GetCurrentQuest(), nullptr);
  steps.ResetDailyQuestsToRegular();
  // The reference above is const, so Configure is called through Get on the same service. The
  // const reference then sees the five regular quests.
  Get<quests::IDailyQuestService>().Configure();
  EXPECT_EQ(quests.GetCurrentQuests().size(), 5u);
}

}  // namespace
}  // namespace app
