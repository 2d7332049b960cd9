#pragma once

#include "core/services/ITimeProvider.h"
#include "ecs/runtime/SystemKinds.h"
#include "engine/base/Clock.h"

namespace core {

// Reads the clock before all other systems, so that they see the same time throughout a frame. While the main
// loop is paused, this time stands still.
class EngineTimeProvider : public ITimeProvider, public ecs::IExecuteSystem, public ecs::IFixedSystem {
 public:
  explicit EngineTimeProvider(const engine::Clock& clock) : _clock(clock) {}

  float Time() const override { return _time; }
  float DeltaTime() const override { return _deltaTime; }
  float FixedDeltaTime() const override { return _fixedDeltaTime; }
  float TimeScale() const override { return _clock.TimeScale(); }

  void Execute() override {
    _time = static_cast<float>(_clock.WorldTime());
    _deltaTime = _clock.WorldDeltaTime();
  }
  void Fixed() override { _fixedDeltaTime = _clock.FixedDeltaTime(); }

 private:
  const engine::Clock& _clock;
  float _time = 0;
  float _deltaTime = 0;
  float _fixedDeltaTime = 0;
};

}  // namespace core
