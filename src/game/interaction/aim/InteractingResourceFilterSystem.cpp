/*
 * Recognises resources and finds out whether the player can harvest them. Recognize asks
 * TryEquipToolForCollectResource for the right tool, which looks first at the hands and then,
 * through FindCarried, at what is carried. The answer decides the interacting mark and is passed
 * on to Show.
 */
#include "game/interaction/aim/InteractingResourceFilterSystem.h"

#include "ecs/model/ActionContext.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/action/EquipItem.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/game/Durability.h"
#include "ecs/model/game/ItemInHands.h"
#include "ecs/model/game/MaxDurability.h"
#include "ecs/model/game/ObjectType.h"
#include "game/items/ActionExtensions.h"

namespace game::interaction {

using ecs::GameEntity;
using ecs::ObjectType;

namespace {

// Gives the durability left as a share of the maximum, so a new tool gives 1, and a tool without
// durability gives 0.
float RemainingPart(const GameEntity& tool) {
  return tool.hasDurability() ? tool.durability().Value / tool.maxDurability().Value : 0;
}

}  // namespace

bool InteractingResourceFilterSystem::Recognize(GameEntity& thing) {
  if (!thing.isResource()) return false;
  const ecs::Uid uid = thing.uid().Value;
  const ObjectType type = thing.objectType().Value;
  const EquipToolResponse tool = TryEquipToolForCollectResource(type);
  if (tool.Success)
    thing.isInteracting(true);
  else if (thing.isInteracting())
    items::CreateRemoveInteracting(_action, uid);
  // The resource is shown even without a tool, with the tool type it needs and Success false.
  Show(ecs::InteractType::Resource,
       ecs::ResourceInteractParameters{uid, type, tool.ToolType, tool.DurabilityCoeff}, tool.Success);
  return true;
}

InteractingResourceFilterSystem::EquipToolResponse
InteractingResourceFilterSystem::TryEquipToolForCollectResource(ObjectType resourceType) {
  const ObjectType toolType = _tools.GetToolTypeByResource(resourceType);
  const GameEntity* player = _game.playerEntity();
  if (player && player->hasItemInHands()) {
    const GameEntity* held = _game.GetEntityWithUid(player->itemInHands().ItemUid);
    // If the held item no longer exists, the containers are not searched.
    if (!held) return {toolType};
    if (held->objectType().Value == toolType) return {toolType, RemainingPart(*held), true};
  }
  // Without a tool type the response keeps its defaults, a coefficient of -1 and no success.
  if (toolType == ObjectType::None) return {};
  const GameEntity* carried = FindCarried(toolType);
  if (!carried) return {toolType};
  // The swap is left to a request, while the response already counts as a success.
  _action.CreateEntity().AddEquipItem(carried->uid().Value);
  return {toolType, RemainingPart(*carried), true};
}

// The inventory is searched before the equipment, and the first match wins.
const GameEntity* InteractingResourceFilterSystem::FindCarried(ObjectType toolType) const {
  for (const GameEntity* container : {_game.inventoryEntity(), _game.equipmentEntity()}) {
    if (!container) continue;
    for (const GameEntity& item : _game.GetEntitiesWithInContainer(container->uid().Value))
      if (item.hasObjectType() && item.objectType().Value == toolType) return &item;
  }
  return nullptr;
}

}  // namespace game::interaction
