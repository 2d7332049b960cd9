/*
 * Builds a flow with a single step that holds the player to the balloon's handle until he has used
 * it to land. Create combines the guidance on the screen and in the world, adds a save to the
 * landing condition, and configures the flow with the caller's start condition.
 */
#include "tutorial/course/LandTutorialFactory.h"

#include "ecs/model/ActionContext.h"
#include "ecs/model/GameContext.h"
#include "game/GameExtensions.h"
#include "tutorial/conditions/WorldConditions.h"
#include "tutorial/flow/ComplexExecutor.h"
#include "tutorial/flow/CompositeConditions.h"
#include "tutorial/steps/ScreenSteps.h"
#include "tutorial/steps/WorldSteps.h"
#include "ui/hud/interact/InteractView.h"

namespace tutorial {

Flow LandTutorialFactory::Create(std::unique_ptr<ICondition> startCondition) {
  const std::optional<TutorialInfo> soFar = _flows.LoadProgress(ETutorialType::Land);
  ecs::GameEntity* const handle = game::GetBalloonHandle(_game);
  // The handle is checked before anything refers to it, since the place and the landing condition
  // both dereference it.
  if (!soFar || !handle) return nullptr;

  const Place atHandle = AtEntity(*handle, _game);
  // The touchpad and the view are taken over for the whole step. Stopping the player and
  // highlighting the button are wrapped in InReach, so they depend on his distance to the handle.
  auto shown = Together(_screen.SetTouchpadDeactivated(), _world.FocusPlayer(atHandle),
                        _screen.ShowNarrativeTip("Interact with handle and land the balloon."),
                        _world.InReach(atHandle, Together(_world.StopPlayer(),
                                                          _screen.HighlightUiElement(
                                                              _interact, "[InteractView] Button - Interact",
                                                              {.AddToFilter = {"Interact left"}}))));
  auto landed = std::make_unique<AndCondition>();
  landed->AddCondition(std::make_unique<UseObjectCondition>(*handle, false)).SetComplete([this] {
    _action.CreateEntity().isSaveGame(true);
  });

  TutorialFlow::Steps steps;
  steps.push_back({"Land", 0, std::move(shown), std::move(landed)});
  Flow flow = _flows.Create(*soFar, std::move(steps));
  // The start condition has to be in place before Configure is called on the flow.
  flow->SetStartCondition(std::move(startCondition));
  flow->Configure();
  return flow;
}

}  // namespace tutorial
