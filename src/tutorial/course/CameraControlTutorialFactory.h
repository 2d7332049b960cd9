#pragma once

#include "tutorial/course/TutorialFlows.h"
#include "tutorial/steps/ScreenSteps.h"

namespace ecs {
class GameContext;
}

namespace tutorial {

// The first thing a new player learns: to look about.
class CameraControlTutorialFactory {
 public:
  CameraControlTutorialFactory(TutorialFlows& flows, ScreenSteps& screen, ecs::GameContext& game,
                               engine::compose::SignalBus& signals)
      : _flows(flows), _screen(screen), _game(game), _signals(signals) {}

  Flow Create();

 private:
  TutorialFlows& _flows;
  ScreenSteps& _screen;
  ecs::GameContext& _game;
  engine::compose::SignalBus& _signals;
};

}  // namespace tutorial
