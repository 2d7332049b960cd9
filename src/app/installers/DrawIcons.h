#pragma once

#include "engine/compose/Container.h"

namespace app {

// Draws the small pictures of all things from their models, so that a thing and its icon never differ.
void DrawIcons(engine::compose::Container& scene);

}  // namespace app
