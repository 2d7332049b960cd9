/*
 * Builds a three-step flow around the nearest crate: walk to it, open it, empty and close it.
 * Create first settles progress from the longer, earlier form of the lesson, then prepares the
 * crate and hands the steps to TutorialFlows. The condition for the closed window belongs to the
 * last step, but Create also uses it to end the whole flow.
 */
#include "tutorial/course/DropContainerTutorialFactory.h"

#include "ecs/model/common/Uid.h"
#include "ecs/model/game/Coins.h"
#include "ecs/model/game/ObjectType.h"
#include "ecs/model/signal/SignalOpenDropContainer.h"
#include "tutorial/conditions/WindowConditions.h"
#include "tutorial/conditions/WorldConditions.h"
#include "tutorial/flow/ComplexExecutor.h"
#include "tutorial/flow/CompositeConditions.h"
#include "tutorial/steps/ScreenSteps.h"
#include "tutorial/steps/WorldSteps.h"
#include "ui/windows/GameWindows.h"

namespace tutorial {

using ui::windows::DropContainerWindow;

namespace {

constexpr int TakeAllItems = 2;
constexpr int EarlierLastStep = 3;  // some records were written when there was one step more
constexpr float CrateArrowHeight = 2;
constexpr float NearCrate = 4;

bool IsCrate(const ecs::GameEntity& entity) {
  return entity.isDropContainer() && entity.hasObjectType() &&
         entity.objectType().Value == ecs::ObjectType::DropContainer && HasPlace(entity);
}

}  // namespace

Flow DropContainerTutorialFactory::Create(ETutorialType tutorialType) {
  const std::optional<TutorialInfo> soFar = _flows.LoadProgress(tutorialType);
  if (!soFar) return nullptr;
  // The last step now has index 2, so a stored 3 can't be continued. A flow without steps is
  // enough to move the index to 4 and complete it; the same 4 goes to analytics.
  if (soFar->CompletedStepIndex == EarlierLastStep) {
    const Flow finished = _flows.Create(*soFar, {});
    finished->SetCompletedStepIndex(EarlierLastStep + 1);
    finished->Complete();
    _flows.TellStep(*soFar, soFar->Type, EarlierLastStep + 1)();
    return nullptr;
  }
  ecs::GameEntity* const crate = GetNearestObject(_game, IsCrate);
  if (!crate) return nullptr;
  // The crate is changed as soon as the flow is made, before the player has walked to it.
  crate->isLocked(false);
  if (crate->hasCoins()) crate->RemoveCoins();

  auto condition = std::make_unique<WindowCloseCondition<DropContainerWindow>>(_signals);
  // The steps take ownership of the condition below, while its success action needs the flow that
  // is made from those steps. The reference bridges this and stays valid because the object itself
  // doesn't move.
  auto& closed = *condition;
  Flow flow = _flows.Create(*soFar, CreateSteps(*crate, std::move(condition)));
  flow->Save();
  // A stored index of 1 means that the crate was opened but not closed. The remaining step waits
  // for the window to close, so the crate is opened again for the player.
  if (soFar->CompletedStepIndex == TakeAllItems - 1)
    _signal.CreateEntity().AddSignalOpenDropContainer(crate->uid().Value);
  closed.SetSuccessAction([&flow = *flow] {
    flow.Reset();
    flow.Complete();
  });
  closed.Configure();
  return flow;
}

TutorialFlow::Steps DropContainerTutorialFactory::CreateSteps(const ecs::GameEntity& crate,
                                                              std::unique_ptr<ICondition> closed) {
  auto way = Together(_world.ShowPointer(AtEntity(crate, _game), CrateArrowHeight),
                      _screen.ShowNarrativeTip("Move to drop container.", false));
  auto isTaken = std::make_unique<OrCondition>();
  isTaken->AddCondition(std::move(closed));

  TutorialFlow::Steps steps;
  steps.push_back({"GoToDropContainer", 0, std::move(way),
                   std::make_unique<PlayerNearbyEntityCondition>(crate, _game, NearCrate)});
  steps.push_back({"Interact", 1, Together(_screen.ShowNarrativeTip("Open drop container.")),
                   std::make_unique<WindowActiveCondition<DropContainerWindow>>(_signals)});
  steps.push_back(
      {"TakeAllItems", TakeAllItems,
       Together(_screen.ShowNarrativeTip("Take all items from the container and close it.", false)),
       std::move(isTaken)});
  return steps;
}

}  // namespace tutorial
