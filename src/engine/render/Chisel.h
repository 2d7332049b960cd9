#pragma once

#include "engine/render/Solid.h"

// What happens to a solid after it has been made, while it still stands on the origin.
namespace engine::render {

// The top becomes wider or narrower than the underside.
void Taper(Solid& solid, Vector2 top);

// The top leans by so many degrees; 0 is forward, 90 right.
void Bend(Solid& solid, float degrees, float towards);

// Takes a piece off and closes what is left with a new face, unless the solid is hollow.
void CutOff(Solid& solid, const Cut& cut, int newSide, bool isHollow);

// After a cut: what is left stands on the ground again.
void SetDown(Solid& solid);

}  // namespace engine::render
