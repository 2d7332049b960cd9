#include "tutorial/steps/Highlights.h"

#include "engine/canvas/Canvas.h"
#include "ui/framework/FingerTutorialView.h"

namespace tutorial {
namespace {

using engine::Vector3;
using engine::canvas::Canvas;

constexpr engine::Color Green{0, 1, 0, 1};
constexpr float Reach = 100;  // room that the hand needs beside the element, in units of the canvas
constexpr float Overlap = 4;  // of the fingertips and the element

// The hand comes from the right. Near an edge of the screen it comes from another side.
float TurnFor(Vector3 middle, const Canvas& canvas) {
  const bool isAtRight = middle.X + Reach >= canvas.Width() / 2;
  const bool isAtBottom = middle.Y - Reach <= -Canvas::Height / 2;
  if (isAtRight) return isAtBottom ? -180 : -90;
  return isAtBottom ? -270 : 0;
}

}  // namespace

void AFingerElementHighlight::Highlight() {
  if (_finger) return;
  _finger = _templates.CreateFrom("Panels", "FingerTutorialView", &Owner().Root());
  _finger->Get<ui::FingerTutorialView>()->SetTrigger(engine::animation::Animator::Id(_trigger));
  _finger->SetActive(false);
}

void AFingerElementHighlight::Reset() {
  Owner().Remove(*this);
}

// The fingertips touch the edge of the element, so that its words and the name of its key can be read.
void AFingerElementHighlight::OnLateUpdate() {
  const auto* canvas = Owner().GetAbove<Canvas>();
  const auto* rectangle = Owner().Get<engine::canvas::Rectangle>();
  if (!_finger || !canvas || !rectangle) return;
  const engine::Rect area = rectangle->Area();
  const engine::Vector2 middle = area.Center();
  const engine::Quaternion turn =
      engine::Quaternion::Euler(0, 0, TurnFor(Owner().ToWorld({middle.X, middle.Y, 0}), *canvas));
  const Vector3 side = turn * Vector3::Right();
  const Vector3 tip{middle.X + side.X * (area.Width / 2 - Overlap),
                    middle.Y + side.Y * (area.Height / 2 - Overlap), 0};
  _finger->SetPose(Owner().ToWorld(tip), turn);
  _finger->SetActive(_isPlaced);
  _isPlaced = true;
}

void AFingerElementHighlight::OnDisabled() {
  _isPlaced = false;
  if (_finger) _finger->SetActive(false);
}

void AFingerElementHighlight::OnDestroyed() {
  if (_finger) _finger->Destroy();
}

void FrameElementHighlight::Highlight() {
  if (!_frame) _frame = _templates.CreateFrom("Panels", "FrameElementHighlight", &Owner());
}

void FrameElementHighlight::Reset() {
  Owner().Remove(*this);
}

void FrameElementHighlight::OnDestroyed() {
  if (_frame) _frame->Destroy();
}

void ImageColorHighlight::OnCreated() {
  _image = Owner().Get<engine::canvas::ImageView>();
  if (_image) _initialColor = _image->Color;
}

void ImageColorHighlight::Highlight() {
  if (_image) _image->Color = Green;
}

void ImageColorHighlight::Reset() {
  if (_image) _image->Color = _initialColor;
}

}  // namespace tutorial
