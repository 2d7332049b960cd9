#pragma once

#include "engine/compose/Container.h"

namespace app {

// What makes the world's objects shine, splinter and come back: their light, and the pools of their views.
void InstallViews(engine::compose::Container& game);

}  // namespace app
