/*
 * Answers the craft button by searching the stations for the one of type Regular that the player
 * owns, and creates a signal entity to open it. Without a player or such a station the press has
 * no effect.
 */
#include "game/input/OpenCraftSystem.h"

#include "ecs/model/GameContext.h"
#include "ecs/model/GameMatcher.h"
#include "ecs/model/InputContext.h"
#include "ecs/model/InputMatcher.h"
#include "ecs/model/SignalContext.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/game/Owner.h"
#include "ecs/model/game/Station.h"
#include "ecs/model/signal/SignalOpenStation.h"

namespace game::input {

OpenCraftSystem::OpenCraftSystem(ecs::InputContext& input, ecs::GameContext& game, ecs::SignalContext& signal)
    : ReactiveSystem(input, {ecs::InputMatcher::OpenCraft().Added()}),
      _input(input),
      _game(game),
      _signal(signal),
      _stations(game.GetGroup(ecs::GameMatcher::Station())) {}

void OpenCraftSystem::React(engine::entities::EntitySpan<ecs::InputEntity>) {
  // Cleared before the early returns below. The system reacts to the flag being added, so a flag
  // left standing would keep the next press from being noticed.
  _input.isOpenCraft(false);
  const ecs::GameEntity* player = _game.playerEntity();
  if (!player) return;
  for (const ecs::GameEntity& station : _stations) {
    const bool isHands = station.station().Type == ecs::StationType::Regular;
    // The owner is read only after hasOwner has confirmed it. Regular stations of other owners are
    // passed over by comparing uids.
    if (!isHands || !station.hasOwner() || station.owner().Uid != player->uid().Value) continue;
    _signal.CreateEntity().AddSignalOpenStation(station.uid().Value, ecs::StationType::Regular);
    // Stops at the first match, so one press opens one station at most.
    return;
  }
}

}  // namespace game::input
