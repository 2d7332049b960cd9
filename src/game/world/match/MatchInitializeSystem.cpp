/*
 * Gives the match its starting values and clears what the player was interacting with. Values left
 * from before are replaced, apart from the ground speed of a loaded game.
 */
#include "game/world/match/MatchInitializeSystem.h"

#include "core/settings/MapVo.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/MatchContext.h"
#include "ecs/model/game/InteractInfo.h"
#include "ecs/model/match/CurrentTime.h"
#include "ecs/model/match/Fps.h"
#include "ecs/model/match/GroundSpeed.h"
#include "ecs/model/match/PersistenceTimer.h"
#include "ecs/model/match/Settings.h"
#include "ecs/model/match/Sky.h"

namespace game::world {

void MatchInitializeSystem::Initialize() {
  _game.ReplaceInteractInfo(std::nullopt);
  // A game that was saved in flight goes on in flight.
  if (!_game.isLoaded() || !_match.hasGroundSpeed()) _match.ReplaceGroundSpeed(0.0f);
  _match.ReplaceCurrentTime(0.0f);
  _match.ReplaceSettings(&_settings);
  // Reads through the MapSettings pointer, so a map must have been chosen before this runs, as
  // MatchManager::StartMatch does.
  _match.ReplaceSky(_settings.MapSettings->Sky);
  _match.ReplaceFps(std::vector<float>());
  _match.ReplacePersistenceTimer(0.0f);
}

}  // namespace game::world
