/*
 * In a new game, gives the balloon a stack of planks in its first free fuel slot; a loaded world
 * is left as it is.
 */
#include "game/world/start/FirstFuelInitializeSystem.h"

#include "ecs/model/GameContext.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/game/Count.h"
#include "ecs/model/game/Fuel.h"
#include "ecs/model/game/ObjectType.h"

namespace game::world {
namespace {

constexpr int Planks = 4;

}  // namespace

void FirstFuelInitializeSystem::Initialize() {
  const ecs::GameEntity* balloon = _game.balloonEntity();
  if (_game.isLoaded() || !balloon) return;
  for (ecs::GameEntity& slot : _game.GetEntitiesWithInContainer(balloon->uid().Value)) {
    if (!slot.isFuelSlot() || !slot.isAvailable()) continue;
    slot.AddObjectType(ecs::ObjectType::Plank);
    slot.AddCount(Planks);
    // Stored for the stack, not for one plank: with a FuelPerOne of 2.5 it is 10.
    slot.AddFuel(Planks * _objects.GetObject(ecs::ObjectType::Plank).FuelPerOne);
    return;
  }
}

}  // namespace game::world
