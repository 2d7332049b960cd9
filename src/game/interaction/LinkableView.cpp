#include "game/interaction/LinkableView.h"

#include "ecs/model/GameContext.h"
#include "ecs/model/game/Transform.h"
#include "engine/base/Errors.h"

namespace game::interaction {

void LinkableView::Link(engine::entities::Entity& entity, engine::entities::Context& context) {
  if (!dynamic_cast<ecs::GameContext*>(&context))
    throw engine::ArgumentError(Owner().Name() + " can't show an entity of the context " +
                                std::string(context.Name()));
  Unlink();
  _entity = &static_cast<ecs::GameEntity&>(entity);
  Hear(entity.OnDestroyed([this] { Release(); }));
  Hear(_entity->SubscribeGameLinkRemovedListener(*this));
  OnLink(*_entity);
}

void LinkableView::Unlink() {
  ecs::GameEntity* const entity = std::exchange(_entity, nullptr);
  _changes.Clear();
  if (!entity || !entity->IsEnabled()) return;
  // The entity lives on and must not refer to this object any more.
  if (entity->hasTransform() && entity->transform().Value == &Owner()) entity->RemoveTransform();
  if (entity->hasLink() && entity->link().View == this) entity->RemoveLink();
}

void LinkableView::Release() {
  Unlink();
  if (Owner().IsAlive()) DestroyObject();
}

void LinkableView::DestroyObject() {
  // Objects below this one show other entities and may belong to a pool, so they are released first.
  for (LinkableView* view : Owner().GetBelow<LinkableView>())
    if (view != this && view->_entity) view->Release();
  Owner().Destroy();
}

void LinkableView::OnLinkRemoved(ecs::GameEntity&) {
  Release();
}

void LinkableView::OnDestroyed() {
  Unlink();
}

}  // namespace game::interaction
