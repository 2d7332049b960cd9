#pragma once

#include "ecs/model/MatchContext.h"
#include "ecs/runtime/SystemKinds.h"
#include "persistence/entities/GamePersistenceService.h"

namespace persistence {

// Brings back what belongs to a match as a whole. The game does that with all else that is saved; this is for
// a scenario that keeps nothing but the match.
class MatchEntitiesLoadingSystem : public ecs::IInitializeSystem {
 public:
  MatchEntitiesLoadingSystem(ecs::MatchContext& match, GamePersistenceService<ecs::MatchContext>& stored)
      : _match(match), _stored(stored) {}

  void Initialize() override {
    if (_stored.LoadEntities(_match) > 0) _match.isLoaded(true);
  }

 private:
  ecs::MatchContext& _match;
  GamePersistenceService<ecs::MatchContext>& _stored;
};

}  // namespace persistence
