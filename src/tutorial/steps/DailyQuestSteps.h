#pragma once

#include "core/settings/DailyQuestsHolder.h"
#include "quests/daily/DailyQuestUtils.h"
#include "quests/daily/IDailyQuestService.h"
#include "tutorial/flow/IStepExecutor.h"

namespace ui::quests {
class DailyQuestViewController;
}

namespace tutorial {

class ScreenSteps;

// Makes the executors that show daily quests, for the lesson about them and for scenarios.
class DailyQuestSteps {
 public:
  using Executor = std::unique_ptr<IStepExecutor>;
  using Quests = std::vector<core::settings::DiaryQuestVo>;

  DailyQuestSteps(core::settings::DailyQuestsHolder& settings, quests::IDailyQuestService& quests,
                  core::IPlayerPrefsManager& prefs, ui::quests::DailyQuestViewController& panel,
                  ScreenSteps& screen)
      : _settings(settings), _quests(quests), _prefs(prefs), _panel(panel), _screen(screen) {}

  static Quests CreateDailyQuests();  // the one of the lesson
  // Puts it in the place of the usual ones, until they are set back.
  void InitTutorialDailyQuests();
  void ResetDailyQuestsToRegular() { _settings.ResetToInitialDailyQuests(); }

  // These two put quests in the place of the usual ones, until the step ends.
  Executor ShowDailyQuest(Quests quests, bool completed = false);
  Executor ShowSecondDailyQuest(Quests quests);  // the first is claimed
  Executor SetDailyQuestViewVisibility(bool expanded, int delay = 0);

 private:
  Executor Show(Quests quests, std::function<void()> prepare, bool completed);
  void Configure(int perDay, Quests quests);

  core::settings::DailyQuestsHolder& _settings;
  quests::IDailyQuestService& _quests;
  core::IPlayerPrefsManager& _prefs;
  ui::quests::DailyQuestViewController& _panel;
  ScreenSteps& _screen;
};

}  // namespace tutorial
