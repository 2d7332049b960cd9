/*
 * Declares the system that reacts to the removal of PlacementMode. Whoever wants to end building
 * only has to remove that component, as DoPlacementSystem and EditPlacementSystem do.
 */
#pragma once

#include "ecs/model/GameEntity.h"
#include "ecs/model/InputEntity.h"
#include "engine/compose/Lazy.h"
#include "engine/compose/SignalBus.h"
#include "engine/entities/ReactiveSystem.h"
#include "game/building/IPlacementService.h"

namespace ecs {
class GameContext;
class InputContext;
}  // namespace ecs

namespace game::input {

// Ends building mode and shows the things again that were hidden for it.
class DisableBuildingSystem : public engine::entities::ReactiveSystem<ecs::InputEntity> {
 public:
  DisableBuildingSystem(ecs::InputContext& input, ecs::GameContext& game,
                        engine::compose::Lazy<building::IPlacementService> placementService,
                        engine::compose::SignalBus& signals);

 protected:
  bool Filter(ecs::InputEntity& entity) override {
    // If the mode has been added again before this runs, the entity is skipped, so that the new
    // mode isn't ended.
    return !entity.hasPlacementMode() && !entity.isDestroyed();
  }
  void React(engine::entities::EntitySpan<ecs::InputEntity> modes) override;

 private:
  ecs::GameContext& _game;
  engine::compose::Lazy<building::IPlacementService> _placementService;
  engine::compose::SignalBus& _signals;
  // Objects with both a place and the hidden mark, not just the one being moved.
  engine::entities::EntitySet<ecs::GameEntity> _hidden;
};

}  // namespace game::input
