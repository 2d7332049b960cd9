#pragma once

#include "Recipes.h"
#include "Synthesis.h"

namespace sounds {

constexpr int MusicRate = 22050;

// Plucked strings over a low drone. It lasts three minutes, and begins and ends in silence.
// Throws an engine::Error for a note or a phrase that it cannot read.
Samples Make(const Track& track);

}  // namespace sounds
