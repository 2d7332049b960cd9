#pragma once

#include "core/settings/IBalloonSettingBase.h"
#include "ecs/runtime/SystemKinds.h"
#include "game/world/IRayCastProvider.h"

namespace ecs {
class GameContext;
class GameEntity;
class MatchContext;
}  // namespace ecs

namespace game::world {

// Lifts and lowers the deck with all that stands on it. The balloon itself goes nowhere: the sand slides by.
class MoveBalloonSystem : public ecs::IFixedSystem {
 public:
  MoveBalloonSystem(ecs::GameContext& game, ecs::MatchContext& match,
                    const core::settings::IBalloonSettingBase& balloonSetting,
                    IRayCastProvider& rayCastProvider)
      : _game(game), _match(match), _balloonSetting(balloonSetting), _rayCastProvider(rayCastProvider) {}

  void Fixed() override;

 private:
  float Sink(ecs::GameEntity& platform, engine::Vector3 from);

  ecs::GameContext& _game;
  ecs::MatchContext& _match;
  const core::settings::IBalloonSettingBase& _balloonSetting;
  IRayCastProvider& _rayCastProvider;
};

}  // namespace game::world
