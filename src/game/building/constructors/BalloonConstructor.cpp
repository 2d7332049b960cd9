/*
 * Builds the balloon in two stages: CreateStaticObject makes the common part, then Configure adds
 * the station, the fuel and one entity for each slot in the settings. The slots are entities of
 * their own and refer to the balloon by its uid.
 */
#include "game/building/constructors/BalloonConstructor.h"

#include "ecs/model/GameContext.h"
#include "ecs/model/UidGenerator.h"
#include "ecs/model/common/Index.h"
#include "ecs/model/common/Position.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/game/Coins.h"
#include "ecs/model/game/Fuel.h"
#include "ecs/model/game/InContainer.h"
#include "ecs/model/game/Station.h"
#include "game/Kinds.h"

namespace game::building {

ecs::GameEntity& BalloonConstructor::Construct(ecs::ObjectType objectType, ecs::ConstructionPlace place,
                                               engine::Quaternion rotation) {
  ecs::GameEntity& balloon = CreateStaticObject(objectType, place, rotation);
  Configure(balloon);
  return balloon;
}

// The entity needs its uid before this call. Replace also suits an entity that has these
// components already, but the slots are created anew on each call.
void BalloonConstructor::Configure(ecs::GameEntity& balloon) {
  CompleteBalloon(balloon, _balloonSettingBase);
  balloon.ReplaceStation(ecs::StationType::FuelBurner);
  balloon.ReplacePosition(engine::Vector3());
  balloon.ReplaceFuel(_balloonSettingBase.MaxFuelCapacity());
  for (const core::settings::FuelSlotVo& setting : _balloonSettingBase.FuelSlots())
    CreateFuelSlot(setting, balloon.uid().Value);
}

void BalloonConstructor::CreateFuelSlot(const core::settings::FuelSlotVo& setting, ecs::Uid balloon) {
  ecs::GameEntity& slot = _game.CreateEntity();
  slot.AddUid(_uids.Next());
  slot.AddIndex(setting.Index);
  slot.AddInContainer(balloon);
  slot.isFuelSlot(true);
  // A locked slot gets its entity too, and the price is stored whether or not the slot is
  // unlocked.
  slot.isAvailable(setting.Unlocked);
  slot.AddCoins(setting.UnlockPrice);
}

}  // namespace game::building
