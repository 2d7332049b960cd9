/*
 * Joins the touchpad to the game's input. The controller is ticked from outside and keeps only
 * references, so the view and the input context must outlive it.
 */
#pragma once

#include "engine/compose/Driven.h"
#include "ui/framework/UiController.h"
#include "ui/hud/TouchpadView.h"

namespace ecs {
class InputContext;
}

namespace ui::hud {

class TouchpadViewController : public UiController<TouchpadView>, public engine::compose::ITickable {
 public:
  TouchpadViewController(TouchpadView& view, ecs::InputContext& input) : UiController(view), _input(input) {}
  void Tick() override;

 private:
  ecs::InputContext& _input;
};

}  // namespace ui::hud
