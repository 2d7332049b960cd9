#pragma once

#include "ecs/model/SignalContext.h"
#include "tutorial/course/TutorialFlows.h"

namespace ecs {
class GameContext;
class GameEntity;
}  // namespace ecs

namespace tutorial {

class ScreenSteps;
class WorldSteps;

// The player opens the nearest crate, which costs him nothing. It ends when he closes the crate's window,
// whatever he has taken.
class DropContainerTutorialFactory {
 public:
  DropContainerTutorialFactory(TutorialFlows& flows, ScreenSteps& screen, WorldSteps& world,
                               ecs::GameContext& game, ecs::SignalContext& signal,
                               engine::compose::SignalBus& signals)
      : _flows(flows), _screen(screen), _world(world), _game(game), _signal(signal), _signals(signals) {}

  // Null also when no crate is in reach.
  Flow Create(ETutorialType tutorialType);

 private:
  TutorialFlow::Steps CreateSteps(const ecs::GameEntity& crate, std::unique_ptr<ICondition> closed);

  TutorialFlows& _flows;
  ScreenSteps& _screen;
  WorldSteps& _world;
  ecs::GameContext& _game;
  ecs::SignalContext& _signal;
  engine::compose::SignalBus& _signals;
};

}  // namespace tutorial
