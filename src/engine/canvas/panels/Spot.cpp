/*
 * Splits a spot into one Hold for each axis, which Translator turns into anchors, pivot and size.
 * TopEdge, for example, is stretched across and has the anchor 1 upwards.
 */
#include "engine/canvas/panels/Spot.h"

namespace engine::canvas::panels {

Hold Across(Spot spot) {
  switch (spot) {
    case Spot::Left:
    case Spot::TopLeft:
    case Spot::BottomLeft:
    case Spot::LeftEdge:
      return {0};
    case Spot::Right:
    case Spot::TopRight:
    case Spot::BottomRight:
    case Spot::RightEdge:
      return {1};
    case Spot::Fill:
    case Spot::TopEdge:
    case Spot::BottomEdge:
      return {0.5f, true};
    default:
      // Middle, Top and Bottom: centred at 0.5 and not stretched.
      return {};
  }
}

Hold Up(Spot spot) {
  switch (spot) {
    case Spot::Bottom:
    case Spot::BottomLeft:
    case Spot::BottomRight:
    case Spot::BottomEdge:
      return {0};
    case Spot::Top:
    case Spot::TopLeft:
    case Spot::TopRight:
    case Spot::TopEdge:
      return {1};
    case Spot::Fill:
    case Spot::LeftEdge:
    case Spot::RightEdge:
      return {0.5f, true};
    default:
      // Middle, Left and Right: centred at 0.5 and not stretched.
      return {};
  }
}

}  // namespace engine::canvas::panels
