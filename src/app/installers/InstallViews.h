#pragma once

#include "engine/compose/Container.h"

namespace app {

// The pools of the world's views, their highlights and their effects.
void InstallViews(engine::compose::Container& game);

}  // namespace app
