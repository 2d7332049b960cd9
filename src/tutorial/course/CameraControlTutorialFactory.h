/*
 * Declares the factory for the lesson on turning the view, which holds what the flow is built
 * from.
 */
#pragma once

#include "tutorial/course/TutorialFlows.h"

namespace ecs {
class GameContext;
class InputContext;
}  // namespace ecs
namespace ui::hud {
class TouchpadView;
}

namespace tutorial {

class ScreenSteps;

// The player turns his view.
class CameraControlTutorialFactory {
 public:
  CameraControlTutorialFactory(TutorialFlows& flows, ScreenSteps& screen, ui::hud::TouchpadView& touchpad,
                               ecs::GameContext& game, ecs::InputContext& input)
      : _flows(flows), _screen(screen), _touchpad(touchpad), _game(game), _input(input) {}

  Flow Create();

 private:
  // These are references and not owned, so what is passed in must outlive the factory.
  TutorialFlows& _flows;
  ScreenSteps& _screen;
  ui::hud::TouchpadView& _touchpad;
  // The condition reads the player's rotation from the game and the side of the swipe from the
  // input.
  ecs::GameContext& _game;
  ecs::InputContext& _input;
};

}  // namespace tutorial
