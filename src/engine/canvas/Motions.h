#pragma once

#include "engine/canvas/Graphic.h"
#include "engine/canvas/Group.h"
#include "engine/canvas/Rectangle.h"
#include "engine/canvas/TextView.h"
#include "engine/tween/Motions.h"

// Ready-made changes of elements. Each belongs to the script that it changes.
namespace engine::canvas {

tween::Tween FadeTo(Group& group, float alpha, float seconds);
tween::Tween FadeTo(Graphic& graphic, float alpha, float seconds);
tween::Tween SlideTo(Rectangle& rectangle, Vector2 anchoredPosition, float seconds);
// Letter by letter over what stood there; tags are never seen half.
tween::Tween TypeText(TextView& view, std::string text, float seconds);

}  // namespace engine::canvas
