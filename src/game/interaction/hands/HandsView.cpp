#include "game/interaction/hands/HandsView.h"

#include <cmath>

#include "engine/base/Maths.h"
#include "game/interaction/hands/IItemHandler.h"

namespace game::interaction {

using engine::Quaternion;
using engine::Vector3;

namespace {

constexpr float RaisingTime = 0.25f;
constexpr float Lowest = 0.5f;    // metres below their place, out of sight
constexpr float CatchingUp = 12;  // shares of what is left, a second
constexpr float StepLength = 1.1f;
constexpr float FullPace = 4;  // metres a second; the hands swing no farther above it
constexpr float Fastest = 20;  // above this speed the player is being carried

}  // namespace

void HandsView::OnStart() {
  _followed = Owner().Parent()->Rotation();
  _lastPosition = Owner().Parent()->Position();
}

void HandsView::OnLateUpdate() {
  const engine::scene::Object& eyes = *Owner().Parent();
  const float seconds = _clock.WorldDeltaTime();
  _followed = Slerp(_followed, eyes.Rotation(), 1 - std::exp(-CatchingUp * seconds));
  Owner().SetLocalRotation(Slerp({}, eyes.Rotation().Inverse() * _followed, Lag));
  const Vector3 offset = Swing(eyes.Position(), seconds) - Vector3::Up() * Raise(seconds);
  Owner().SetLocalPosition(offset * Owner().LocalScale().X);
}

// Returns how far the hands are still below their place.
float HandsView::Raise(float seconds) {
  const ItemInHand* const held = _itemHandler.GetAttachedItem(EItemPlace::RightHand).Item;
  if (held != std::exchange(_held, held)) _raised = 0;
  _raised = engine::Clamp01(_raised + seconds / RaisingTime);
  return Lowest * (1 - _raised) * (1 - _raised);
}

Vector3 HandsView::Swing(Vector3 position, float seconds) {
  const float way = (position - std::exchange(_lastPosition, position)).Flat().Length();
  if (seconds > 0) {  // else they stay where they are, in the middle of a step
    const float pace = way / seconds;
    const bool walks = pace < Fastest;
    _pace += ((walks ? pace : 0) - _pace) * (1 - std::exp(-CatchingUp * seconds));
    if (walks) _way += way;
  }
  const float phase = _way / StepLength * engine::Pi;
  const float width = Step * engine::Clamp01(_pace / FullPace);
  return {width * std::sin(phase), -width * 0.6f * std::abs(std::cos(phase)), 0};
}

}  // namespace game::interaction
