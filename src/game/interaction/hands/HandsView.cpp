#include "game/interaction/hands/HandsView.h"

#include <cmath>

#include "engine/base/Maths.h"

namespace game::interaction {

using engine::Quaternion;
using engine::Vector3;

namespace {

constexpr float CatchingUp = 12;  // shares of what is left, a second
constexpr float StepLength = 1.1f;
constexpr float FullPace = 4;  // at which he swings his hands as far as he does
constexpr float Fastest = 20;  // whoever is faster is carried, not walking

}  // namespace

void HandsView::OnStart() {
  _followed = Owner().Parent()->Rotation();
  _lastPosition = Owner().Parent()->Position();
}

void HandsView::OnUpdate() {
  const engine::scene::Object& eyes = *Owner().Parent();
  const float seconds = _clock.DeltaTime();
  _followed = Slerp(_followed, eyes.Rotation(), 1 - std::exp(-CatchingUp * seconds));
  Owner().SetLocalRotation(Slerp({}, eyes.Rotation().Inverse() * _followed, Lag));
  Owner().SetLocalPosition(Swing(eyes.Position(), seconds) * Owner().LocalScale().X);
}

Vector3 HandsView::Swing(Vector3 position, float seconds) {
  const float way = (position - std::exchange(_lastPosition, position)).Flat().Length();
  if (seconds <= 0) return {};
  const float pace = way / seconds;
  const bool walks = pace < Fastest;
  _pace += ((walks ? pace : 0) - _pace) * (1 - std::exp(-CatchingUp * seconds));
  if (walks) _way += way;
  const float phase = _way / StepLength * engine::Pi;
  const float width = Step * engine::Clamp01(_pace / FullPace);
  return {width * std::sin(phase), -width * 0.6f * std::abs(std::cos(phase)), 0};
}

}  // namespace game::interaction
