/*
 * Reacts when things are marked as destroyed and passes their type, position and rotation to the
 * preview service. The entity must still have its components at that moment, so this has to run
 * before destroyed entities are removed.
 */
#pragma once

#include "ecs/model/GameContext.h"
#include "ecs/model/GameMatcher.h"
#include "ecs/model/common/Position.h"
#include "ecs/model/game/ObjectType.h"
#include "ecs/model/game/Rotation.h"
#include "engine/entities/ReactiveSystem.h"
#include "game/items/preview/IObjectPreviewService.h"

namespace game::items {

// Shows the fading copy of each thing that the player picks up.
class PreviewObjectWhenDestroyedSystem : public engine::entities::ReactiveSystem<ecs::GameEntity> {
 public:
  PreviewObjectWhenDestroyedSystem(ecs::GameContext& game, IObjectPreviewService& objectPreviewService)
      : ReactiveSystem(game, {ecs::GameMatcher::Destroyed().Added()}),
        _objectPreviewService(objectPreviewService) {}

 protected:
  // Destruction alone does not mean that a thing was collected, so the entity must also be temp
  // and an item or a consumable. The three component checks guard the reads in React, which makes
  // no tests of its own.
  bool Filter(ecs::GameEntity& entity) override {
    return entity.isDestroyed() && entity.isTemp() && (entity.isItem() || entity.isConsumable()) &&
           entity.hasObjectType() && entity.hasPosition() && entity.hasRotation();
  }
  void React(engine::entities::EntitySpan<ecs::GameEntity> collected) override {
    for (const ecs::GameEntity& loot : collected)
      _objectPreviewService.Show(loot.objectType().Value, loot.position().Value, loot.rotation().Value);
  }

 private:
  IObjectPreviewService& _objectPreviewService;
};

}  // namespace game::items
