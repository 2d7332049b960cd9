#pragma once

#include "engine/physics/TriggerListener.h"
#include "engine/streams/Subscriptions.h"

namespace game::interaction {

// Stands on the trigger that surrounds something which can be built, and tells whether anything else is in
// it.
class BuildingTriggerView : public engine::scene::Script {
 public:
  void Initialize() {
    _inside = 0;
    _watch = Owner().Get<engine::physics::TriggerListener>()->Listen(
        [this](engine::physics::Collider*) { ++_inside; }, [this](engine::physics::Collider*) { --_inside; });
  }
  bool HasCollisions() const { return _inside > 0; }
  void Dispose() {
    _watch.End();
    _inside = 0;
  }

 private:
  int _inside = 0;
  engine::Subscription _watch;
};

}  // namespace game::interaction
