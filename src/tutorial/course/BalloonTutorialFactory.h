#pragma once

#include "tutorial/course/TutorialFlows.h"

namespace ecs {
class GameContext;
}

namespace tutorial {

class ScreenSteps;
class WorldSteps;

// The first flight, in two tutorials: taking off, and the way until the fuel is used up.
class BalloonTutorialFactory {
 public:
  BalloonTutorialFactory(TutorialFlows& flows, ScreenSteps& screen, WorldSteps& world, ecs::GameContext& game)
      : _flows(flows), _screen(screen), _world(world), _game(game) {}

  Flow CreateStartFly();
  Flow CreateFly();

 private:
  TutorialFlows& _flows;
  ScreenSteps& _screen;
  WorldSteps& _world;
  ecs::GameContext& _game;
};

}  // namespace tutorial
