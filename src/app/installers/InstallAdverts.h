#pragma once

#include "engine/compose/Container.h"
#include "engine/scene/Object.h"

namespace app {

// Adverts that the player watches for a reward, and the windows in which he waits for them and agrees to
// them. The network is one for the whole process.
void InstallAdvertNetwork(engine::compose::Container& project);
void InstallAdverts(engine::compose::Container& game);
void InstallAdvertPanel(engine::compose::Container& game, engine::scene::Object& canvas);

}  // namespace app
