/*
 * Sets both conditions from the stored record and then lets the flow's Completed signal change
 * them, so earlier games and the present one count alike.
 */
#include "tutorial/flow/CompletionConditions.h"

namespace tutorial {
namespace {

bool IsStoredAsCompleted(const ITutorialPersistenceManager& persistence, const TutorialFlow& flow) {
  const std::optional<TutorialInfo> stored = persistence.LoadTutorialInfoByType(flow.Info().Type);
  // No record means not completed.
  return stored && stored->Completed;
}

}  // namespace

void TutorialDidNotCompleteCondition::Configure() {
  _completed = _flow.Completed().On([this] { _satisfied.Set(false); });
  _satisfied.Set(!IsStoredAsCompleted(_persistence, _flow));
}

void TutorialCompletedCondition::Configure() {
  // Without a flow there is nothing to listen to.
  if (_flow) _completed = _flow->Completed().On([this] { _satisfied.Set(true); });
  _satisfied.Set(!_flow || IsStoredAsCompleted(_persistence, *_flow));
}

}  // namespace tutorial
