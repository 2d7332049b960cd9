#pragma once

#include "core/signals/TutorialSignals.h"
#include "engine/compose/SignalBus.h"
#include "tutorial/course/ETutorialType.h"
#include "tutorial/flow/TutorialFlow.h"

namespace tutorial {

using Flow = std::unique_ptr<TutorialFlow>;

// Makes flows that continue after the step that is stored:
//
//   const std::optional<TutorialInfo> soFar = _flows.LoadProgress(type);
//   if (!soFar) return nullptr;  // the player has completed it
//   …
//   return _flows.Create(*soFar, std::move(steps));
class TutorialFlows {
 public:
  TutorialFlows(ITutorialPersistenceManager& persistence, engine::streams::Scheduler& scheduler,
                engine::compose::SignalBus& signals)
      : _persistence(persistence), _scheduler(scheduler), _signals(signals) {}

  std::optional<TutorialInfo> LoadProgress(ETutorialType type) const {
    const std::string name(engine::NameOf(type));
    TutorialInfo soFar = _persistence.LoadTutorialInfoByType(name).value_or(TutorialInfo{.Type = name});
    return soFar.Completed ? std::nullopt : std::optional(std::move(soFar));
  }

  // Takes all steps of the tutorial, also those that are done.
  Flow Create(const TutorialInfo& soFar, TutorialFlow::Steps steps) const {
    auto flow = std::make_unique<TutorialFlow>(std::move(steps), soFar.Type, _persistence, _scheduler);
    flow->SetCompletedStepIndex(soFar.CompletedStepIndex);
    flow->SetData(soFar.Data);
    return flow;
  }

  // For a condition's SetSuccessAction: tells analytics that the step is done.
  std::function<void()> TellStep(const TutorialInfo& soFar, std::string name, std::optional<int> index = {}) {
    return [this, done = signals::SignalTutorialStepComplete{soFar.Type, index, std::move(name)}] {
      _signals.Fire(done);
    };
  }

 private:
  ITutorialPersistenceManager& _persistence;
  engine::streams::Scheduler& _scheduler;
  engine::compose::SignalBus& _signals;
};

}  // namespace tutorial
