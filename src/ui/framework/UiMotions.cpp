#include "ui/framework/UiMotions.h"

#include "engine/base/Errors.h"
#include "engine/canvas/Motions.h"
#include "engine/tween/Motions.h"

namespace ui {
namespace {

constexpr float SlideSeconds = 0.4f;

}  // namespace

using engine::Vector2;
using engine::canvas::Rectangle;
using engine::canvas::SlideTo;
using engine::tween::Ease;
using engine::tween::Tween;

Tween FadeIn(Rectangle& rectangle, engine::canvas::Group& group) {
  group.Alpha = 0;
  return engine::tween::Sequence()
      .Append(engine::tween::PunchScale(rectangle.Owner()))
      .Join(engine::canvas::FadeTo(group, 1, 0.5f));
}

Tween CollapseAnimation(Rectangle& rectangle, EAnimationTarget target) {
  Vector2 to = rectangle.AnchoredPosition();
  const engine::Rect area = rectangle.Area();
  switch (target) {
    case EAnimationTarget::Left:
      to.X = -area.Width;
      break;
    case EAnimationTarget::Right:
      to.X = area.Width;
      break;
    case EAnimationTarget::Up:
      to.Y = area.Height;
      break;
    case EAnimationTarget::Down:
      to.Y = -area.Height;
      break;
    default:
      throw engine::OutOfRangeError("target");
  }
  return SlideTo(rectangle, to, SlideSeconds).With(Ease::BackIn());
}

Tween ExpandAnimation(Rectangle& rectangle, EAnimationTarget target) {
  Vector2 to = rectangle.AnchoredPosition();
  const float width = rectangle.Area().Width;
  switch (target) {
    case EAnimationTarget::Left:
    case EAnimationTarget::Right:
      rectangle.SetAnchoredPosition({target == EAnimationTarget::Left ? width : -width, to.Y});
      to.X = 0;
      break;
    case EAnimationTarget::Up:
    case EAnimationTarget::Down:
      to.Y = 0;
      break;
    default:
      throw engine::OutOfRangeError("target");
  }
  return SlideTo(rectangle, to, SlideSeconds).With(Ease::BackOut());
}

}  // namespace ui
