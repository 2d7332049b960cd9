#pragma once

#include "tutorial/flow/ITutorialPersistenceManager.h"
#include "tutorial/flow/TutorialFlow.h"

// Conditions by which one tutorial waits for another.
namespace tutorial {

// True until that tutorial is completed.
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

// True once that tutorial is completed. A tutorial without a flow was completed in an earlier game.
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
