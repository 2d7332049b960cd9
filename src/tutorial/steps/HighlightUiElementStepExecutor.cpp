/*
 * Puts a tapping hand on a named element and moves it along in each frame. Execute finds the
 * element, makes the hand and starts Follow; Reset stops that before it destroys the hand.
 */
#include "tutorial/steps/HighlightUiElementStepExecutor.h"

#include "engine/base/Errors.h"
#include "engine/canvas/Canvas.h"
#include "ui/framework/FingerTutorialView.h"

namespace tutorial {
namespace {

using engine::canvas::Canvas;

constexpr float Reach = 100;  // the hand needs so much room to the right of the place, and below it

// Near an edge of the screen the hand comes from another side.
float TurnFor(engine::Vector3 place, const Canvas& canvas) {
  // The place is measured from the middle of the screen: on a canvas 1000 wide, X = 420 gives 520
  // >= 500, so the hand turns away from the right edge.
  const bool isAtRight = place.X + Reach >= canvas.Width() / 2;
  const bool isAtBottom = place.Y - Reach <= -Canvas::Height / 2;
  if (isAtRight) return isAtBottom ? -180 : -90;
  return isAtBottom ? -270 : 0;
}

}  // namespace

void HighlightUiElementStepExecutor::Execute() {
  // A second Execute must not leave the first hand behind.
  Reset();
  _element = _view.GetCustomObjectByName(_uiElementName);
  if (!_element) throw engine::ArgumentError("Ui Element does not exist: " + _uiElementName);
  _finger = _templates.CreateFrom("Panels", "FingerTutorialView", &_element->Root());
  _finger->Get<ui::FingerTutorialView>()->SetTrigger(engine::animation::Animator::Id("MoveCenter"));
  _following = _scheduler.EveryFrame([this] { Follow(); });
  // Called at once, too, so that the hand need not wait for a later frame to get its place.
  Follow();
}

void HighlightUiElementStepExecutor::Reset() {
  _following.End();
  if (_finger) _finger->Destroy();
}

void HighlightUiElementStepExecutor::Follow() {
  if (!_element || !_finger) return;
  _finger->SetActive(_element->IsActive());
  const auto* canvas = _element->GetAbove<Canvas>();
  const auto* rectangle = _element->Get<engine::canvas::Rectangle>();
  if (!canvas || !rectangle) return;
  const engine::Vector2 middle = rectangle->Area().Center();
  const engine::Vector3 place = _element->ToWorld({middle.X, middle.Y, 0});
  _finger->SetPose(place, engine::Quaternion::Euler(0, 0, TurnFor(place, *canvas)));
}

}  // namespace tutorial
