#pragma once

#include "engine/render/Solid.h"

// Changes the shape of a solid that stands on the origin.
namespace engine::render {

// The top becomes wider or narrower than the underside.
void Taper(Solid& solid, Vector2 top);

// The top leans by so many degrees; 0 is forward, 90 right.
void Bend(Solid& solid, float degrees, float towards);

// Cuts a piece off. A new face closes the rest, unless the solid is hollow.
void CutOff(Solid& solid, const Cut& cut, int newSide, bool isHollow);

// Moves the solid down until it stands on the ground, after a cut.
void SetDown(Solid& solid);

}  // namespace engine::render
