#pragma once

#include "core/services/IntervalExecuteSystem.h"
#include "core/settings/IGameSettingsBase.h"
#include "ecs/model/GameContext.h"

namespace game::world {

// Marks things within a few steps of the player, which then glow.
class NearbyPlayerSystem : public core::IntervalExecuteSystem {
 public:
  NearbyPlayerSystem(ecs::GameContext& game, core::ITimeProvider& timeProvider,
                     const core::settings::IGameSettingsBase& gameSettingsBase);

 private:
  void UpdateInterval() override;

  ecs::GameContext& _game;
  const core::settings::IGameSettingsBase& _gameSettingsBase;
  ecs::EntitySet<ecs::GameEntity> _things;
};

}  // namespace game::world
