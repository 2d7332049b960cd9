/*
 * Builds a crafting station together with its slots. Construct takes the station type from the
 * settings, has the base class make the common entity and then creates the slots, which are given
 * the uid of the station.
 */
#pragma once

#include "core/settings/IStationsSettingBase.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/game/Capacity.h"
#include "ecs/model/game/Station.h"
#include "game/GameExtensions.h"
#include "game/building/constructors/AConstructor.h"

namespace game::building {

// Builds the stations at which things are made. They have four slots, and the first is unlocked.
class InteractableConstructor : public AConstructor {
 public:
  InteractableConstructor(ecs::GameContext& game, ecs::UidGenerator& uids,
                          const core::settings::IStationsSettingBase& stationsSettingBase)
      : AConstructor(game, uids), _stationsSettingBase(stationsSettingBase) {}

  // Accepts whatever else is in the Station group. A station type that gets its own constructor
  // has to be excluded here as well, or the order of the constructors decides which one builds it.
  bool CanConstruct(core::settings::ObjectGroupType groupType, ecs::ObjectType objectType) const override {
    return groupType == core::settings::ObjectGroupType::Station && objectType != ecs::ObjectType::Balloon &&
           objectType != ecs::ObjectType::Chest;
  }
  ecs::GameEntity& Construct(ecs::ObjectType objectType, ecs::ConstructionPlace place,
                             engine::Quaternion rotation) override {
    const ecs::StationType stationType = _stationsSettingBase.GetStationSetting(objectType).StationType;
    ecs::GameEntity& station = CreateStaticObject(objectType, place, rotation);
    station.AddStation(stationType);
    station.AddCapacity(Slots);
    // Indices start at 1, so the slots are 1 to 4, and the last argument is true for slot 1 alone.
    for (int index = 1; index <= Slots; ++index)
      game::CreateCraftSlot(_game, _uids, station.uid().Value, index, index == 1);
    return station;
  }

 private:
  // Sets both the capacity and the number of slots created, which keeps them equal.
  static constexpr int Slots = 4;

  const core::settings::IStationsSettingBase& _stationsSettingBase;
};

}  // namespace game::building
