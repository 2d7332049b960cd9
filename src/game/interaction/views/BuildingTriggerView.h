#pragma once

#include "engine/physics/TriggerListener.h"
#include "engine/streams/Subscriptions.h"

namespace game::interaction {

// Belongs to the trigger around a thing that can be built, and knows whether anything else is inside.
class BuildingTriggerView : public engine::scene::Script {
 public:
  void Initialize() {
    _inside = 0;
    _watch = Owner().Get<engine::physics::TriggerListener>()->Listen(
        [this](engine::physics::Collider*) { ++_inside; }, [this](engine::physics::Collider*) { --_inside; });
  }
  void Look() { Owner().Get<engine::physics::TriggerListener>()->Look(); }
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
