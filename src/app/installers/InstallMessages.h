#pragma once

#include "engine/compose/Container.h"
#include "engine/scene/Object.h"

namespace app {

// The pop-ups that tell the player something, or ask him.
void InstallMessagePanels(engine::compose::Container& game, engine::scene::Object& canvas);

}  // namespace app
