/*
 * Carries fuel into a burner's slots by way of requests. A request that names a container stack
 * becomes one with a type and a count, which works out how many pieces fit and reports that number
 * through a callback, so the stack shrinks only by what the slot accepted. Fuel is added to the
 * slot and the burner together, and the burner's own value decides how much room is left.
 */
#include "game/items/fuel/FillSlotSystems.h"

#include <algorithm>

#include "ecs/model/GameContext.h"
#include "ecs/model/action/TakesFrom.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/game/Count.h"
#include "ecs/model/game/Fuel.h"
#include "ecs/model/game/InContainer.h"
#include "ecs/model/game/MaxFuel.h"
#include "ecs/model/game/ObjectType.h"
#include "game/items/containers/Stacks.h"
#include "game/items/fuel/EcsFuelUtils.h"

namespace game::items {
namespace {

float FuelOf(const ecs::GameEntity& entity) {
  return entity.hasFuel() ? entity.fuel().Value : 0;
}

void AddFuel(ecs::GameEntity& slot, ecs::GameEntity& burner, float fuel) {
  slot.ReplaceFuel(FuelOf(slot) + fuel);
  burner.ReplaceFuel(std::clamp(FuelOf(burner) + fuel, 0.0f, burner.maxFuel().Value));
}

// Null when there is no such fuel slot, or when its burner has gone.
ecs::GameEntity* BurnerOf(ecs::GameContext& game, const ecs::GameEntity* slot) {
  if (!slot || !slot->isFuelSlot()) return nullptr;
  ecs::GameEntity* burner = game.GetEntityWithUid(slot->inContainer().Uid);
  return burner && burner->hasMaxFuel() ? burner : nullptr;
}

}  // namespace

void AddItemFromContainerToFuelSlotSystem::CarryOut(const Request& request) {
  const ecs::Uid stack = request.ContainerSlotUid, slot = request.FuelSlotUid;
  const ecs::GameEntity* entity = _game.GetEntityWithUid(stack);
  const int count = entity && entity->hasObjectType() ? CountFree(_action, *entity) : 0;
  if (count == 0) return;
  ecs::ActionEntity& feeding = _action.CreateEntity();
  feeding.AddTakesFrom(stack);
  // The callback keeps the uid and looks the stack up again, because the stack may be gone by the
  // time the pieces are taken.
  feeding.AddAddItemToFuelSlot(entity->objectType().Value, count, slot, [&game = _game, stack](int taken) {
    ecs::GameEntity* from = game.GetEntityWithUid(stack);
    if (from && taken > 0) from->ReplaceCount(CountOf(*from) - taken);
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
  // The refusals up to here return without calling SuccessAction, so the giver keeps all its
  // pieces.
  if (room <= 0) return;

  // The cast drops the fraction, so only whole pieces go in: with room for 25 and 10 fuel a piece,
  // a count of 5 gives 2. The inner max turns a negative count into 0, since std::clamp needs an
  // upper bound that is not below the lower one.
  const int taken = std::clamp(static_cast<int>(room / fuelPerOne), 0, std::max(request.Count, 0));
  if (request.SuccessAction) request.SuccessAction(taken);
  if (taken == 0) return;
  slot->ReplaceObjectType(request.Type);
  AddFuel(*slot, *burner, fuelPerOne * static_cast<float>(taken));
}

void GenerateItemsInFuelSlot::CarryOut(const Request& request) {
  ecs::GameEntity* slot = _game.GetEntityWithUid(request.FuelSlotUid);
  ecs::GameEntity* burner = BurnerOf(_game, slot);
  // A gift whose slot or burner is gone ends here. Otherwise it would be requested anew below
  // without end.
  if (!burner) return;
  // The slot may have burnt out while the player watched the advert that he paid with.
  if (!slot->hasObjectType()) slot = GetFirstFilledFuelSlot(_game, burner->uid().Value);
  if (slot)
    AddFuel(*slot, *burner, request.AddFuel);
  else
    _action.CreateEntity().AddGenerateItemsInFuelSlot(request.FuelSlotUid, request.AddFuel);  // next frame
}

}  // namespace game::items
