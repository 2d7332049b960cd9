#include "persistence/state/GameSaver.h"

#include "ecs/model/GameContext.h"
#include "ecs/model/MatchContext.h"
#include "ecs/model/match/CurrentTime.h"
#include "engine/base/Errors.h"

namespace persistence {

bool GameSaver::Save() {
  if (!IsComplete()) return false;
  GameState state;
  _access.WriteState(state);
  if (const char* gap = FindGap(state))
    throw engine::Error(std::string("[GameSaver] The game is not saved, it lacks ") + gap);
  _store.Save(state);
  return true;
}

// A new world gets its crates, its trees and what is in the bag during its first frames. Saved before that,
// it would lack them for ever, because only new worlds get them.
bool GameSaver::IsComplete() {
  constexpr float secondsToFill = 1;
  return _match.hasCurrentTime() && (_game.isLoaded() || _match.currentTime().Value >= secondsToFill);
}

}  // namespace persistence
