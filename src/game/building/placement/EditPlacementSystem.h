#pragma once

#include "ecs/model/ActionEntity.h"
#include "engine/entities/ReactiveSystem.h"
#include "game/building/IPlacementService.h"

namespace ecs {
class ActionContext;
class InputContext;
}  // namespace ecs

namespace game::building {

// Puts the object that the player moves in its new place, and ends building mode.
class EditPlacementSystem : public engine::entities::ReactiveSystem<ecs::ActionEntity> {
 public:
  EditPlacementSystem(ecs::ActionContext& action, ecs::InputContext& input,
                      IPlacementService& placementService);

 protected:
  bool Filter(ecs::ActionEntity& entity) override {
    return entity.isEditPlacement() && !entity.isDestroyed();
  }
  void React(engine::entities::EntitySpan<ecs::ActionEntity> requests) override;

 private:
  ecs::InputContext& _input;
  IPlacementService& _placementService;
};

}  // namespace game::building
