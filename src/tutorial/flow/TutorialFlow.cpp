/*
 * Drives a tutorial as a chain: BeginStepAfter looks up the next step, shows it and waits,
 * HandleStepSatisfied stores it and calls BeginStepAfter again, directly or some frames later.
 * When no step follows, the flow resets and completes itself. The flag _running guards the chain,
 * and _executing points to the executor now shown, or is null between steps.
 */
#include "tutorial/flow/TutorialFlow.h"

#include <algorithm>

#include "engine/base/Log.h"

namespace tutorial {

TutorialFlow::TutorialFlow(Steps steps, std::string type, ITutorialPersistenceManager& persistence,
                           engine::streams::Scheduler& scheduler)
    : _steps(std::move(steps)), _type(std::move(type)), _persistence(persistence), _scheduler(scheduler) {}

void TutorialFlow::Configure() {
  _start = _startCondition->Satisfied().On([this](bool satisfied) {
    if (satisfied) ActivateTutorialFlow();
  });
  _startCondition->Configure();
}

void TutorialFlow::ActivateTutorialFlow() {
  if (_running) return;
  if (_completed)
    return engine::LogError("Cannot activate tutorial, it has already been completed! Info: " + _type);
  _running = true;
  if (_activateAction) _activateAction();
  // The activate action may itself have completed the flow, and then no step may begin.
  if (_running) BeginStepAfter(_completedStepIndex);
}

void TutorialFlow::BeginStepAfter(int index) {
  // Steps are found by Index, not by position. From -1 the search is for 0; with indices 0, 1 and
  // 3 the flow would end after 1, because 2 is not found.
  const Step* step = GetStepByIndex(index + 1);
  if (!step) {
    // Reset comes first because it clears the conditions only while the flow is running, and
    // Complete ends that.
    Reset();
    Complete();
    return;
  }
  step->SuccessCondition->Configure();
  // What the player has done already is neither shown nor asked for.
  if (step->SuccessCondition->Satisfied().Value()) return HandleStepSatisfied(*step);
  _stepSatisfied = step->SuccessCondition->Satisfied().OnChange([this, step](bool satisfied) {
    if (satisfied) HandleStepSatisfied(*step);
  });
  _executing = step->Executor.get();
  _executing->Execute();
}

void TutorialFlow::HandleStepSatisfied(const Step& step) {
  const int done = step.Index;
  // Read before ResetExecutor sets the pointer to null. A step that was skipped as already done
  // has no executor here, so the next one follows without delay.
  const int delay = _executing ? _executing->DelayFramesAfterReset() : 0;
  _completedStepIndex = done;
  // The last step is stored as completed at once, before any delay: with steps 0 to 2, finishing 2
  // finds no step 3.
  _completed = !GetStepByIndex(done + 1);
  Save();
  ResetExecutor();
  _stepSatisfied.End();
  if (delay == 0)
    BeginStepAfter(done);
  else
    _delay = _scheduler.AfterFrames(delay, [this, done] { BeginStepAfter(done); });
}

void TutorialFlow::Complete() {
  // Only the call that ends a running flow fires the signal and the action; another one just
  // saves.
  const bool wasRunning = std::exchange(_running, false);
  _completed = true;
  Save();
  if (!wasRunning) return;
  _completedSubject.Fire();
  if (_completeAction) _completeAction();
}

void TutorialFlow::Reset() {
  _stepSatisfied.End();
  _delay.End();
  if (_running) {
    ResetExecutor();
    for (const Step& step : _steps) step.SuccessCondition->Clear();
  }
  _data.reset();
}

// Resets the executor of the current step once: a second reset would tick the next tip's box.
void TutorialFlow::ResetExecutor() {
  if (IStepExecutor* shown = std::exchange(_executing, nullptr)) shown->Reset();
}

const Step* TutorialFlow::GetStepByIndex(int index) const {
  const auto found = std::ranges::find(_steps, index, &Step::Index);
  return found == _steps.end() ? nullptr : &*found;
}

}  // namespace tutorial
