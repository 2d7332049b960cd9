#pragma once

#include "Recipes.h"
#include "Synthesis.h"

namespace sounds {

// The same recipe always gives the same sound.
Samples Make(const Effect& effect);

}  // namespace sounds
