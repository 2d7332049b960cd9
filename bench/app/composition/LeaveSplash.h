#pragma once

#include "app/composition/Application.h"
#include "engine/base/Errors.h"

namespace app {

// Runs the game until its own scene has taken the place of the start screen, which takes a few frames.
inline void LeaveSplash(Application& game) {
  constexpr int TooLong = 600;
  for (int frame = 0; game.World().FindScene("Splash"); ++frame) {
    if (frame == TooLong) throw engine::Error("The game does not start. The log says why.");
    game.RunFrame();
  }
}

}  // namespace app
