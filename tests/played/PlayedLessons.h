#pragma once

#include "played/PlayedWindows.h"

namespace ecs {
class GameContext;
}

namespace app {

// A player who does what the tips say.
struct PlayedLessons : PlayedWindows {
  using Vector3 = engine::Vector3;

  using PlayedWindows::PlayedWindows;

  ecs::GameContext& World() { return Get<ecs::GameContext>(); }
  float Height() { return At("FurnitureContainer").Y; }
  std::string Tip();  // empty when none is shown
  void PullHandle();
};

}  // namespace app
