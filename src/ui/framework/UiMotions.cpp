/*
 * Builds the tweens that show, hide and slide panels, and gives buttons their swing. The panel
 * functions set a starting state where they need one and return a tween for the caller to play.
 * The button effect instead plays its own tween, through the Tweens it was given.
 */
#include "ui/framework/UiMotions.h"

#include "engine/base/Errors.h"
#include "engine/canvas/Motions.h"
#include "engine/tween/Motions.h"

namespace ui {
namespace {

constexpr float SlideSeconds = 0.4f;

// Swings a button at each click. It is a script of the button, so it is destroyed with it.
struct ClickEffect : engine::scene::Script {
  explicit ClickEffect(engine::tween::Tweens& tweens) : Tweens(tweens) {}

  void Play() {
    Swing.Kill(engine::tween::Stop::AtItsEnd);  // else quick clicks would leave the button larger
    Swing = Tweens.Play(engine::tween::PunchScale(Owner()));
  }

  engine::tween::Tweens& Tweens;
  engine::tween::Tween Swing;
  engine::Subscription Click;
};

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
      // The size replaces the coordinate and is not added to it: a panel 300 wide goes to X -300,
      // wherever it stood, and keeps its Y.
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
      // The panel jumps to its starting place at once, before the tween is played. At a width of
      // 300, Left starts at X 300 and slides left to 0, while Right starts at -300 and slides
      // right.
      rectangle.SetAnchoredPosition({target == EAnimationTarget::Left ? width : -width, to.Y});
      to.X = 0;
      break;
    case EAnimationTarget::Up:
    case EAnimationTarget::Down:
      // No starting place is set here: the panel slides to Y 0 from wherever it is, such as where
      // CollapseAnimation left it.
      to.Y = 0;
      break;
    default:
      throw engine::OutOfRangeError("target");
  }
  return SlideTo(rectangle, to, SlideSeconds).With(Ease::BackOut());
}

void AddEffectOnButton(engine::canvas::Button& button, engine::tween::Tweens& tweens) {
  auto& effect = button.Owner().Add<ClickEffect>(tweens);
  // The lambda refers to the effect, so the subscription is stored in that same script and does
  // not outlive it.
  effect.Click = button.Clicked().On([&effect] { effect.Play(); });
}

void EnableButtonEffects(engine::scene::Object& panel, engine::tween::Tweens& tweens) {
  for (auto* button : panel.GetBelow<engine::canvas::Button>(engine::scene::Search::Active))
    AddEffectOnButton(*button, tweens);
}

}  // namespace ui
