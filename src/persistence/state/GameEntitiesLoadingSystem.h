#pragma once

#include "core/storage/AppVersionService.h"
#include "core/storage/IDao.h"
#include "ecs/runtime/SystemKinds.h"
#include "persistence/state/GameState.h"
#include "persistence/state/IAccess.h"
#include "persistence/state/PersistenceService.h"
#include "persistence/state/patches/PersistencePatcher.h"

namespace ecs {
class GameContext;
class MatchContext;
class UidGenerator;
}  // namespace ecs

namespace persistence {

// Makes the entities of the newest save that can be played, and sets the flag Loaded. What older saves lack
// is added by the patches. Without such a save it does nothing, and the systems after it make a new world.
class GameEntitiesLoadingSystem : public ecs::IInitializeSystem {
 public:
  GameEntitiesLoadingSystem(ecs::GameContext& game, ecs::MatchContext& match, ecs::UidGenerator& uids,
                            core::IDao<GameState>& files, PersistenceService<GameState>& settings,
                            IAccess<GameState>& access, PersistencePatcher& patcher,
                            const core::IAppVersionService& version)
      : _game(game),
        _match(match),
        _uids(uids),
        _files(files),
        _settings(settings),
        _access(access),
        _patcher(patcher),
        _version(version) {}

  void Initialize() override;

 private:
  template <class Store>
  std::optional<std::string> LoadFrom(Store& store);
  std::string MakeWorld(const GameState& state);

  ecs::GameContext& _game;
  ecs::MatchContext& _match;
  ecs::UidGenerator& _uids;
  core::IDao<GameState>& _files;
  PersistenceService<GameState>& _settings;
  IAccess<GameState>& _access;
  PersistencePatcher& _patcher;
  const core::IAppVersionService& _version;
};

}  // namespace persistence
