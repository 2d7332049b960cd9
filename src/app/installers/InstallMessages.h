#pragma once

#include "engine/compose/Container.h"
#include "engine/scene/Object.h"

namespace app {

// The alert, which both the menu and the game have.
void InstallAlertPanel(engine::compose::Container& scene, engine::scene::Object& canvas);

// The pop-ups that tell the player something, or ask him.
void InstallMessagePanels(engine::compose::Container& game, engine::scene::Object& canvas);

}  // namespace app
