#pragma once

#include "core/settings/ICameraBase.h"
#include "ecs/model/GameEntity.h"
#include "engine/entities/ReactiveSystem.h"

namespace ecs {
class GameContext;
}

namespace game::world {

// The camera follows the player from the moment that he is in the scene.
class CameraAttachPlayerSystem : public engine::entities::ReactiveSystem<ecs::GameEntity> {
 public:
  CameraAttachPlayerSystem(ecs::GameContext& game, const core::settings::ICameraBase& cameraBase);

 protected:
  bool Filter(ecs::GameEntity& entity) override {
    return entity.isPlayer() && entity.hasLink() && !entity.isDestroyed();
  }
  void React(engine::entities::EntitySpan<ecs::GameEntity> players) override;

 private:
  ecs::GameContext& _game;
  const core::settings::ICameraBase& _cameraBase;
};

}  // namespace game::world
