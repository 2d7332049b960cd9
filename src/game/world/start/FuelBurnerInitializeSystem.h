#pragma once

#include "core/settings/IObjectsSettingBase.h"
#include "ecs/runtime/SystemKinds.h"

namespace ecs {
class GameContext;
}

namespace game::world {

// A burner holds as much fuel as lies in it.
class FuelBurnerInitializeSystem : public ecs::IInitializeSystem {
 public:
  FuelBurnerInitializeSystem(ecs::GameContext& game, const core::settings::IObjectsSettingBase& objects)
      : _game(game), _objects(objects) {}
  void Initialize() override;

 private:
  ecs::GameContext& _game;
  const core::settings::IObjectsSettingBase& _objects;
};

}  // namespace game::world
