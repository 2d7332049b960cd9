/*
 * Keeps the handle's animation and colliders in step with the used flag of its entity, both on
 * linking and on each later change.
 */
#include "game/interaction/views/BalloonHandleView.h"

#include "engine/animation/Animator.h"
#include "engine/physics/Collider.h"

namespace game::interaction {

using engine::animation::Animator;

void BalloonHandleView::OnLink(ecs::GameEntity& entity) {
  UsableView::OnLink(entity);
  // Linking may meet an entity that is already used, so the present state is applied without
  // waiting for a change.
  Pull(entity.isUsed());
}

void BalloonHandleView::OnUsed(ecs::GameEntity& entity) {
  UsableView::OnUsed(entity);
  Pull(true);
}

void BalloonHandleView::OnUsedRemoved(ecs::GameEntity& entity) {
  UsableView::OnUsedRemoved(entity);
  Pull(false);
}

void BalloonHandleView::Pull(bool isUp) {
  // Looked up once and shared by all handles.
  static const auto used = Animator::Id("Used");
  if (Animator* animator = Owner().Get<Animator>()) animator->SetFlag(used, isUp);
  const auto places = Owner().GetBelow<engine::physics::Collider>();
  // Pulled up, only collider 1 is on; otherwise it is off and collider 0 is on. The order of the
  // colliders below the owner therefore matters.
  for (std::size_t i = 0; i < places.size(); ++i) places[i]->SetEnabled((i == 1) == isUp);
}

}  // namespace game::interaction
