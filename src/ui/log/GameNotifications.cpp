#include "ui/log/GameNotifications.h"

#include "core/signals/MessageSignals.h"
#include "game/world/GameSignals.h"

namespace ui::log {

using core::settings::EGameNotificationType;

void GameNotifications::Configure() {
  _places = _signals.On<signals::SignalEnterLocation>([this](const signals::SignalEnterLocation& entered) {
    Tell(EGameNotificationType::EnterLocation, entered.LocationDescription);
  });
  ecs::GameEntity& player = *_game.playerEntity();
  _level = _playerBase.GetLevelByExperience(player.experience().Value);
  _experience = player.SubscribeExperienceListener(*this);
}

void GameNotifications::Dispose() {
  _places.End();
  _experience.End();
}

void GameNotifications::OnExperience(ecs::GameEntity&, int experience) {
  const int before = std::exchange(_level, _playerBase.GetLevelByExperience(experience));
  if (_level > before) Tell(EGameNotificationType::LevelGained, _level);
}

void GameNotifications::Tell(EGameNotificationType type, const engine::FormatArgument& value) {
  const std::string message = engine::FormatList(_patterns.GetPatternByNotificationType(type), &value, 1);
  if (!message.empty()) _signals.Fire(signals::SignalShowNotification{message});
}

}  // namespace ui::log
