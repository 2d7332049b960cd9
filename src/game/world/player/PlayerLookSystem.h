#pragma once

#include "core/settings/ICameraBase.h"
#include "ecs/model/ActionEntity.h"
#include "ecs/model/action/PlayerLook.h"
#include "ecs/runtime/RequestSystem.h"

namespace ecs {
class ActionContext;
class GameContext;
}  // namespace ecs

namespace game::world {

// Turns the player to where he wants to look: his body about its feet, his eyes up and down as well.
class PlayerLookSystem : public ecs::RequestSystem<&ecs::ActionEntity::playerLook> {
 public:
  PlayerLookSystem(ecs::ActionContext& action, ecs::GameContext& game,
                   const core::settings::ICameraBase& cameraBase);

  // The angle itself, or the limit that is nearer around the circle. Degrees.
  static float ClampAngle(float angle, float min, float max);

 private:
  void CarryOut(const Request& request) override;

  ecs::GameContext& _game;
  const core::settings::ICameraBase& _cameraBase;
};

}  // namespace game::world
