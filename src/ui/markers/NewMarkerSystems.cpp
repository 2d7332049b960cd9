/*
 * Completes markers that have just received an owner. One system links a view to the marker, one
 * gives distance markers their Distance, and one gives circle markers a picture. The filters read
 * markerInfo without asking whether it is there, so a marker of these kinds needs it by the time
 * its owner has been added.
 */
#include "ui/markers/NewMarkerSystems.h"

#include "ecs/model/common/Uid.h"
#include "ecs/model/game/EnemyType.h"
#include "ecs/model/game/ObjectType.h"
#include "ecs/model/marker/Distance.h"
#include "ecs/model/marker/Link.h"
#include "ecs/model/marker/MarkerInfo.h"
#include "ecs/model/marker/Sprite.h"
#include "engine/canvas/panels/Theme.h"
#include "game/interaction/ILinkable.h"
#include "ui/markers/IMarkerViewController.h"

namespace ui::markers {

using engine::entities::EntitySpan;

void MarkerInstantiateSystem::React(EntitySpan<ecs::MarkerEntity> markers) {
  for (ecs::MarkerEntity& marker : markers) {
    // The view has to be linked before the next turn of the loop, because CreateMarker looks for a
    // free one again.
    game::interaction::ILinkable& view = _views.CreateMarker(marker.markerInfo().Value);
    view.Link(marker, _markers);
    // From here on hasLink makes Filter turn this marker away, so it does not get a second view.
    marker.AddLink(&view);
  }
}

bool MarkerDistanceAddSystem::Filter(ecs::MarkerEntity& marker) {
  return NewMarkerSystem::Filter(marker) && marker.markerInfo().Value.Type == ecs::EMarkerType::Distance;
}

void MarkerDistanceAddSystem::React(EntitySpan<ecs::MarkerEntity> markers) {
  for (ecs::MarkerEntity& marker : markers) marker.AddDistance(0.0f);
}

bool MarkerSpriteSystem::Filter(ecs::MarkerEntity& marker) {
  return NewMarkerSystem::Filter(marker) && marker.markerInfo().Value.Type == ecs::EMarkerType::Circle;
}

void MarkerSpriteSystem::React(EntitySpan<ecs::MarkerEntity> markers) {
  for (ecs::MarkerEntity& marker : markers) marker.ReplaceSprite(ChooseSprite(marker));
}

// The marker's own sprite comes first, then the icon of its ObjectType, and the owner is looked up
// only when that type is None.
const engine::canvas::Sprite* MarkerSpriteSystem::ChooseSprite(const ecs::MarkerEntity& marker) const {
  const ecs::MarkerInfo& info = marker.markerInfo().Value;
  if (info.Sprite) return info.Sprite;
  return _theme.Sprites().Find(
      info.ObjectType != ecs::ObjectType::None ? _icons.GetIconObject(info.ObjectType) : IconOfOwner(marker));
}

// An enemy type goes before an object type when the owner has both. The name is empty if the owner
// has neither.
std::string MarkerSpriteSystem::IconOfOwner(const ecs::MarkerEntity& marker) const {
  const ecs::GameEntity* thing = _game.GetEntityWithUid(marker.owner().Uid);
  // The marker knows its owner by Uid, and no entity may be found for it.
  if (!thing) return {};
  if (thing->hasEnemyType()) return _icons.GetIconObject(thing->enemyType().Value);
  return thing->hasObjectType() ? _icons.GetIconObject(thing->objectType().Value) : std::string();
}

}  // namespace ui::markers
