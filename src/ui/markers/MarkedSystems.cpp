#include "ui/markers/MarkedSystems.h"

#include "ecs/model/MarkerMatcher.h"
#include "ecs/model/common/Owner.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/game/Marked.h"
#include "ui/markers/MarkerExtensions.h"

namespace ui::markers {

using engine::entities::EntitySpan;

namespace {

constexpr float OverTheThing = 85;

void DestroyMarkersOf(const ecs::GameEntity& thing, ecs::MarkerContext& markers) {
  for (ecs::MarkerEntity& marker : markers.GetEntitiesWithOwner(thing.uid().Value)) marker.isDestroyed(true);
}

}  // namespace

void AddMarkerSystem::React(EntitySpan<ecs::GameEntity> things) {
  for (const ecs::GameEntity& thing : things) {
    DestroyMarkersOf(thing, _markers);
    CreateMarker(_markers, _uids, thing.marked().Info, thing.uid().Value, OverTheThing);
  }
}

void RemoveMarkerSystem::React(EntitySpan<ecs::GameEntity> things) {
  for (const ecs::GameEntity& thing : things) DestroyMarkersOf(thing, _markers);
}

RemoveMarkerIfNoOwnerSystem::RemoveMarkerIfNoOwnerSystem(ecs::GameContext& game, ecs::MarkerContext& markers)
    : _game(game),
      _markers(markers.GetGroup(
          ecs::MarkerMatcher::AllOf(ecs::MarkerMatcher::Owner()).NoneOf(ecs::MarkerMatcher::Destroyed()))) {}

void RemoveMarkerIfNoOwnerSystem::Execute() {
  for (ecs::MarkerEntity& marker : _markers) {
    const ecs::GameEntity* thing = _game.GetEntityWithUid(marker.owner().Uid);
    if (!thing || thing->isDestroyed() || thing->isDead()) marker.isDestroyed(true);
  }
}

}  // namespace ui::markers
