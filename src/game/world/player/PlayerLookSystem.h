#pragma once

#include "core/settings/ICameraBase.h"
#include "ecs/model/ActionEntity.h"
#include "engine/entities/ReactiveSystem.h"

namespace ecs {
class ActionContext;
class GameContext;
}  // namespace ecs

namespace game::world {

// Turns the player to where he wants to look: his body about its feet, his eyes up and down as well.
class PlayerLookSystem : public engine::entities::ReactiveSystem<ecs::ActionEntity> {
 public:
  PlayerLookSystem(ecs::ActionContext& action, ecs::GameContext& game,
                   const core::settings::ICameraBase& cameraBase);

  // The angle itself, or the limit that is nearer around the circle. Degrees.
  static float ClampAngle(float angle, float min, float max);

 protected:
  bool Filter(ecs::ActionEntity& request) override { return request.hasPlayerLook(); }
  void React(engine::entities::EntitySpan<ecs::ActionEntity> requests) override;

 private:
  ecs::GameContext& _game;
  const core::settings::ICameraBase& _cameraBase;
};

}  // namespace game::world
