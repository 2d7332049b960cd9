/*
 * Derives the current frame rate from the frame time, and sums up rates collected elsewhere.
 */
#pragma once

#include "core/services/ITimeProvider.h"
#include "game/world/match/IFpsService.h"

namespace game::world {

class FpsService : public IFpsService {
 public:
  explicit FpsService(const core::ITimeProvider& time) : _time(time) {}

  ecs::FpsData CalcMatchFpsData(const std::vector<float>& fpsList) const override;
  // A frame of 0.02 gives 50. Callers that store the rate must leave out frames of length 0.
  float GetFps() const override { return 1 / _time.DeltaTime(); }

 private:
  const core::ITimeProvider& _time;
};

}  // namespace game::world
