/*
 * Builds chests, which are stations with container settings. Construct reads the settings for the
 * type, has the base class make the common entity and then adds the station type, the settings and
 * the capacity.
 */
#pragma once

#include "core/settings/IChestsBase.h"
#include "ecs/model/GameEntity.h"
#include "ecs/model/game/Capacity.h"
#include "ecs/model/game/ContainerSettings.h"
#include "ecs/model/game/Station.h"
#include "game/building/constructors/AConstructor.h"

namespace game::building {

class ChestConstructor : public AConstructor {
 public:
  ChestConstructor(ecs::GameContext& game, ecs::UidGenerator& uids,
                   const core::settings::IChestsBase& chestsBase)
      : AConstructor(game, uids), _chestsBase(chestsBase) {}

  // InteractableConstructor refuses this type, so the two do not compete for it.
  bool CanConstruct(core::settings::ObjectGroupType groupType, ecs::ObjectType objectType) const override {
    return groupType == core::settings::ObjectGroupType::Station && objectType == ecs::ObjectType::Chest;
  }
  ecs::GameEntity& Construct(ecs::ObjectType objectType, ecs::ConstructionPlace place,
                             engine::Quaternion rotation) override {
    // Read before the entity is created, so that a lookup that throws leaves no half-built chest
    // in the game.
    const ecs::ContainerSettings& settings = _chestsBase.GetSettingsByType(objectType);
    ecs::GameEntity& chest = CreateStaticObject(objectType, place, rotation);
    chest.AddStation(ecs::StationType::Chest);
    chest.AddContainerSettings(settings);
    // A new chest begins at StartCapacity. The component is separate from the settings, so the two
    // can differ later.
    chest.AddCapacity(settings.StartCapacity);
    return chest;
  }

 private:
  const core::settings::IChestsBase& _chestsBase;
};

}  // namespace game::building
