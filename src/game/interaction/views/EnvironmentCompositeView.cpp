/*
 * When the scenery is linked to its entity, makes every ObjectPoint below it a spawn point of that
 * entity.
 */
#include "game/interaction/views/EnvironmentCompositeView.h"

#include "ecs/model/game/SpawnPoints.h"

namespace game::interaction {

void EnvironmentCompositeView::OnLink(ecs::GameEntity& entity) {
  ObjectView::OnLink(entity);
  std::vector<ecs::SpawnPointVo> points;
  // The position is made local to the composite; the single loot chance leaves Type as the only
  // candidate.
  for (const ObjectPoint* point : Owner().GetBelow<ObjectPoint>())
    points.push_back({.Position = Owner().ToLocal(point->Owner().Position()),
                      .Rotation = point->Owner().Rotation(),
                      .LootChances = {{.Type = point->Type, .Weight = 1}}});
  entity.ReplaceSpawnPoints(std::move(points));
}

}  // namespace game::interaction
