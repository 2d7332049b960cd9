/*
 * Watches the player's health and ends the game once it is used up. The mark of death is set
 * before the signals go out, and it also keeps the filter from letting him through again until a
 * revival clears it.
 */
#include "game/world/survival/PlayerDeathSystem.h"

#include <cmath>

#include "core/signals/GameWindows.h"
#include "core/signals/WindowSignals.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/GameMatcher.h"
#include "ecs/model/game/Health.h"
#include "game/world/GameSignals.h"

namespace game::world {

PlayerDeathSystem::PlayerDeathSystem(ecs::GameContext& game, engine::compose::SignalBus& signals)
    : ReactiveSystem(game, {ecs::GameMatcher::Health().Added()}), _game(game), _signals(signals) {}

bool PlayerDeathSystem::Filter(ecs::GameEntity& entity) {
  // Health within 0.01 of zero counts as none: 0.005 is death, 0.02 is not.
  return entity.isPlayer() && !entity.isPlayerDead() && entity.hasHealth() &&
         std::abs(entity.health().Value) < 0.01f && !entity.isDestroyed();
}

void PlayerDeathSystem::React(engine::entities::EntitySpan<ecs::GameEntity> players) {
  players[0].isPlayerDead(true);
  _signals.Fire(signals::SignalGameEnded{});
  _signals.Fire(signals::SignalOpenWindow::Build<ui::windows::GameEndedWindow>());
}

}  // namespace game::world
