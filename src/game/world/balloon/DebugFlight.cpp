#include "game/world/balloon/DebugFlight.h"

#include "ecs/model/GameContext.h"
#include "ecs/model/MatchContext.h"

namespace game::world {

void DebugFlight::Tick() {
  ecs::GameEntity* balloon = _game.balloonEntity();
  if (!balloon || !balloon->hasLink()) return;
  if (_hasStarted && !_input.WasPressed(engine::input::Key::F)) return;
  _hasStarted = true;
  const bool flies = !_match.isPlayerFly();
  _match.isPlayerFly(flies);
  balloon->isInProcessing(flies);
}

}  // namespace game::world
