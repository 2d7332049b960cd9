/*
 * Passes the entity's area mask to the NavigationSurface on the same object, and builds that
 * surface on request.
 */
#include "game/interaction/views/NavMeshAreaView.h"

#include "engine/base/Errors.h"
#include "engine/navigation/NavigationSurface.h"

namespace game::interaction {

void NavMeshAreaView::OnCreated() {
  _surface = Owner().Get<engine::navigation::NavigationSurface>();
  // The other methods use _surface without a check.
  if (!_surface) throw engine::Error("A NavMeshAreaView needs a NavigationSurface");
}

void NavMeshAreaView::OnLink(ecs::GameEntity& entity) {
  ObjectView::OnLink(entity);
  Hear(entity.SubscribeBakeNavMeshListener(*this));
  Hear(entity.SubscribeNavMeshAreaMaskListener(*this));
  if (entity.hasNavMeshAreaMask()) _surface->SetArea(entity.navMeshAreaMask().Value);
}

void NavMeshAreaView::OnBakeNavMesh(ecs::GameEntity& entity) {
  // Taking the flag off makes it a request for one build, which can be set again later.
  entity.isBakeNavMesh(false);
  _surface->Build();
}

void NavMeshAreaView::OnNavMeshAreaMask(ecs::GameEntity&, int value) {
  _surface->SetArea(value);
}

}  // namespace game::interaction
