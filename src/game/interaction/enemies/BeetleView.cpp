#include "game/interaction/enemies/BeetleView.h"

#include "engine/navigation/NavigationAgent.h"
#include "game/interaction/enemies/EnemyVoice.h"

namespace game::interaction {

using engine::animation::Animator;

void BeetleView::OnLateUpdate() {
  static const auto aside = Animator::Id("X"), ahead = Animator::Id("Y");
  AAiView::OnLateUpdate();
  const engine::Vector3 velocity = Owner().Rotation().Inverse() * _agent->Velocity();
  _animator->SetNumber(aside, velocity.X);
  _animator->SetNumber(ahead, velocity.Z);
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
