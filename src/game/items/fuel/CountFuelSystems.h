#pragma once

#include "core/settings/IObjectsSettingBase.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/GameMatcher.h"
#include "engine/entities/ReactiveSystem.h"

// Pieces and fuel follow each other: stacks are counted in pieces, slots of the burner in fuel.
namespace game::items {

// Tells each stack what it is worth as fuel, whenever it grows or shrinks.
class RecalculateFuelInContainerItemByCountSystem : public engine::entities::ReactiveSystem<ecs::GameEntity> {
 public:
  RecalculateFuelInContainerItemByCountSystem(ecs::GameContext& game,
                                              const core::settings::IObjectsSettingBase& objects)
      : ReactiveSystem(game, {ecs::GameMatcher::Count().Added()}), _objects(objects) {}

 private:
  bool Filter(ecs::GameEntity& entity) override;
  void React(engine::entities::EntitySpan<ecs::GameEntity> stacks) override;

  const core::settings::IObjectsSettingBase& _objects;
};

// Shows a slot's fuel as pieces. The last one is there until it has burnt down.
class RecalculateCountByFuelSystem : public engine::entities::ReactiveSystem<ecs::GameEntity> {
 public:
  RecalculateCountByFuelSystem(ecs::GameContext& game, const core::settings::IObjectsSettingBase& objects)
      : ReactiveSystem(game, {ecs::GameMatcher::Fuel().Added()}), _objects(objects) {}

 private:
  bool Filter(ecs::GameEntity& entity) override;
  void React(engine::entities::EntitySpan<ecs::GameEntity> slots) override;
  int CountPieces(const ecs::GameEntity& slot) const;

  const core::settings::IObjectsSettingBase& _objects;
};

}  // namespace game::items
