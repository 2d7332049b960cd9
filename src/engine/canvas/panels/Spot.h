#pragma once

#include "engine/base/EnumNames.h"

namespace engine::canvas::panels {

// A place in the parent. Along an Edge, and with Fill, an element is as long as the parent.
ENUM(Spot, Fill, Middle, Top, Bottom, Left, Right, TopLeft, TopRight, BottomLeft, BottomRight, TopEdge,
     BottomEdge, LeftEdge, RightEdge)

// What a spot says of one axis.
struct Hold {
  float Anchor = 0.5f;  // 0 is left or bottom, 1 right or top
  bool IsStretched = false;
};
Hold Across(Spot spot);
Hold Up(Spot spot);

}  // namespace engine::canvas::panels
