/*
 * Answers a request to fill a burner from a container. The stacks with fuel are collected, the
 * largest first, and those whose single piece no longer fits are dropped. Each open slot that can
 * take one of the rest then gets a request of its own, so nothing is moved here. If no slot can,
 * the answer is an offer to unlock one, an offer of fuel for an ad, or an alert that tells why.
 */
#include "game/items/fuel/AddFuelItemsFromContainerToConsumerSystem.h"

#include <algorithm>

#include "core/signals/ShowAlert.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/SignalContext.h"
#include "ecs/model/action/AddItemFromContainerToFuelSlot.h"
#include "ecs/model/action/GenerateItemsInFuelSlot.h"
#include "ecs/model/action/UnlockFuelSlot.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/game/Fuel.h"
#include "ecs/model/game/MaxFuel.h"
#include "ecs/model/game/ObjectType.h"
#include "ecs/model/signal/SignalExecuteActionForAd.h"
#include "game/items/containers/Stacks.h"
#include "game/items/fuel/EcsFuelUtils.h"

namespace game::items {
namespace {

constexpr float Gift = 0.5f;  // of what the burner holds

}  // namespace

void AddFuelItemsFromContainerToConsumerSystem::CarryOut(const Request& request) {
  const ecs::GameEntity* locked = GetFirstLockedFuelSlot(_game, request.ConsumerUid);
  Stacks fuel = FindFuel(request.ContainerUid);
  if (fuel.empty()) {
    // With no stacks, HasSlotFor is true only for an open slot without a type. So fuel is offered
    // when no slot is locked and no open one is empty.
    if (!locked && !HasSlotFor(fuel, request.ConsumerUid)) return OfferFuel(request.ConsumerUid);
    return core::ShowAlert(_signals, "No fuel items in the inventory");
  }
  // Comes after the first check for an empty list, so that having no fuel and having only pieces
  // that are too large lead to different alerts.
  RemoveTooLarge(fuel, request.ConsumerUid);
  if (fuel.empty()) return core::ShowAlert(_signals, "No more fuel fits into the burner");
  if (HasSlotFor(fuel, request.ConsumerUid)) return Distribute(fuel, request.ConsumerUid);
  if (locked) return OfferToUnlock(request, *locked);
  core::ShowAlert(_signals, "Each slot holds another fuel");
}

AddFuelItemsFromContainerToConsumerSystem::Stacks AddFuelItemsFromContainerToConsumerSystem::FindFuel(
    ecs::Uid container) const {
  // Five pieces of 2 make 10 and come before one piece of 8. A product of 0 leaves out both empty
  // stacks and things that do not burn.
  const auto fuelOf = [this](const ecs::GameEntity* stack) {
    return static_cast<float>(CountOf(*stack)) * _objects.GetObject(stack->objectType().Value).FuelPerOne;
  };
  Stacks fuel;
  for (const ecs::GameEntity& stack : _game.GetEntitiesWithInContainer(container))
    if (stack.hasObjectType() && fuelOf(&stack) > 0) fuel.push_back(&stack);
  std::ranges::stable_sort(fuel, std::greater(), fuelOf);
  return fuel;
}

void AddFuelItemsFromContainerToConsumerSystem::RemoveTooLarge(Stacks& fuel, ecs::Uid burner) const {
  const ecs::GameEntity* entity = _game.GetEntityWithUid(burner);
  if (!entity || !entity->hasMaxFuel()) return;
  // With a maximum of 100 and 90 in the burner the room is 10: a piece of 10 stays and one of 12
  // goes. Only one piece is compared, so a stack that fits in part is kept.
  const float room = entity->maxFuel().Value - (entity->hasFuel() ? entity->fuel().Value : 0);
  std::erase_if(fuel, [&](const ecs::GameEntity* stack) {
    return _objects.GetObject(stack->objectType().Value).FuelPerOne > room;
  });
}

bool AddFuelItemsFromContainerToConsumerSystem::HasSlotFor(const Stacks& fuel, ecs::Uid burner) const {
  for (const ecs::GameEntity& slot : _game.GetEntitiesWithInContainer(burner)) {
    if (!slot.isFuelSlot() || !slot.isAvailable()) continue;
    if (!slot.hasObjectType()) return true;
    const ecs::ObjectType burning = slot.objectType().Value;
    if (std::ranges::any_of(fuel, [burning](const auto* stack) { return IsStackOf(*stack, burning); }))
      return true;
  }
  return false;
}

// Gives each slot at most one stack: one of the type that it holds, or the largest that is left if it is
// empty.
void AddFuelItemsFromContainerToConsumerSystem::Distribute(Stacks fuel, ecs::Uid burner) {
  // The requests change no slot during this loop, so each slot is judged by what it held before.
  for (const ecs::GameEntity& slot : _game.GetEntitiesWithInContainer(burner)) {
    if (!slot.isFuelSlot() || !slot.isAvailable()) continue;
    const auto stack = std::ranges::find_if(fuel, [&slot](const ecs::GameEntity* candidate) {
      return !slot.hasObjectType() || IsStackOf(*candidate, slot.objectType().Value);
    });
    if (stack == fuel.end()) continue;
    _action.CreateEntity().AddAddItemFromContainerToFuelSlot((*stack)->uid().Value, slot.uid().Value);
    // Erased from this method's own copy of the list, so that no second slot asks for the same
    // stack. The uid has to be read before this.
    fuel.erase(stack);
  }
}

void AddFuelItemsFromContainerToConsumerSystem::OfferToUnlock(const Request& request,
                                                              const ecs::GameEntity& slot) {
  // The callback files the whole request again, so that the stacks and slots are looked up anew at
  // that time. It copies the request, which may be gone by then.
  _action.CreateEntity().AddUnlockFuelSlot(slot.uid().Value,
                                           "Do you want to unlock the fuel slot and add items in it?",
                                           [&action = _action, request] {
                                             action.CreateEntity().AddAddFuelItemsFromContainerToConsumer(
                                                 request.ContainerUid, request.ConsumerUid);
                                           });
}

void AddFuelItemsFromContainerToConsumerSystem::OfferFuel(ecs::Uid burner) {
  const ecs::GameEntity* entity = _game.GetEntityWithUid(burner);
  const ecs::GameEntity* slot = GetFirstUnlockedFuelSlot(_game, burner);
  if (!entity || !slot) return;
  // Keeps the uid of the slot instead of a pointer, as the entity may go before the callback runs.
  // The amount is fixed now: a maximum of 40 gives 20.
  const auto give = [&action = _action, slot = slot->uid().Value,
                     fuel = entity->maxFuel().Value * Gift](ecs::CompleteActionSourceType) {
    action.CreateEntity().AddGenerateItemsInFuelSlot(slot, fuel);
  };
  _signal.CreateEntity().AddSignalExecuteActionForAd(
      signals::SignalActionForAd{{"Do you want to add fuel?", 0, give}, "FuelBurner"});
}

}  // namespace game::items
