/*
 * Declares the container service that the item systems share for adding, removing, counting and
 * moving stacks. It keeps no stacks of its own: the game context holds them, and the action
 * context takes the requests that the service makes. Its state is therefore just the references
 * and the list given at construction, and these objects must live as long as the service does.
 */
#pragma once

#include <vector>

#include "core/settings/IObjectsSettingBase.h"
#include "game/items/IContainerService.h"
#include "game/items/IWantedItems.h"
#include "game/items/containers/IAddItemProcessorChainFactory.h"

namespace ecs {
class ActionContext;
class GameContext;
}  // namespace ecs

namespace game::items {

class ContainerService : public IContainerService {
 public:
  // The wanted list is taken by value and moved in, but the objects behind its pointers stay with
  // the caller.
  ContainerService(ecs::ActionContext& action, ecs::GameContext& game,
                   const core::settings::IObjectsSettingBase& objects, IAddItemProcessorChainFactory& chains,
                   std::vector<IWantedItems*> wanted)
      : _action(action), _game(game), _objects(objects), _chains(chains), _wanted(std::move(wanted)) {}

  AddItemResponse AddItem(ecs::ObjectType objectType, int count, int capacity, ecs::Uid containerUid,
                          std::optional<int> slotIndex) override;
  ecs::GameEntity* GetFirstItemByTypeFromContainer(ecs::ObjectType objectType,
                                                   ecs::Uid containerUid) override;
  void RemoveItem(ecs::ObjectType objectType, int countToRemove, ecs::Uid containerUid,
                  ecs::ItemFromContainerSource fromSource) override;
  int GetFreeSlotIndex(ecs::Uid containerUid) override;
  bool CanAddItem(ecs::ObjectType objectType, int count, ecs::Uid containerUid) override;
  bool CanEquipItemOrAddToInventory(ecs::ObjectType objectType, int count) override;
  int AddNewSlots(ecs::Uid containerUid, int addNewSlots) override;
  int GetCurrentItemCountInContainerByType(ecs::ObjectType objectType, ecs::Uid containerUid) override;
  void MoveItemsFromOneContainerToAnother(ecs::Uid sourceContainerUid, ecs::Uid targetContainerUid,
                                          ecs::ItemToContainerSource itemToContainerSource,
                                          int multiplier) override;

 private:
  ecs::ActionContext& _action;
  ecs::GameContext& _game;
  // Tells where a type is worn, which CanEquipItemOrAddToInventory needs.
  const core::settings::IObjectsSettingBase& _objects;
  // Asked for a new chain at each AddItem, since a chain is meant for one request.
  IAddItemProcessorChainFactory& _chains;
  // Read when stacks are moved, to put those that somebody waits for in front.
  const std::vector<IWantedItems*> _wanted;  // empty in scenes without quests
};

}  // namespace game::items
