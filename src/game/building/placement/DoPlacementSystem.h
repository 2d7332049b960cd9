#pragma once

#include "core/settings/IConstructionsBase.h"
#include "core/settings/IObjectsSettingBase.h"
#include "ecs/model/ActionEntity.h"
#include "engine/entities/ReactiveSystem.h"
#include "game/building/IPlacementService.h"
#include "game/items/IContainerService.h"
#include "game/items/IReceiptService.h"

namespace ecs {
class ActionContext;
class GameContext;
class GameEntity;
class InputContext;
}  // namespace ecs

namespace game::building {

// Builds what the player has in his bag or in one of his chests. When he has none left, one more is made by
// hand. Building ends with the last piece, unless the bag holds what the next one is made of. Who builds
// floors and walls may also buy what is missing.
class DoPlacementSystem : public engine::entities::ReactiveSystem<ecs::ActionEntity> {
 public:
  DoPlacementSystem(ecs::ActionContext& action, ecs::GameContext& game, ecs::InputContext& input,
                    IPlacementService& placementService, const items::IReceiptService& receiptService,
                    items::IContainerService& containerService,
                    const core::settings::IConstructionsBase& constructions,
                    const core::settings::IObjectsSettingBase& objects);

 protected:
  bool Filter(ecs::ActionEntity& entity) override;
  void React(engine::entities::EntitySpan<ecs::ActionEntity> requests) override;

 private:
  bool IsWanted(const ecs::ActionEntity& request) const;
  void Place(ecs::ObjectType type);
  ecs::GameEntity* FindStack(ecs::ObjectType type);
  ecs::GameEntity* FindStack(ecs::ObjectType type, ecs::Uid container);
  void Craft(ecs::ObjectType type);
  bool CanMakeNext(ecs::ObjectType type);
  void EndBuilding();

  ecs::ActionContext& _action;
  ecs::GameContext& _game;
  ecs::InputContext& _input;
  IPlacementService& _placementService;
  const items::IReceiptService& _receiptService;
  items::IContainerService& _containerService;
  const core::settings::IConstructionsBase& _constructions;
  const core::settings::IObjectsSettingBase& _objects;
};

}  // namespace game::building
