/*
 * Appends the current frame rate to the match's list and drops the oldest one when the list is
 * full.
 */
#include "game/world/match/FpsSystem.h"

#include "ecs/model/MatchContext.h"
#include "ecs/model/match/Fps.h"

namespace game::world {

// At 30 frames per second this is 60 seconds, at 60 it is 30.
constexpr std::size_t MostSamples = 1800;

void FpsSystem::Execute() {
  // A frame without time would put an infinite rate into the list and spoil its average.
  if (!_match.hasFps() || _time.DeltaTime() <= 0) return;
  std::vector<float>& samples = _match.fpsEntity()->fpsInPlace().FpsList;
  if (samples.size() >= MostSamples) samples.erase(samples.begin());
  samples.push_back(_fpsService.GetFps());
}

}  // namespace game::world
