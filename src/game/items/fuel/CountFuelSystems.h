#pragma once

#include "core/settings/IObjectsSettingBase.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/GameMatcher.h"
#include "engine/entities/ReactiveSystem.h"

// Stacks are counted in pieces, slots of the burner in fuel. These systems work out the other number.
namespace game::items {

// Works out how much fuel a stack is worth when its count changes.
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

// Works out how many pieces a slot's fuel is, rounded up.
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
