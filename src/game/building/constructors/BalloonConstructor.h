#pragma once

#include "core/settings/IBalloonSettingBase.h"
#include "ecs/model/Uid.h"
#include "game/building/constructors/AConstructor.h"

namespace game::building {

// Builds the balloon, which is a station with slots for fuel. Its burner is full.
class BalloonConstructor : public AConstructor {
 public:
  BalloonConstructor(ecs::GameContext& game, ecs::UidGenerator& uids,
                     const core::settings::IBalloonSettingBase& balloonSettingBase)
      : AConstructor(game, uids), _balloonSettingBase(balloonSettingBase) {}

  bool CanConstruct(core::settings::ObjectGroupType groupType, ecs::ObjectType objectType) const override {
    return groupType == core::settings::ObjectGroupType::Station && objectType == ecs::ObjectType::Balloon;
  }
  ecs::GameEntity& Construct(ecs::ObjectType objectType, ecs::ConstructionPlace place,
                             engine::Quaternion rotation) override;
  // Gives the entity all components of the balloon. Also used for the balloon of an old save.
  void Configure(ecs::GameEntity& balloon);

 private:
  void CreateFuelSlot(const core::settings::FuelSlotVo& setting, ecs::Uid balloon);

  const core::settings::IBalloonSettingBase& _balloonSettingBase;
};

}  // namespace game::building
