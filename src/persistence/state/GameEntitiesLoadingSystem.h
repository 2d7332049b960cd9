#pragma once

#include "core/storage/IDao.h"
#include "ecs/runtime/SystemKinds.h"
#include "persistence/state/GameState.h"
#include "persistence/state/IAccess.h"
#include "persistence/state/PersistenceService.h"

namespace ecs {
class GameContext;
class MatchContext;
}  // namespace ecs

namespace persistence {

// Brings back the world as it was saved, before anybody makes a new one. The flag Loaded tells the others.
class GameEntitiesLoadingSystem : public ecs::IInitializeSystem {
 public:
  GameEntitiesLoadingSystem(ecs::GameContext& game, ecs::MatchContext& match, core::IDao<GameState>& files,
                            PersistenceService<GameState>& settings, IAccess<GameState>& access)
      : _game(game), _match(match), _files(files), _settings(settings), _access(access) {}

  void Initialize() override;

 private:
  template <class Store>
  bool LoadFrom(Store& store);

  ecs::GameContext& _game;
  ecs::MatchContext& _match;
  core::IDao<GameState>& _files;
  PersistenceService<GameState>& _settings;
  IAccess<GameState>& _access;
};

}  // namespace persistence
