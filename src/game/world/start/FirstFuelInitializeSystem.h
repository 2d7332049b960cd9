#pragma once

#include "core/settings/IObjectsSettingBase.h"
#include "ecs/runtime/SystemKinds.h"

namespace ecs {
class GameContext;
}

namespace game::world {

// As long as nobody shows a new player how to fill the burner, he finds in it what the way to the first oasis
// takes.
class FirstFuelInitializeSystem : public ecs::IInitializeSystem {
 public:
  FirstFuelInitializeSystem(ecs::GameContext& game, const core::settings::IObjectsSettingBase& objects)
      : _game(game), _objects(objects) {}
  void Initialize() override;

 private:
  ecs::GameContext& _game;
  const core::settings::IObjectsSettingBase& _objects;
};

}  // namespace game::world
