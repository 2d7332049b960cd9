#pragma once

#include "engine/scene/Object.h"
#include "engine/tween/Tween.h"

// Ready-made changes of scene objects. Each belongs to its object.
namespace engine::tween {

Tween MoveTo(scene::Object& object, Vector3 localPosition, float seconds);
Tween ScaleTo(scene::Object& object, Vector3 localScale, float seconds);

struct Punch {
  Vector3 By = {0.05f, 0.05f, 0.05f};
  float Seconds = 0.5f;
  float SwingsPerSecond = 10;
  float Elasticity = 1;  // how far it swings to the other side: 0 not at all, 1 as far
};
// Swings about its size with less and less force, and ends where it began.
Tween PunchScale(scene::Object& object, Punch punch = {});

}  // namespace engine::tween
