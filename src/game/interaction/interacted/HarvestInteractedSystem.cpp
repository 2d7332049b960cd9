#include "game/interaction/interacted/HarvestInteractedSystem.h"

#include <memory>
#include <utility>

#include "ecs/model/GameContext.h"
#include "ecs/model/action/PlayerAction.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/game/ObjectType.h"
#include "game/items/ActionExtensions.h"
#include "game/items/EcsEquipmentUtils.h"

namespace game::interaction {

void HarvestInteractedSystem::React(engine::entities::EntitySpan<ecs::GameEntity> resources) {
  const ecs::GameEntity* tool = FindToolInHands();
  const ecs::GameEntity* inventory = _game.inventoryEntity();
  if (!tool || !inventory) return;
  for (const ecs::GameEntity& resource : resources) {
    // Called for each thing that has found room. The stroke counts once.
    const auto strike = [&action = _action, resource = resource.uid().Value, tool = tool->uid().Value,
                         isDone = std::make_shared<bool>()](ecs::Uid) {
      if (std::exchange(*isDone, true)) return;
      items::CreateChangeDurability(action, resource, -1);
      action.CreateEntity().AddPlayerAction(ecs::EPlayerAction::Harvest, 1.0f);
      items::CreateChangeDurability(action, tool, -1);
    };
    for (const ecs::ItemVo& item :
         _receiptService.GetOutcomeObjects(resource.objectType().Value, ecs::StationType::None))
      items::CreateAddItemInContainer(_action, {.ObjectType = item.Type,
                                                .Count = item.Count,
                                                .ContainerUid = inventory->uid().Value,
                                                .Source = ecs::ItemToContainerSource::Harvest,
                                                .SuccessAction = strike});
  }
}

const ecs::GameEntity* HarvestInteractedSystem::FindToolInHands() const {
  const ecs::GameEntity* item = items::FindItemInHands(_game);
  return item && item->isTool() ? item : nullptr;
}

}  // namespace game::interaction
