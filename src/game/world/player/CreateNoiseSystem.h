#pragma once

#include "core/settings/INoiseSettingsBase.h"
#include "ecs/model/ActionEntity.h"
#include "engine/entities/ReactiveSystem.h"

namespace ecs {
class ActionContext;
class GameContext;
class GameEntity;
class SignalContext;
}  // namespace ecs

namespace game::world {

// Makes noise for the player's actions. On a floor he makes none, and each oasis has its own factor.
class CreateNoiseSystem : public engine::entities::ReactiveSystem<ecs::ActionEntity> {
 public:
  CreateNoiseSystem(ecs::ActionContext& action, ecs::GameContext& game, ecs::SignalContext& signal,
                    const core::settings::INoiseSettingsBase& noiseSettingsBase);

 protected:
  bool Filter(ecs::ActionEntity& request) override { return request.hasPlayerAction(); }
  void React(engine::entities::EntitySpan<ecs::ActionEntity> requests) override;

 private:
  float LoudnessOfPlace(const ecs::GameEntity& player) const;

  ecs::GameContext& _game;
  ecs::SignalContext& _signal;
  const core::settings::INoiseSettingsBase& _noiseSettingsBase;
};

}  // namespace game::world
