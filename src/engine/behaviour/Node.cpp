/*
 * Brackets one run of updates with OnStart and OnExit, even if it lasts a single frame.
 */
#include "engine/behaviour/Node.h"

namespace engine::behaviour {

Status Action::Update() {
  if (!_started) OnStart();
  _started = true;
  const Status status = OnUpdate();
  if (status != Status::Continue) {
    _started = false;
    OnExit();
  }
  return status;
}

}  // namespace engine::behaviour
