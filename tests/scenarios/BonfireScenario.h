#pragma once

#include "core/settings/DefaultItemsBase.h"
#include "core/settings/ReceiptsBase.h"
#include "ecs/model/GameMatcher.h"
#include "ecs/model/game/Station.h"
#include "framework/GameplayUtils.h"

namespace scenarios {

// A bonfire burns before the player, who has a floor and some planks.
class BonfireScenario : public GameplayUtils {
 protected:
  void SubstituteResources() override {
    SubstituteStores();
    SubstituteWorld({{ObjectType::Bonfire, {0, 1, 1}}});
    _defaultItemBase.Data = {{ObjectType::WoodenFloor, 1}, {ObjectType::Plank, 10}};
    Substitutes.AddSubstitute<core::settings::IDefaultItemsBase>(_defaultItemBase);
    Substitutes.AddSubstitute<core::settings::IAdEmulatorSettings>(_emulatorSettings);
    MakeTutorialCompleted();
  }
  void SubstituteReceipts(const std::string& name) {
    _receiptsBase = Read<Mock::ReceiptsBase>(name);
    Substitutes.ReplaceSubstitute<core::settings::IReceiptsBase>(_receiptsBase);
  }

  // The player's own station is the first of all, the bonfire the second.
  const ecs::GameEntity& Bonfire() {
    int index = 0;
    for (ecs::GameEntity& station : GameWorld().GetGroup(ecs::GameMatcher::Station()))
      if (index++ == 1 && station.station().Type == ecs::StationType::Bonfire) return station;
    throw engine::Error("The second station is no bonfire");
  }
  void OpenBonfire() {
    FakeTouchDown(250);
    Bonfire();
    Interact();
    Wait(1);
  }

  Mock::DefaultItemBase _defaultItemBase;
  Mock::ReceiptsBase _receiptsBase;
  Mock::AdEmulatorSettings _emulatorSettings;
};

}  // namespace scenarios
