#pragma once

#include "ui/framework/WindowBase.h"
#include "ui/hud/indicators/VitalParametersViewController.h"

namespace app::develop {

// The game's own head-up display shows so much that it needs nearly the whole game.
struct GameHudWindowTest : ui::Window<"Gameplay"> {
  void AddControllers() override { AddController<ui::hud::VitalParametersViewController>(); }
};

}  // namespace app::develop
