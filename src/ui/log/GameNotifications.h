#pragma once

#include "core/settings/IGameNotificationBase.h"
#include "core/settings/IPlayerBase.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/game/Experience.h"
#include "engine/base/Format.h"
#include "engine/compose/Driven.h"
#include "engine/compose/SignalBus.h"

namespace ui::log {

// Announces what the player should not miss: the place that he comes to, the level that he reaches.
class GameNotifications : public engine::compose::IDisposable, public ecs::game::IExperienceListener {
 public:
  GameNotifications(const core::settings::IGameNotificationBase& patterns,
                    const core::settings::IPlayerBase& playerBase, ecs::GameContext& game,
                    engine::compose::SignalBus& signals)
      : _patterns(patterns), _playerBase(playerBase), _game(game), _signals(signals) {}

  void Configure();  // from now on
  void Dispose() override;

  void OnExperience(ecs::GameEntity& player, int experience) override;

 private:
  void Tell(core::settings::EGameNotificationType type, const engine::FormatArgument& value);

  const core::settings::IGameNotificationBase& _patterns;
  const core::settings::IPlayerBase& _playerBase;
  ecs::GameContext& _game;
  engine::compose::SignalBus& _signals;
  int _level = 0;
  engine::Subscription _places;
  engine::Subscription _experience;
};

}  // namespace ui::log
