/*
 * Follows the diary through days, restarts, tasks and level rewards. Each test opens the service
 * on a date, then turns the calendar, fires signals or edits the kept file, and opens it again to
 * see what was saved. Requests that the service leaves in the action context, for a payment or for
 * room in the bag, are answered by the tests themselves, as the rest of the game would do.
 */
#include "ecs/model/ActionContext.h"
#include "ecs/model/ActionMatcher.h"
#include "ecs/model/action/CollectDiaryLevelReward.h"
#include "ecs/model/action/UnlockNextDayTasksForCoinsInDiary.h"
#include "engine/base/Durations.h"
#include "game/world/GameSignals.h"
#include "quests/diary/Diary.h"

namespace quests {
namespace {

using signals::EUnlockRecordType;
using testing::ElementsAre;
using testing::IsEmpty;

struct DiaryServiceTest : Diary {
  // The days whose tasks are there, one for each task, and the time until the next ones.
  std::string Pages() {
    // "5 5 0 0 23:59:59" means five tasks for day 1, five for day 2, none for days 3 and 4, and
    // the next ones in a second less than a day. A "-" at the end means that no more are to come.
    std::string pages;
    for (int day = 1; day <= 4; ++day)
      pages += std::to_string(Service->GetQuestsByRecordDay(day).size()) + " ";
    const auto left = Service->CalcTimeTillRefreshNextRecord();
    return pages + (left ? engine::TimeSpanToString(*left) : "-");
  }
  // Answers the request that UnlockNextDayTasksForCoins has left in the action context. That call
  // has to come first, since the request is used at once.
  void Pay() {
    const ecs::ActionEntity* request =
        Contexts.action().GetGroup(ecs::ActionMatcher::UnlockNextDayTasksForCoinsInDiary()).First();
    EXPECT_EQ(request->unlockNextDayTasksForCoinsInDiary().CoinsPrice, 20);
    request->unlockNextDayTasksForCoinsInDiary().CompleteAction();
  }
};

TEST_F(DiaryServiceTest, DaysBeginAtTheTimeOfTheFirstStart) {
  EXPECT_EQ(Open("03/07/2026 12:00:00").GetCurrentDay(), 1);
  EXPECT_EQ(Pages(), "5 0 0 0 01:00:00:00");
  EXPECT_EQ(Dao.Kept->DiaryType, ecs::EDiaryType::FullExtended);

  // The cases run in this order on one file, so tasks once unlocked stay when the date is set
  // back. At 11:00 on the seventh it is an hour before the first start, hence day 0, and day 3
  // begins on the ninth at noon, 2 days and 1 hour later. Two days earlier still, 49 hours before
  // the start, the day is -2.
  const struct {
    const char* Date;
    int Day;
    const char* Pages;
  } cases[] = {
      {"03/08/2026 11:59:59", 1, "5 0 0 0 01"},           {"03/08/2026 12:00:00", 2, "5 5 0 0 01:00:00:00"},
      {"03/07/2026 11:00:00", 0, "5 5 0 0 02:01:00:00"},  // set back
      {"03/05/2026 11:00:00", -2, "5 5 0 0 04:01:00:00"}, {"03/08/2026 13:00:00", 2, "5 5 0 0 23:00:00"},
      {"03/17/2026 17:00:00", 11, "5 5 4 0 -"},
  };
  for (const auto& next : cases) {
    SCOPED_TRACE(next.Date);
    EXPECT_EQ(Open(next.Date).GetCurrentDay(), next.Day);
    EXPECT_EQ(Pages(), next.Pages);
    // A notification is pending exactly when Pages ends in a time, and there is one even after
    // several starts.
    EXPECT_EQ(Notifications.Pending().size(),
              next.Pages[std::string(next.Pages).size() - 1] == '-' ? 0u : 1u);
  }
  // Days without tasks of their own, past either end, still get a record.
  EXPECT_EQ(Service->GetRecordByDay(11).Title, "Smoke");
  EXPECT_EQ(Service->GetRecordByDay(-2).Title, "First Light");

  // Without a stored first start the day is 1, although the calendar stands at the seventeenth.
  Days.FirstStart.reset();
  EXPECT_EQ(Service->GetCurrentDay(), 1);
}

TEST_F(DiaryServiceTest, TasksComeWhileTheGameRuns) {
  std::vector<std::string> unlocked;
  // Listening begins before Open, so the check at 11:59:59 also shows that the start itself
  // announces no record.
  const auto heard = Signals.On<signals::SignalDiaryNextDayRecordUnlocked>([&](const auto& record) {
    unlocked.push_back(std::to_string(record.RecordDay) +
                       std::string(engine::NameOf(record.UnlockRecordType)));
  });
  Open("03/08/2026 11:59:30");
  Turn("03/08/2026 11:59:59");
  EXPECT_THAT(unlocked, IsEmpty());
  Turn("03/08/2026 12:00:01");
  EXPECT_EQ(Pages(), "5 5 0 0 23:59:59");
  // The notice for the day that has just begun is replaced by one for the next noon.
  ASSERT_EQ(Notifications.Pending().size(), 1u);
  EXPECT_EQ(Notifications.Pending()[0].Delivery, Calendar::Date("03/09/2026 12:00:00"));

  // Tomorrow's tasks, and then tomorrow comes.
  EXPECT_TRUE(Service->CanUnlockNextDayTasksForCoins());
  // Asking alone changes nothing; the tasks come when the request is completed.
  Service->UnlockNextDayTasksForCoins();
  EXPECT_EQ(Pages(), "5 5 0 0 23:59:59");
  Pay();
  EXPECT_EQ(Pages(), "5 5 4 0 -");
  EXPECT_FALSE(Service->CanUnlockNextDayTasksForCoins());
  EXPECT_THAT(Notifications.Pending(), IsEmpty());
  // Day 3 begins by the calendar too, but its tasks are already there, so it is not announced a
  // second time.
  Turn("03/09/2026 12:00:01");
  EXPECT_THAT(unlocked, ElementsAre("2ByTimer", "3ByCoins"));
}

TEST_F(DiaryServiceTest, AfterTomorrowsTasksThoseOfTheDayAfterAreNext) {
  Open("03/07/2026 13:00:00");
  Service->UnlockNextDayTasksForCoins();
  Pay();
  // Day 2 was bought on day 1, so the wait is for day 3: from 13:00 on the seventh to noon on the
  // ninth is 1 day and 23 hours.
  EXPECT_EQ(Pages(), "5 5 0 0 01:23:00:00");
}

TEST_F(DiaryServiceTest, NoDayIsMissing) {
  Open("03/07/2026 13:00:00");
  // One update has to unlock days 2 and 3 together.
  Turn("03/09/2026 12:00:01");  // the computer has slept
  EXPECT_EQ(Pages(), "5 5 4 0 -");
  const auto days = Service->GetDayToRecordMap();
  EXPECT_EQ(days.size(), 3u);
  EXPECT_EQ(days.at(3).size(), 4u);
  // A file that lacks the tasks of a day in the middle gets them back at the next start.
  std::erase_if(Dao.Kept->Quests, [](const auto& quest) { return quest.DiaryQuestVo.RecordDay == 2; });
  Open("03/09/2026 13:00:00");
  EXPECT_EQ(Pages(), "5 5 4 0 -");
}

TEST_F(DiaryServiceTest, NoTimerRunsAfterTheLastDay) {
  // Day 3 is the last with tasks, and it begins exactly at noon, not a moment after.
  Open("03/09/2026 11:59:59");
  Turn("03/09/2026 12:00:00");
  EXPECT_EQ(Pages(), "5 5 4 0 -");
  EXPECT_THAT(Notifications.Pending(), IsEmpty());
}

TEST_F(DiaryServiceTest, TasksBringPointsOnce) {
  std::vector<std::string> told;
  const auto steps = Signals.On<signals::SignalDiaryQuestUpdated>(
      [&](const auto& quest) { told.push_back(std::to_string(quest.Progress).substr(0, 3)); });
  const auto ends = Signals.On<signals::SignalDiaryQuestCompleted>(
      [&](const auto& quest) { told.push_back("points " + std::to_string(quest.RewardPoints)); });
  Open();
  // This subscription belongs to the service of the first Open. The task ends under the second
  // one, so no "has" appears in the list.
  const auto completed = Service->OnQuestCompleted().On(
      [&](const auto&) { told.push_back("has " + std::to_string(Service->GetCurrentPoints())); });
  Find(ecs::ObjectType::Flint, 5);
  Open();
  Find(ecs::ObjectType::Flint, 7);
  // The task wants 10 flints: 5 make 0.5, and 7 more after the restart complete it without another
  // progress signal. The third find must bring nothing.
  Find(ecs::ObjectType::Flint, 7);
  EXPECT_THAT(told, ElementsAre("0.5", "points 10"));
  EXPECT_EQ(Service->GetCompletedQuests(1), 1);
  EXPECT_EQ(Service->GetCompletedQuests(2), 0);
  Open();
  EXPECT_EQ(Service->GetCurrentPoints(), 10);

  // Killed between the last step and the points.
  Dao.Kept->Quests[0].Completed = false;
  Dao.Kept->Points = 0;
  // The full count is still in the file, so the start completes the task and gives its 10 points.
  // The start after that must not give them again.
  EXPECT_EQ(Open().GetCurrentPoints(), 10);
  EXPECT_EQ(Open().GetCurrentPoints(), 10);
}

TEST_F(DiaryServiceTest, EachNewOasisCountsAlsoAfterARestart) {
  const auto land = [this](ecs::Uid oasis) {
    Signals.Fire(signals::SignalEnterLocation{.LocationUid = oasis, .LocationName = "Oasis_first"});
  };
  Open("03/08/2026 13:00:00");  // a task of this day asks for two
  const ecs::Uid first = Uids.Next();
  land(first);
  EXPECT_EQ(Service->GetCompletedQuests(2), 0);
  Open("03/08/2026 14:00:00");
  land(first);
  EXPECT_EQ(Service->GetCompletedQuests(2), 0) << "he has been there before the restart";
  // Open has reset the generator, so this counts only if the new identifier differs from the one
  // already stored for the first oasis.
  land(Uids.Next());  // the first one is gone, so no saved game keeps its identifier
  EXPECT_EQ(Service->GetCompletedQuests(2), 1);
}

TEST_F(DiaryServiceTest, LevelsHaveRewards) {
  Open();
  const int first = Service->GetAvailableRewardsToCollect();
  EXPECT_GT(first, 0);
  const int second = *Base.GetPointsByLevel(2);
  // One point below the threshold is still level 1, and the threshold itself is level 2.
  Dao.Kept->Points = second - 1;
  EXPECT_EQ(Open().GetCurrentLevel(), 1);
  EXPECT_EQ(Service->GetAvailableRewardsToCollect(), first);
  Dao.Kept->Points = second;
  EXPECT_EQ(Open().GetCurrentLevel(), 2);
  EXPECT_GT(Service->GetAvailableRewardsToCollect(), first);
  EXPECT_EQ(Service->GetAvailableRewardsToCollect({Service->GetLevelToRewardModels()[0]}), first);

  const auto collect = [this](bool hasRoom) {
    // The answer starts as the opposite of what is expected, so a callback that is not called
    // fails the check below.
    bool answer = !hasRoom;
    Service->CollectReward(*Service->GetFirstReadyToCollectLevelRewardModel(),
                           [&answer](bool isCollected) { answer = isCollected; });
    ecs::ActionEntity* request =
        Contexts.action().GetGroup(ecs::ActionMatcher::CollectDiaryLevelReward()).First();
    request->collectDiaryLevelReward().ActionResponse(hasRoom);
    // The request is taken away, so that First() finds the new one at the next call.
    request->RemoveCollectDiaryLevelReward();
    EXPECT_EQ(answer, hasRoom);
  };
  const auto next = [this] {
    // Gives 0 when no reward is ready.
    const auto level = Service->GetFirstReadyToCollectLevelRewardModel();
    return level ? level->DiaryLevelRewardVo->DiaryLevel : 0;
  };
  // Without room the reward of level 1 stays ready; with room the next in line is level 2, and
  // then none.
  collect(false);
  EXPECT_EQ(next(), 1);
  collect(true);
  EXPECT_EQ(next(), 2);
  EXPECT_EQ(Open().GetTotalCollectedRewardsPerLevel(), 1);
  collect(true);
  EXPECT_EQ(next(), 0);
  EXPECT_EQ(Service->GetAvailableRewardsToCollect(), 0);
}

}  // namespace
}  // namespace quests
