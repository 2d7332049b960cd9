/*
 * Builds a two-step flow for one type of resource: go to the nearest one, then harvest it. The
 * same test for the type finds the target, marks it and recognises the harvest. A separate
 * condition watches the whole flow, so a harvest during the first step ends the lesson too.
 */
#include "tutorial/course/HarvestTutorialFactory.h"

#include "engine/base/Format.h"
#include "tutorial/conditions/WorldConditions.h"
#include "tutorial/flow/ComplexExecutor.h"
#include "tutorial/steps/ScreenSteps.h"
#include "tutorial/steps/WorldSteps.h"

namespace tutorial {
namespace {

constexpr float TreeArrowHeight = 1.5f;
constexpr float TreeLookSeconds = 1;
constexpr float NearTree = 4;

}  // namespace

Flow HarvestTutorialFactory::Create(ETutorialType tutorialType, ecs::ObjectType resourceType) {
  const std::optional<TutorialInfo> soFar = _flows.LoadProgress(tutorialType);
  if (!soFar) return nullptr;

  const EntityTest isWanted = IsResource(resourceType);
  const Place nearest = AtNearestObject(isWanted, _game);
  // The lambda for the mark looks up the nearest object whenever it is called and holds its own
  // copy of the test, because it outlives this method.
  auto way = Together(_world.SaveGame(), _world.ShowPointer(nearest, TreeArrowHeight),
                      _world.FocusPlayerTemporary(nearest, TreeLookSeconds),
                      _world.SetMarked([this, isWanted] { return GetNearestObject(_game, isWanted); }),
                      _screen.ShowNarrativeTip(engine::Format("Move to {0}.", resourceType), false));

  TutorialFlow::Steps steps;
  steps.push_back({"GoToResource", 0, std::move(way),
                   std::make_unique<PlayerNearbyEntityByTypeCondition>(isWanted, _game, NearTree)});
  steps.push_back({"HarvestResource", 1,
                   Together(_screen.ShowNarrativeTip(
                       engine::Format("Harvest {0} till it will be destroyed.", resourceType), false)),
                   std::make_unique<ManyItemsWithDurabilityChangedCondition>(_game, isWanted)});
  Flow flow = _flows.Create(*soFar, std::move(steps));
  flow->Save();

  // This can't be the condition of the second step, which the flow already owns as part of its
  // steps. It reports the harvest first, then resets the current step and completes the flow,
  // whichever step that was.
  auto harvested = std::make_unique<ManyItemsWithDurabilityChangedCondition>(_game, isWanted);
  harvested->SetSuccessAction([this, &flow = *flow, resourceType] {
    _flows.TellStep(flow.Info(), engine::Format("Harvest_{0}", resourceType))();
    flow.Reset();
    flow.Complete();
  });
  flow->Watch(std::move(harvested));
  return flow;
}

}  // namespace tutorial
