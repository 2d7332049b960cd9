#pragma once

#include "tutorial/flow/ITutorialPersistenceManager.h"
#include "tutorial/flow/TutorialFlow.h"

// Through these one tutorial waits for another.
namespace tutorial {

// True from the start, until that tutorial is completed.
class TutorialDidNotCompleteCondition : public ICondition {
 public:
  TutorialDidNotCompleteCondition(const ITutorialPersistenceManager& persistence, const TutorialFlow& flow)
      : _persistence(persistence), _flow(flow) {}

  const engine::streams::Property<bool>& Satisfied() const override { return _satisfied; }
  void Configure() override;
  void Clear() override { _completed.End(); }

 private:
  const ITutorialPersistenceManager& _persistence;
  const TutorialFlow& _flow;
  engine::streams::Property<bool> _satisfied;
  engine::Subscription _completed;
};

// One that has no flow any more was completed long ago.
class TutorialCompletedCondition : public ICondition {
 public:
  TutorialCompletedCondition(const ITutorialPersistenceManager& persistence, const TutorialFlow* flow)
      : _persistence(persistence), _flow(flow) {}

  const engine::streams::Property<bool>& Satisfied() const override { return _satisfied; }
  void Configure() override;
  void Clear() override { _completed.End(); }

 private:
  const ITutorialPersistenceManager& _persistence;
  const TutorialFlow* const _flow;
  engine::streams::Property<bool> _satisfied;
  engine::Subscription _completed;
};

}  // namespace tutorial
