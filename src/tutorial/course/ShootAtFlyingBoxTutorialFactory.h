/*
 * Declares a factory that holds references to its services and builds a new flow on each call. The
 * services have to outlive the factory, and the flows too, since their actions may refer to them.
 */
#pragma once

#include "tutorial/course/TutorialFlows.h"

namespace ecs {
class GameContext;
}
namespace ui::hud {
class InteractView;
}

namespace tutorial {

class ScreenSteps;
class WorldSteps;

// The player shoots down a flying box.
class ShootAtFlyingBoxTutorialFactory {
 public:
  ShootAtFlyingBoxTutorialFactory(TutorialFlows& flows, ScreenSteps& screen, WorldSteps& world,
                                  ecs::GameContext& game, engine::compose::SignalBus& signals,
                                  ui::hud::InteractView& interact)
      : _flows(flows), _screen(screen), _world(world), _game(game), _signals(signals), _interact(interact) {}

  // Null when the stored progress is already complete; a missing box doesn't make it null.
  Flow Create(ETutorialType tutorialType);

 private:
  TutorialFlows& _flows;
  ScreenSteps& _screen;
  WorldSteps& _world;
  ecs::GameContext& _game;
  engine::compose::SignalBus& _signals;
  ui::hud::InteractView& _interact;
};

}  // namespace tutorial
