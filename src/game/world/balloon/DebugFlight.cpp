/*
 * Takes a linked balloon into the air on the first tick that finds one, then flips between flying
 * and landing at each press of F. The match and the balloon get the same state.
 */
#include "game/world/balloon/DebugFlight.h"

#include <utility>

#include "ecs/model/GameContext.h"
#include "ecs/model/MatchContext.h"
#include "ecs/model/game/SecondsFromOneFuel.h"

namespace game::world {
namespace {

constexpr int DaysFromOneFuel = 10;

}  // namespace

void DebugFlight::Tick() {
  ecs::GameEntity* balloon = _game.balloonEntity();
  if (!balloon || !balloon->hasLink()) return;
  // The early return above leaves the flag unset, so the start waits for the link.
  const bool isFirst = !std::exchange(_hasStarted, true);
  if (!isFirst && !_input.WasPressed(engine::input::Key::F)) return;
  const bool flies = isFirst || !_match.isPlayerFly();  // a saved game may have begun in the air
  _match.isPlayerFly(flies);
  balloon->isInProcessing(flies);
  // Refilled at each switch: 10 * 24 * 60 * 60 = 864000 seconds.
  balloon->ReplaceSecondsFromOneFuel(DaysFromOneFuel * 24 * 60 * 60);
}

}  // namespace game::world
