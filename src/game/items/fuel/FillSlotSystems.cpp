#include "game/items/fuel/FillSlotSystems.h"

#include <algorithm>

#include "ecs/model/GameContext.h"
#include "ecs/model/action/AddItemFromContainerToFuelSlot.h"
#include "ecs/model/game/Count.h"
#include "ecs/model/game/Fuel.h"
#include "ecs/model/game/InContainer.h"
#include "ecs/model/game/MaxFuel.h"
#include "ecs/model/game/ObjectType.h"
#include "game/items/containers/Stacks.h"

namespace game::items {
namespace {

float FuelOf(const ecs::GameEntity& entity) {
  return entity.hasFuel() ? entity.fuel().Value : 0;
}

void AddFuel(ecs::GameEntity& slot, ecs::GameEntity& burner, float fuel) {
  slot.ReplaceFuel(FuelOf(slot) + fuel);
  burner.ReplaceFuel(std::clamp(FuelOf(burner) + fuel, 0.0f, burner.maxFuel().Value));
}

// Null unless it is a slot of a burner that is still there.
ecs::GameEntity* BurnerOf(ecs::GameContext& game, const ecs::GameEntity* slot) {
  if (!slot || !slot->isFuelSlot()) return nullptr;
  ecs::GameEntity* burner = game.GetEntityWithUid(slot->inContainer().Uid);
  return burner && burner->hasMaxFuel() ? burner : nullptr;
}

}  // namespace

bool AddItemFromContainerToFuelSlotSystem::Filter(ecs::ActionEntity& entity) {
  return entity.hasAddItemFromContainerToFuelSlot() && !entity.isDestroyed();
}

void AddItemFromContainerToFuelSlotSystem::React(engine::entities::EntitySpan<ecs::ActionEntity> requests) {
  std::vector<ecs::Uid> offered;
  for (ecs::ActionEntity& entity : requests) {
    entity.isDestroyed(true);
    const auto& request = entity.addItemFromContainerToFuelSlot();
    if (std::ranges::find(offered, request.ContainerSlotUid) != offered.end()) continue;
    offered.push_back(request.ContainerSlotUid);
    Offer(request.ContainerSlotUid, request.FuelSlotUid);
  }
}

void AddItemFromContainerToFuelSlotSystem::Offer(ecs::Uid stack, ecs::Uid slot) {
  const ecs::GameEntity* entity = _game.GetEntityWithUid(stack);
  if (!entity || !entity->hasObjectType() || CountOf(*entity) <= 0) return;
  _action.CreateEntity().AddAddItemToFuelSlot(entity->objectType().Value, CountOf(*entity), slot,
                                              [&game = _game, stack](int taken) {
                                                ecs::GameEntity* from = game.GetEntityWithUid(stack);
                                                if (from && taken > 0)
                                                  from->ReplaceCount(CountOf(*from) - taken);
                                              });
}

void AddItemToFuelSlotSystem::CarryOut(const Request& request) {
  ecs::GameEntity* slot = _game.GetEntityWithUid(request.FuelSlotUid);
  ecs::GameEntity* burner = BurnerOf(_game, slot);
  if (!burner || !slot->isAvailable()) return;
  const float fuelPerOne = _objects.GetObject(request.Type).FuelPerOne;
  if (fuelPerOne <= 0) return;
  const ecs::ObjectType there = slot->hasObjectType() ? slot->objectType().Value : ecs::ObjectType::None;
  if (there != ecs::ObjectType::None && there != request.Type) return;
  const float room = burner->maxFuel().Value - FuelOf(*burner);
  if (room <= 0) return;

  const int taken = std::clamp(static_cast<int>(room / fuelPerOne), 0, std::max(request.Count, 0));
  if (request.SuccessAction) request.SuccessAction(taken);
  if (taken == 0) return;
  slot->ReplaceObjectType(request.Type);
  AddFuel(*slot, *burner, fuelPerOne * static_cast<float>(taken));
}

void GenerateItemsInFuelSlotSystem::CarryOut(const Request& request) {
  ecs::GameEntity* slot = _game.GetEntityWithUid(request.FuelSlotUid);
  ecs::GameEntity* burner = BurnerOf(_game, slot);
  if (burner && slot->hasObjectType()) AddFuel(*slot, *burner, request.AddFuel);
}

}  // namespace game::items
