/*
 * Builds executors that put the daily quests into a known state for a lesson. Each of them
 * prepares the stored progress, installs its own quest list in the settings and configures the
 * quests from it; its second action returns to the regular quests. Configure is the shared path,
 * used at once by InitTutorialDailyQuests and later, on execution, by Show.
 */
#include "tutorial/steps/DailyQuestSteps.h"

#include "tutorial/steps/DeedExecutor.h"
#include "tutorial/steps/ScreenSteps.h"
#include "ui/quests/DailyQuestViewController.h"

namespace tutorial {

using Executor = DailyQuestSteps::Executor;
using Quests = DailyQuestSteps::Quests;

Quests DailyQuestSteps::CreateDailyQuests() {
  return {{.Index = 0,
           .Title = "Obtain items during tutorial",
           .Description = "Obtain items",
           .Reward = {.RewardType = ecs::ERewardType::Coins, .Amount = 30},
           .CompleteConditionType = core::settings::EQuestConditionType::Tutorial,
           .CompleteConditionSettings = {.ExpectedTotalAmount = 8}}};
}

void DailyQuestSteps::InitTutorialDailyQuests() {
  // One quest per day matches the single quest in the list.
  Configure(1, CreateDailyQuests());
}

void DailyQuestSteps::Configure(int perDay, Quests quests) {
  // The settings are replaced before the quests are configured, so that they are set up from the
  // new list.
  _settings.SetDailyQuestsBase(
      std::make_unique<core::settings::SimpleDailyQuestsBase>(perDay, 0, std::move(quests)));
  _quests.Configure();
}

Executor DailyQuestSteps::ShowDailyQuest(Quests quests, bool completed) {
  return Show(
      std::move(quests), [this] { _quests.Clear(); }, completed);
}

Executor DailyQuestSteps::ShowSecondDailyQuest(Quests quests) {
  return Show(
      std::move(quests),
      [this] {
        quests::DeleteQuestConditionParams(_prefs);
        // The progress is written before Configure runs and holds a claim for index 0, the first
        // quest in the list.
        quests::SaveDailyQuestsProgress(quests::DailyQuestsProgress{.ClaimInfo = {{.QuestIndex = 0}}},
                                        _prefs);
      },
      false);
}

Executor DailyQuestSteps::Show(Quests quests, std::function<void()> prepare, bool completed) {
  static constexpr int PerDay = 2;
  // Nothing happens until the executor is executed. It keeps its own quest list and passes a copy
  // to Configure, so it can be executed again with the same quests.
  return std::make_unique<DeedExecutor>(
      [this, quests = std::move(quests), prepare = std::move(prepare), completed] {
        prepare();
        Configure(PerDay, quests);
        // Comes after Configure, since the current quest is taken from the list just installed.
        // That quest must exist, so the list can't be empty here.
        if (completed)
          _quests.GetCurrentQuest()->CompleteCondition->Complete(quests::EDailyQuestCompleteType::Progress);
      },
      [this] { ResetDailyQuestsToRegular(); });
}

Executor DailyQuestSteps::SetDailyQuestViewVisibility(bool expanded, int delay) {
  auto slide = std::make_unique<DeedExecutor>([this, expanded] {
    if (expanded)
      _panel.Expand();
    else
      _panel.Collapse();
  });
  // Only a positive delay wraps the slide; with 0 or less it is returned as it is.
  return delay > 0 ? _screen.Delay(std::move(slide), delay) : std::move(slide);
}

}  // namespace tutorial
