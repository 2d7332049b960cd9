#pragma once

#include "ecs/model/ObjectType.h"
#include "tutorial/course/TutorialFlows.h"

namespace ecs {
class GameContext;
}

namespace tutorial {

class ScreenSteps;
class WorldSteps;

// The player uses up a tree, a boulder or another resource. One that he uses up before he is asked counts as
// well.
class HarvestTutorialFactory {
 public:
  HarvestTutorialFactory(TutorialFlows& flows, ScreenSteps& screen, WorldSteps& world, ecs::GameContext& game)
      : _flows(flows), _screen(screen), _world(world), _game(game) {}

  Flow Create(ETutorialType tutorialType, ecs::ObjectType resourceType);

 private:
  TutorialFlows& _flows;
  ScreenSteps& _screen;
  WorldSteps& _world;
  ecs::GameContext& _game;
};

}  // namespace tutorial
