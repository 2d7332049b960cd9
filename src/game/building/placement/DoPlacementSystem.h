#pragma once

#include "ecs/model/ActionEntity.h"
#include "engine/entities/ReactiveSystem.h"
#include "game/building/IPlacementService.h"
#include "game/items/IReceiptService.h"

namespace ecs {
class ActionContext;
class GameContext;
class GameEntity;
class InputContext;
}  // namespace ecs

namespace game::building {

// Builds what the player has in his bag or in one of his chests. When he has none left, the next press makes
// one by hand, and offers what is missing for it. Building ends with a press for what can't be made so.
class DoPlacementSystem : public engine::entities::ReactiveSystem<ecs::ActionEntity> {
 public:
  DoPlacementSystem(ecs::ActionContext& action, ecs::GameContext& game, ecs::InputContext& input,
                    IPlacementService& placementService, const items::IReceiptService& receiptService);

 protected:
  bool Filter(ecs::ActionEntity& entity) override;
  void React(engine::entities::EntitySpan<ecs::ActionEntity> requests) override;

 private:
  bool IsWanted(const ecs::ActionEntity& request) const;
  void Place(ecs::ObjectType type);
  ecs::GameEntity* FindStack(ecs::ObjectType type);
  void Craft(ecs::ObjectType type);
  void EndBuilding();

  ecs::ActionContext& _action;
  ecs::GameContext& _game;
  ecs::InputContext& _input;
  IPlacementService& _placementService;
  const items::IReceiptService& _receiptService;
};

}  // namespace game::building
