/*
 * Passes updates down to the children and turns their answers into one, while _current remembers
 * the busy child between frames.
 */
#include "engine/behaviour/Parents.h"

#include <utility>

namespace engine::behaviour {

void Parent::Reset() {
  for (const auto& child : _children) child->Reset();
}

void Composite::Reset() {
  _current = 0;
  Parent::Reset();
}

Status Composite::UpdateWhile(Status answer) {
  for (; _current < _children.size(); ++_current) {
    const Status status = _children[_current]->Update();
    if (status == answer) continue;
    // A settled answer starts the next round at the first child; Continue keeps the place.
    if (status != Status::Continue) _current = 0;
    return status;
  }
  // Without children this comes at once: an empty sequence succeeds, an empty selector fails.
  _current = 0;
  return answer;
}

Status RandomSelector::Update() {
  // The order then holds until Reset, so _current still means the same child while that one is
  // busy.
  if (!std::exchange(_shuffled, true))
    for (int i = static_cast<int>(_children.size()) - 1; i > 0; --i)
      std::swap(_children[i], _children[_random.Range(0, i + 1)]);
  return Selector::Update();
}

void RandomSelector::Reset() {
  _shuffled = false;
  Selector::Reset();
}

Status Inverter::Update() {
  switch (_children.front()->Update()) {
    case Status::Success:
      return Status::Failure;
    case Status::Failure:
      return Status::Success;
    default:
      return Status::Continue;
  }
}

Status AlwaysSucceed::Update() {
  return _children.front()->Update() == Status::Continue ? Status::Continue : Status::Success;
}

}  // namespace engine::behaviour
