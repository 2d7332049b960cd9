/*
 * Builds a one-step flow that shows the player a daily quest and waits until he uses the button of
 * its panel. He is kept from moving while the camera looks ahead for a moment and the quest
 * appears. Create then sets the start condition and configures the flow.
 */
#include "tutorial/course/DailyQuestDisplayedTutorialFactory.h"

#include "ecs/model/GameContext.h"
#include "tutorial/conditions/DailyQuestConditions.h"
#include "tutorial/flow/ComplexExecutor.h"
#include "tutorial/steps/DailyQuestSteps.h"
#include "tutorial/steps/ScreenSteps.h"
#include "tutorial/steps/WorldSteps.h"
#include "ui/quests/DailyQuestView.h"

namespace tutorial {
namespace {

constexpr engine::Vector3 AheadOfPlayer{0, -10, 30};  // so that nothing behind the panel draws the eye
constexpr float QuestLookSeconds = 1.5f;
constexpr int FingerDelay = 2;

}  // namespace

Flow DailyQuestDisplayedTutorialFactory::Create(std::unique_ptr<ICondition> startCondition) {
  const std::optional<TutorialInfo> soFar = _flows.LoadProgress(ETutorialType::DailyQuestDisplayed);
  if (!soFar) return nullptr;

  // Built on its own so that it can be wrapped in a delay: the quest and the tip come first, and
  // the finger follows.
  auto finger = _screen.HighlightUiElement(_panel, "[DailyQuest] Button - Show/Hide");
  auto shown = Together(
      _screen.RestrictMovement(MovementDirection::All),
      _world.FocusPlayerTemporary(WithOffset(AtEntity(*_game.playerEntity(), _game), AheadOfPlayer),
                                  QuestLookSeconds),
      _world.StopPlayer(), _dailyQuests.ShowDailyQuest(DailyQuestSteps::CreateDailyQuests()),
      _screen.ShowNarrativeTip("You have new daily quest!"), _screen.Delay(std::move(finger), FingerDelay));

  TutorialFlow::Steps steps;
  // The condition watches the same panel whose button the finger points at.
  steps.push_back(
      {"LookAtDailyQuest", 0, std::move(shown), std::make_unique<DailyQuestShowHideCondition>(_panel)});
  Flow flow = _flows.Create(*soFar, std::move(steps));
  flow->SetStartCondition(std::move(startCondition));
  flow->Configure();
  return flow;
}

}  // namespace tutorial
