#pragma once

#include "ecs/runtime/SystemKinds.h"
#include "engine/streams/Scheduler.h"

namespace ecs {

// Switches on what tells the player of changes, when those of the beginning are over: the game log and the
// notifications. A new game begins that anew.
template <class Told>
class ConfigureLaterSystem : public IInitializeSystem {
 public:
  static constexpr int Frames = 30;

  ConfigureLaterSystem(Told& told, engine::streams::Scheduler& scheduler)
      : _told(told), _scheduler(scheduler) {}

  void Initialize() override {
    _waiting = _scheduler.AfterFrames(Frames, [this] { _told.Configure(); });
  }

 private:
  Told& _told;
  engine::streams::Scheduler& _scheduler;
  engine::Subscription _waiting;
};

}  // namespace ecs
