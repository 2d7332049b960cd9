/*
 * Each update starts over from the first child. _current marks how far the children must be reset:
 * those before it had finished when it was set, and have to be asked afresh.
 */
#include "game/world/enemies/tasks/Repeaters.h"

namespace game::world {

using engine::behaviour::Status;

Status Repeater::Update() {
  for (std::size_t i = 0; i < _children.size(); ++i) {
    if (i < _current) _children[i]->Reset();
    const Status status = _children[i]->Update();
    if (status == Status::Success) continue;
    // A failure leaves _current as it was.
    if (status == Status::Continue) _current = i;
    return status;
  }
  return Status::Success;
}

Status SelectorRepeater::Update() {
  for (std::size_t i = 0; i < _children.size(); ++i) {
    if (i < _current) _children[i]->Reset();
    const Status status = _children[i]->Update();
    if (status == Status::Failure) continue;
    _current = i;
    return status;
  }
  return Status::Failure;
}

}  // namespace game::world
