/*
 * Keeps the navigation obstacle on the same object, if it has one, as large as the entity's
 * bounds.
 */
#include "game/interaction/views/FurnitureContainerView.h"

#include "engine/navigation/NavigationObstacle.h"

namespace game::interaction {

void FurnitureContainerView::OnLink(ecs::GameEntity& entity) {
  ObjectView::OnLink(entity);
  Hear(entity.SubscribeBoundsListener(*this));
  // Applies bounds that the entity already has, without waiting for a change.
  if (entity.hasBounds()) OnBounds(entity, entity.bounds().Value);
}

void FurnitureContainerView::OnBounds(ecs::GameEntity&, engine::Bounds value) {
  if (auto* obstacle = Owner().Get<engine::navigation::NavigationObstacle>()) obstacle->SetBox(value);
}

}  // namespace game::interaction
