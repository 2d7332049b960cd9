#pragma once

#include "tutorial/course/TutorialFlows.h"

namespace ecs {
class GameContext;
}
namespace ui::quests {
class DailyQuestView;
}

namespace tutorial {

class DailyQuestSteps;
class ScreenSteps;
class WorldSteps;

// The player sees his first daily quest, and learns to put its panel away. For scenes that have daily quests.
class DailyQuestDisplayedTutorialFactory {
 public:
  DailyQuestDisplayedTutorialFactory(TutorialFlows& flows, ScreenSteps& screen, WorldSteps& world,
                                     DailyQuestSteps& dailyQuests, ecs::GameContext& game,
                                     ui::quests::DailyQuestView& panel)
      : _flows(flows),
        _screen(screen),
        _world(world),
        _dailyQuests(dailyQuests),
        _game(game),
        _panel(panel) {}

  Flow Create(std::unique_ptr<ICondition> startCondition);

 private:
  TutorialFlows& _flows;
  ScreenSteps& _screen;
  WorldSteps& _world;
  DailyQuestSteps& _dailyQuests;
  ecs::GameContext& _game;
  ui::quests::DailyQuestView& _panel;
};

}  // namespace tutorial
