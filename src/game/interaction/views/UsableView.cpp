/*
 * Finds the shape to light up, prepares the effects and subscribes to the entity's events.
 */
#include "game/interaction/views/UsableView.h"

#include "game/interaction/Shape.h"
#include "game/interaction/views/Fx.h"

namespace game::interaction {

void UsableView::OnCreated() {
  _renderer = MainShape(Owner());
  InitFx(*_fxHelper, EffectsRoot ? *EffectsRoot : Owner());
}

void UsableView::OnLink(ecs::GameEntity& entity) {
  LinkableView::OnLink(entity);
  Hear(entity.SubscribeUsedListener(*this));
  // The end of each state is heard too, or effects and light would stay on.
  Hear(entity.SubscribeUsedRemovedListener(*this));
  Hear(entity.SubscribeInteractingListener(*this));
  Hear(entity.SubscribeInteractingRemovedListener(*this));
}

}  // namespace game::interaction
