/*
 * Builds tweens that read and write the local transform of an object. Their functions hold the
 * object by reference, so each tween must be tied to it with For, which keeps it from being
 * stepped once the object is gone.
 */
#include "engine/tween/Motions.h"

#include <algorithm>
#include <cmath>
#include <utility>

#include "engine/base/Maths.h"

namespace engine::tween {

using scene::Object;

Tween MoveTo(Object& object, Vector3 localPosition, float seconds) {
  return ChangeTo([&] { return object.LocalPosition(); }, [&](Vector3 now) { object.SetLocalPosition(now); },
                  localPosition, seconds)
      .For(object);
}

Tween ScaleTo(Object& object, Vector3 localScale, float seconds) {
  return ChangeTo([&] { return object.LocalScale(); }, [&](Vector3 now) { object.SetLocalScale(now); },
                  localScale, seconds)
      .For(object);
}

Tween PunchScale(Object& object, Punch punch) {
  const auto shown = std::make_shared<Vector3>();
  // Counts half waves: 0.5 seconds at 10 per second give 5, and a very short punch still gets 2,
  // one to each side.
  const float swings = std::max(2.0f, std::floor(punch.Seconds * punch.SwingsPerSecond));
  return Change(punch.Seconds,
                [=, &object](float way) {
                  // The sine of a whole number of half waves may miss 0 by rounding, so the end is
                  // set to exactly 0.
                  const float wave = way < 1 ? (1 - way) * std::sin(Pi * swings * way) : 0;
                  const Vector3 by = punch.By * (wave < 0 ? wave * punch.Elasticity : wave);
                  // Only its own part: several quick punches must not leave the object larger.
                  object.SetLocalScale(object.LocalScale() + by - std::exchange(*shown, by));
                })
      .With(Ease::Linear())
      .For(object);
}

}  // namespace engine::tween
