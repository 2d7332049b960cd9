/*
 * Checks whether a container may get the slots asked for and, if so, offers them to the player for
 * an advertisement or coins. CarryOut ends in one of two alerts or in Offer, and no slot is added
 * here. Once the offer calls back, a CompleteExpandContainer request carries the choice on.
 */
#include "game/items/containers/ExpandContainerSystem.h"

#include "core/signals/ShowAlert.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/action/CompleteExpandContainer.h"
#include "ecs/model/game/ContainerSettings.h"
#include "ecs/model/game/Station.h"
#include "engine/base/Format.h"
#include "game/items/containers/Stacks.h"

namespace game::items {
namespace {

std::string AdPlaceOf(const ecs::GameEntity& container) {
  if (container.isInventory()) return "InventoryExpand";
  const bool isChest = container.hasStation() && container.station().Type == ecs::StationType::Chest;
  return isChest ? "ChestExpand" : "";
}

}  // namespace

void ExpandContainerSystem::CarryOut(const Request& request) {
  const ecs::GameEntity* container = _game.GetEntityWithUid(request.ContainerUid);
  if (!container || !container->hasContainerSettings()) return;
  const ecs::ContainerSettings& settings = container->containerSettings().Value;
  // The limit counts from the starting size, not from the present one. With 10 slots at the start
  // and 5 more allowed it is 15: a container of 13 may get 2 more, but 3 would make 16 and bring
  // the second alert.
  const int max = settings.StartCapacity + settings.MaxSlotsForAd;
  const int slots = CountSlots(_game, request.ContainerUid);
  if (slots >= max)
    core::ShowAlert(_signals, "Object has max slots.");
  else if (slots + request.AddNewSlots > max)
    core::ShowAlert(_signals,
                    engine::Format("Cannot add {0} slots. \nThis object  can contain at most {1} slots",
                                   request.AddNewSlots, max));
  else
    Offer(request, settings.AddSlotsForCoinsPrice, AdPlaceOf(*container));
}

void ExpandContainerSystem::Offer(const Request& request, int price, const std::string& adPlace) {
  _offers.Execute("Do you want to see advertisement or spend coins and add slots now?", price, adPlace,
                  [&action = _action, request, price](ecs::CompleteActionSourceType how) {
                    action.CreateEntity().AddCompleteExpandContainer(
                        request.ContainerUid, request.AddNewSlots, how, price, request.ExecuteAction);
                  });
}

}  // namespace game::items
