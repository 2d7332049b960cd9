#include "game/interaction/views/BalloonHandleView.h"

#include "engine/animation/Animator.h"

namespace game::interaction {

using engine::animation::Animator;

void BalloonHandleView::OnUsed(ecs::GameEntity& entity) {
  UsableView::OnUsed(entity);
  Pull(true);
}

void BalloonHandleView::OnUsedRemoved(ecs::GameEntity& entity) {
  UsableView::OnUsedRemoved(entity);
  Pull(false);
}

void BalloonHandleView::Pull(bool isUp) {
  static const auto used = Animator::Id("Used");
  if (Animator* animator = Owner().Get<Animator>()) animator->SetFlag(used, isUp);
}

}  // namespace game::interaction
