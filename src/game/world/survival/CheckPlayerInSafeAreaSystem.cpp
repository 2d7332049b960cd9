/*
 * Checks once a second how far the player is from the origin. Inside the radius the countdown is
 * set back to its full length; outside, each check signals the seconds left, and at 0 asks for a
 * loss of health as large as his maximum. While he is dead or not linked, or the game is paused,
 * the countdown stands still.
 */
#include "game/world/survival/CheckPlayerInSafeAreaSystem.h"

#include <algorithm>

#include "core/settings/MapVo.h"
#include "ecs/model/ActionContext.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/SignalContext.h"
#include "ecs/model/common/Position.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/game/Health.h"
#include "ecs/model/game/MaxHealth.h"
#include "ecs/model/signal/SignalLeaveArea.h"
#include "game/items/ActionExtensions.h"

namespace game::world {
namespace {

constexpr engine::Vector3
    SafeAreaCenterPoint{};  // the balloon always stays there, since the ground moves instead

}  // namespace

CheckPlayerInSafeAreaSystem::CheckPlayerInSafeAreaSystem(ecs::GameContext& game, ecs::SignalContext& signal,
                                                         ecs::ActionContext& action,
                                                         const core::settings::MatchSettings& settings,
                                                         core::ITimeProvider& time)
    : IntervalExecuteSystem(time, 1),
      _game(game),
      _signal(signal),
      _action(action),
      _squaredRadius(settings.MapSettings->SafeAreaRadius * settings.MapSettings->SafeAreaRadius),
      _waitSeconds(settings.MapSettings->WaitSecondBeforeDeath) {}

void CheckPlayerInSafeAreaSystem::UpdateInterval() {
  const ecs::GameEntity* const player = _game.playerEntity();
  if (!player || !player->hasLink() || _game.isPlayerDead() || _game.isGamePaused()) return;
  // Comparing squares spares the root; height counts too, and the edge itself is still inside.
  if ((player->position().Value - SafeAreaCenterPoint).LengthSquared() <= _squaredRadius) {
    _secondsLeft = _waitSeconds;
    return;
  }
  _signal.CreateEntity().AddSignalLeaveArea(_secondsLeft);
  // With a wait of 3, the checks signal 3, 2, 1 and 0, and the fourth one asks for the loss; later
  // ones ask again as long as he has health left.
  if (_secondsLeft == 0 && player->health().Value > 0)
    items::CreateChangeHealth(_action, player->uid().Value, -player->maxHealth().Value);
  _secondsLeft = std::max(_secondsLeft - 1, 0);
}

}  // namespace game::world
