#pragma once

#include "ecs/runtime/SystemKinds.h"
#include "engine/streams/Scheduler.h"

namespace ecs {

// Starts the game log or the notifications a second after the game, so that they do not report what a new
// world begins with.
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
