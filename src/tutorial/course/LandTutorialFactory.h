#pragma once

#include "tutorial/course/TutorialFlows.h"

namespace ecs {
class ActionContext;
class GameContext;
}  // namespace ecs
namespace ui::hud {
class InteractView;
}

namespace tutorial {

class ScreenSteps;
class WorldSteps;

// The player lands the balloon by its handle. He can do nothing else meanwhile.
class LandTutorialFactory {
 public:
  LandTutorialFactory(TutorialFlows& flows, ScreenSteps& screen, WorldSteps& world, ecs::GameContext& game,
                      ecs::ActionContext& action, ui::hud::InteractView& interact)
      : _flows(flows), _screen(screen), _world(world), _game(game), _action(action), _interact(interact) {}

  // Null also when there is no balloon.
  Flow Create(std::unique_ptr<ICondition> startCondition);

 private:
  TutorialFlows& _flows;
  ScreenSteps& _screen;
  WorldSteps& _world;
  ecs::GameContext& _game;
  ecs::ActionContext& _action;
  ui::hud::InteractView& _interact;
};

}  // namespace tutorial
