#pragma once

#include <functional>
#include <memory>
#include <vector>

#include "engine/base/EnumNames.h"
#include "engine/streams/Scheduler.h"
#include "engine/streams/Subscriptions.h"
#include "tutorial/flow/ICondition.h"
#include "tutorial/flow/IStepExecutor.h"
#include "tutorial/flow/ITutorialPersistenceManager.h"

namespace tutorial {

struct Step {
  std::string Name;
  int Index = 0;
  std::unique_ptr<IStepExecutor> Executor;
  std::unique_ptr<ICondition> SuccessCondition;
};

// For tutorials that list their steps in an enumeration.
template <class E>
Step MakeStep(E step, std::unique_ptr<IStepExecutor> executor, std::unique_ptr<ICondition> successCondition) {
  return {std::string(engine::NameOf(step)), static_cast<int>(step), std::move(executor),
          std::move(successCondition)};
}

// Runs the steps of one tutorial, one after the other, and stores how far the player has come. It is started
// by ActivateTutorialFlow, or by a condition:
//
//   flow.SetStartCondition(std::move(landed));
//   flow.Configure();
//
// The flow owns its steps with all that they watch. What else listens on its behalf is handed to Keep or
// Watch, so that nothing refers to a flow that is gone. The complete action must not destroy the flow.
class TutorialFlow {
 public:
  using Steps = std::vector<Step>;
  using Action = std::function<void()>;

  TutorialFlow(Steps steps, std::string type, ITutorialPersistenceManager& persistence,
               engine::streams::Scheduler& scheduler);

  void SetStartCondition(std::unique_ptr<ICondition> condition) { _startCondition = std::move(condition); }
  void SetActivateAction(Action action) { _activateAction = std::move(action); }
  void SetCompleteAction(Action action) { _completeAction = std::move(action); }
  void SetCompletedStepIndex(int index) { _completedStepIndex = index; }
  void SetData(std::optional<std::string> data) { _data = std::move(data); }
  void Keep(engine::Subscription subscription) { _kept.Add(std::move(subscription)); }
  void Watch(std::unique_ptr<ICondition> condition) {  // whichever step has its turn
    _watched.push_back(std::move(condition));
    _watched.back()->Configure();
  }

  void Configure();             // starts when the start condition is satisfied, which may be now
  void ActivateTutorialFlow();  // starts now, after the last completed step
  void Complete();              // ends it, also when steps are left, and stores that
  void Reset();                 // takes back what the current step shows, and stops watching

  void Save() { _persistence.SaveTutorialInfo(Info()); }  // happens after each step anyway

  const Step* GetStepByIndex(int index) const;  // null when there is none
  TutorialInfo Info() const { return {_type, _completedStepIndex, _completed, _data}; }
  bool Running() const { return _running; }

  // Fires once, before the complete action, and only when a running flow ends.
  const engine::streams::Subject<>& Completed() const { return _completedSubject; }

 private:
  void BeginStepAfter(int index);
  void HandleStepSatisfied(const Step& step);
  void ResetExecutor();

  const Steps _steps;
  const std::string _type;
  ITutorialPersistenceManager& _persistence;
  engine::streams::Scheduler& _scheduler;
  std::unique_ptr<ICondition> _startCondition;
  Action _activateAction;
  Action _completeAction;
  std::optional<std::string> _data;
  int _completedStepIndex = -1;
  bool _completed = false;
  bool _running = false;
  IStepExecutor* _executing = nullptr;
  engine::streams::Subject<> _completedSubject;
  engine::Subscription _start;
  engine::Subscription _stepSatisfied;
  engine::Subscription _delay;
  std::vector<std::unique_ptr<ICondition>> _watched;
  engine::streams::Subscriptions _kept;
};

}  // namespace tutorial
