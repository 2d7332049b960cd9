#include "game/interaction/enemies/BeetleView.h"

#include <cmath>
#include <utility>

#include "engine/base/Maths.h"
#include "engine/navigation/NavigationAgent.h"
#include "game/interaction/enemies/EnemyVoice.h"

namespace game::interaction {

using engine::animation::Animator;

namespace {

constexpr float FootRadius = 0.8f;  // metres from the middle of the body

}  // namespace

void BeetleView::OnLateUpdate() {
  static const auto aside = Animator::Id("X"), ahead = Animator::Id("Y"), turn = Animator::Id("Turn");
  AAiView::OnLateUpdate();
  const engine::Vector3 velocity = Owner().Rotation().Inverse() * _agent->Velocity();
  _animator->SetNumber(aside, velocity.X);
  _animator->SetNumber(ahead, velocity.Z);
  _animator->SetNumber(turn, StepsToTurn());
}

// The speed of the feet in metres a second while the beetle turns on the spot; 0 for a turn too slow to be
// seen.
float BeetleView::StepsToTurn() {
  const engine::Vector3 before = std::exchange(_lookedTo, Owner().Forward());
  const float seconds = _clock.WorldDeltaTime();
  if (seconds <= 0) return 0;
  const float speed = AngleAboutUp(before, _lookedTo) * engine::Pi / 180 / seconds * FootRadius;
  return std::abs(speed) < 0.2f ? 0 : speed;
}

void BeetleView::OnDead(ecs::GameEntity& beetle) {
  static const auto die = Animator::Id("Die");
  AAiView::OnDead(beetle);
  SetSolid(false);
  _voice->StopMoving();
  _animator->SetFlag(die, true);
}

AAiView::ParameterId BeetleView::ChooseAttack() {
  static const auto stab = Animator::Id("Stab Attack"), smash = Animator::Id("Smash Attack");
  return OneOf({stab, smash});
}

}  // namespace game::interaction
