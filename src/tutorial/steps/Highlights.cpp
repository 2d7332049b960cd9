#include "tutorial/steps/Highlights.h"

#include "engine/canvas/Canvas.h"
#include "ui/framework/FingerTutorialView.h"

namespace tutorial {
namespace {

using engine::Vector3;
using engine::canvas::Canvas;

constexpr engine::Color Green{0, 1, 0, 1};
constexpr float Length = 190;  // of the hand with its way, in units of the canvas
constexpr float Overlap = 4;   // of the fingertips and the element

// The hand comes from the right, else from below or from the left, so that all of it is on the screen.
float TurnFor(Vector3 bottomRight, const Canvas& canvas) {
  const bool hasRoomAtRight = bottomRight.X + Length < canvas.Width() / 2;
  const bool hasRoomBelow = bottomRight.Y - Length > -canvas.Height() / 2;
  if (hasRoomAtRight) return 0;
  return hasRoomBelow ? -90 : -180;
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
  const Vector3 bottomRight = Owner().ToWorld({area.Right(), area.Y, 0});
  const engine::Quaternion turn = engine::Quaternion::Euler(0, 0, TurnFor(bottomRight, *canvas));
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
