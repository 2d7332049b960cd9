/*
 * Builds a flow with a single step that turns the view towards the nearest flying box and waits
 * until one is destroyed. Create bundles the hints into one executor and ties the analytics report
 * to the condition's success. Starting the flow is left to the caller.
 */
#include "tutorial/course/ShootAtFlyingBoxTutorialFactory.h"

#include "tutorial/conditions/ItemConditions.h"
#include "tutorial/flow/ComplexExecutor.h"
#include "tutorial/steps/ScreenSteps.h"
#include "tutorial/steps/WorldSteps.h"
#include "ui/hud/interact/InteractView.h"

namespace tutorial {
namespace {

constexpr engine::Vector3 BoxAhead{0, 0.6f, 8};  // boxes fly on while the player turns
constexpr float BoxLookSeconds = 0.4f;

// Both the flag and a place are required, because the view is turned towards the position of the
// entity that passes.
bool IsFlyingBox(const ecs::GameEntity& entity) {
  return entity.isFlyingBox() && HasPlace(entity);
}

}  // namespace

Flow ShootAtFlyingBoxTutorialFactory::Create(ETutorialType tutorialType) {
  const std::optional<TutorialInfo> soFar = _flows.LoadProgress(tutorialType);
  if (!soFar) return nullptr;

  const Place box = WithOffset(AtNearestObject(IsFlyingBox, _game), BoxAhead);
  auto shown = Together(
      _world.SaveGame(), _world.FocusPlayerTemporary(box, BoxLookSeconds),
      _world.LetHandleBeUsedFromAnywhere(),
      _screen.ShowNarrativeTip("Shoot at flying box to collect items from it!", false),
      _screen.HighlightUiElement(_interact, "[InteractView] Button - Interact", {.IgnoreFilter = true}));
  shown->SetDelayFramesAfterReset(4);
  auto destroyed = std::make_unique<FlyingBoxDestroyedCondition>(_signals);
  // No index is passed, so the report names the step but leaves its number empty.
  destroyed->SetSuccessAction(_flows.TellStep(*soFar, "ShootFlyingBox"));

  TutorialFlow::Steps steps;
  steps.push_back({"ShootFlyingBox", 0, std::move(shown), std::move(destroyed)});
  return _flows.Create(*soFar, std::move(steps));
}

}  // namespace tutorial
