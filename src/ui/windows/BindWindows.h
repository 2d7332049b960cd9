#pragma once

#include "engine/compose/Container.h"

namespace ui::windows {

// All windows of the game scene. Each is made when it first opens.
void BindWindows(engine::compose::Container& scene);

}  // namespace ui::windows
