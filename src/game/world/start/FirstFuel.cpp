/*
 * Puts a stack of planks into the first free fuel slot of the balloon and then stops; without a
 * balloon or a free slot nothing happens.
 */
#include "game/world/start/FirstFuel.h"

#include "ecs/model/GameContext.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/game/Count.h"
#include "ecs/model/game/Fuel.h"
#include "ecs/model/game/ObjectType.h"

namespace game::world {
namespace {

constexpr int Planks = 4;

}  // namespace

void PutFirstFuel(ecs::GameContext& game, const core::settings::IObjectsSettingBase& objects) {
  const ecs::GameEntity* balloon = game.balloonEntity();
  if (!balloon) return;
  for (ecs::GameEntity& slot : game.GetEntitiesWithInContainer(balloon->uid().Value)) {
    if (!slot.isFuelSlot() || !slot.isAvailable()) continue;
    slot.AddObjectType(ecs::ObjectType::Plank);
    slot.AddCount(Planks);
    // Fuel counts for the whole stack: at 5 for one plank, 4 planks give 20.
    slot.AddFuel(Planks * objects.GetObject(ecs::ObjectType::Plank).FuelPerOne);
    return;
  }
}

}  // namespace game::world
