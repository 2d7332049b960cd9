#pragma once

#include "app/ResourceSubstitute.h"

namespace app {

// Oases and what lies in them, flying boxes, and what it takes to stay alive.
void InstallOases(engine::compose::Container& game, const ResourceSubstitute& substitutes);

}  // namespace app
