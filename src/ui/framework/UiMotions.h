#pragma once

#include "engine/canvas/Button.h"
#include "engine/canvas/Group.h"
#include "engine/canvas/Rectangle.h"
#include "engine/tween/Tweens.h"

// Animations that show and hide panels, made of those in engine/canvas/Motions.h and engine/tween/Motions.h.
//
//   _tweens.Play(FadeIn(*View.Body, *View.Group).OnComplete([this] { … }));
namespace ui {

ENUM(EAnimationTarget, Left, Right, Up, Down)

// Becomes visible with a small swing. The group is invisible at once.
engine::tween::Tween FadeIn(engine::canvas::Rectangle& rectangle, engine::canvas::Group& group);

// Slides out of its place by its own size, and back.
engine::tween::Tween CollapseAnimation(engine::canvas::Rectangle& rectangle, EAnimationTarget target);
engine::tween::Tween ExpandAnimation(engine::canvas::Rectangle& rectangle, EAnimationTarget target);

// Makes a button swing a little at each click; the second does so for all active buttons below an object.
void AddEffectOnButton(engine::canvas::Button& button, engine::tween::Tweens& tweens);
void EnableButtonEffects(engine::scene::Object& panel, engine::tween::Tweens& tweens);

}  // namespace ui
