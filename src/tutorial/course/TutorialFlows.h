#pragma once

#include "tutorial/course/ETutorialType.h"
#include "tutorial/flow/TutorialFlow.h"

namespace tutorial {

using Flow = std::unique_ptr<TutorialFlow>;

// Makes flows that go on where the player was when he left.
class TutorialFlows {
 public:
  using MakeSteps = std::function<TutorialFlow::Steps(const TutorialInfo& soFar)>;

  TutorialFlows(ITutorialPersistenceManager& persistence, engine::streams::Scheduler& scheduler)
      : _persistence(persistence), _scheduler(scheduler) {}

  // Null when he has been through it: nobody is taught twice.
  Flow Create(ETutorialType type, const MakeSteps& makeSteps) const {
    const std::string name(engine::NameOf(type));
    const TutorialInfo soFar = _persistence.LoadTutorialInfoByType(name).value_or(TutorialInfo{.Type = name});
    if (soFar.Completed) return nullptr;
    auto flow = std::make_unique<TutorialFlow>(makeSteps(soFar), name, _persistence, _scheduler);
    flow->SetCompletedStepIndex(soFar.CompletedStepIndex);
    flow->SetData(soFar.Data);
    return flow;
  }

 private:
  ITutorialPersistenceManager& _persistence;
  engine::streams::Scheduler& _scheduler;
};

}  // namespace tutorial
