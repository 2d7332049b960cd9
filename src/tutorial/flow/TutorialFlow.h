#pragma once

#include <functional>
#include <memory>
#include <vector>

#include "engine/streams/Scheduler.h"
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

// One tutorial: its steps, one after the other. It knows nothing of the game. Whoever makes one says after
// which step it goes on; whoever has it sets it off, or says what shall do so:
//
//   flow.SetStartCondition(std::move(landed));
//   flow.Configure();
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

  void Configure();             // from now on the start condition may set it off, also at once
  void ActivateTutorialFlow();  // without waiting for that
  void Complete();              // whatever is left of it
  void Reset();                 // takes from the screen what a running one shows

  const Step* GetStepByIndex(int index) const;  // null when there is none
  TutorialInfo Info() const { return {_type, _completedStepIndex, _completed, _data}; }
  bool Running() const { return _running; }

  // Fires once, before the complete action, and only when a running one ends.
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
};

}  // namespace tutorial
