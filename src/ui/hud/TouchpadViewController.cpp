/*
 * Hands the finger's velocity to the game's input on each tick in which the view has input.
 */
#include "ui/hud/TouchpadViewController.h"

#include "ecs/model/InputContext.h"
#include "ecs/model/input/RotateVelocity.h"
#include "game/world/VectorExtensions.h"

namespace ui::hud {

void TouchpadViewController::Tick() {
  if (View.HasInput) _input.ReplaceRotateVelocity(game::world::To3D(View.Velocity));
}

}  // namespace ui::hud
