/*
 * Declares the service that starts, speeds up and hands out crafts. Its public calls take the uid
 * of a station or of one of its slots, and it keeps no state of its own: everything about a craft
 * lives in the slot entity. Starting a craft writes to that entity directly, while handing out
 * goes through requests in the action context.
 */
#pragma once

#include "core/services/IDateTimeService.h"
#include "core/settings/IEquipmentSlots.h"
#include "core/settings/IObjectsSettingBase.h"
#include "ecs/model/AddItemToContainerData.h"
#include "game/items/IContainerService.h"
#include "game/items/ICraftService.h"
#include "game/items/IReceiptService.h"

namespace ecs {
class ActionContext;
class GameContext;
class GameEntity;
}  // namespace ecs

namespace game::items {

// Each slot of a station is an entity. While something is being made in it, it has that thing's type and
// count, and the time when it will be ready.
class CraftService : public ICraftService {
 public:
  // Only references are kept, so everything passed in has to outlive the service.
  CraftService(ecs::GameContext& game, ecs::ActionContext& action, IContainerService& containerService,
               const core::settings::IObjectsSettingBase& objects,
               const core::settings::IEquipmentSlots& equipmentSlots, const IReceiptService& receiptService,
               const core::IDateTimeService& dateTimeService)
      : _game(game),
        _action(action),
        _containerService(containerService),
        _objects(objects),
        _equipmentSlots(equipmentSlots),
        _receiptService(receiptService),
        _dateTimeService(dateTimeService) {}

  CraftResponse InstantCraft(ecs::Uid stationUid, ecs::ObjectType craftedItemType,
                             ecs::CompleteActionSourceType sourceType, int price) override;
  CraftResponse Craft(ecs::Uid stationUid, ecs::ObjectType craftedItemType) override;
  signals::SpeedUpCraftingItemResponse SpeedUpItem(
      ecs::Uid craftingSlotUid, ecs::CompleteActionSourceType completeActionSourceType) override;
  // Returns before the pieces have moved, since it only creates the requests.
  void TakeItem(ecs::Uid craftingSlotUid) override;
  bool HasFreeCraftingSlot(ecs::Uid stationUid) override;
  ecs::Uid GetFreeCraftingSlot(ecs::Uid stationUid) override;
  std::optional<ecs::Uid> GetLockedCraftingSlot(ecs::Uid stationUid) override;

 private:
  // The part that Craft and InstantCraft share. The caller must have found the slot free, and
  // deals with the ingredients itself.
  CraftResponse InternalCraft(ecs::StationType stationType, ecs::Uid freeSlotUid,
                              ecs::ObjectType craftedItemType, int price);
  ecs::GameEntity& Entity(ecs::Uid uid) const;
  ecs::StationType TypeOf(ecs::Uid stationUid) const;
  // Says whether the slot may be used at all, not whether it is empty.
  bool IsOpen(const ecs::GameEntity& slot) const;
  // Used by TakeItem for what is not worn, and again as the fallback when equipping fails.
  void PutIntoBag(ecs::Uid craftingSlotUid, ecs::ObjectType product, int count);
  void TakeOut(ecs::Uid craftingSlotUid, ecs::AddItemToContainerData pieces);

  ecs::GameContext& _game;
  // Receives the requests that move products out of their slots.
  ecs::ActionContext& _action;
  IContainerService& _containerService;
  const core::settings::IObjectsSettingBase& _objects;
  const core::settings::IEquipmentSlots& _equipmentSlots;
  // The source of the ingredients, times, counts and prices of the recipes.
  const IReceiptService& _receiptService;
  const core::IDateTimeService& _dateTimeService;
};

}  // namespace game::items
