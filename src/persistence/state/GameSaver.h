#pragma once

#include "core/storage/IDao.h"
#include "persistence/state/GameState.h"
#include "persistence/state/IAccess.h"

namespace ecs {
class GameContext;
class MatchContext;
}  // namespace ecs

namespace persistence {

// Hands the world to the store.
class GameSaver {
 public:
  GameSaver(ecs::GameContext& game, ecs::MatchContext& match, IAccess<GameState>& access,
            core::IDao<GameState>& store)
      : _game(game), _match(match), _access(access), _store(store) {}

  // False while there is no complete world yet. Throws when it lacks something that it can't go on without.
  bool Save();

 private:
  bool IsComplete();

  ecs::GameContext& _game;
  ecs::MatchContext& _match;
  IAccess<GameState>& _access;
  core::IDao<GameState>& _store;
};

}  // namespace persistence
