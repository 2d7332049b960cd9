#pragma once

#include "engine/canvas/Button.h"
#include "engine/canvas/Group.h"
#include "engine/canvas/Rectangle.h"
#include "engine/tween/Tweens.h"

// How panels come and go. engine/canvas/Motions.h and engine/tween/Motions.h have the single changes.
//
//   _tweens.Play(FadeIn(*View.Body, *View.Group).OnComplete([this] { … }));
namespace ui {

ENUM(EAnimationTarget, Left, Right, Up, Down)

// Becomes visible with a small swing. The group is invisible at once.
engine::tween::Tween FadeIn(engine::canvas::Rectangle& rectangle, engine::canvas::Group& group);

// Slides out of its place by its own size, and back.
engine::tween::Tween CollapseAnimation(engine::canvas::Rectangle& rectangle, EAnimationTarget target);
engine::tween::Tween ExpandAnimation(engine::canvas::Rectangle& rectangle, EAnimationTarget target);

}  // namespace ui
