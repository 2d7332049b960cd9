#pragma once

#include "core/settings/MatchSettings.h"
#include "ecs/model/ActionContext.h"
#include "ecs/model/MatchContext.h"
#include "ecs/model/match/PersistenceTimer.h"
#include "ecs/model/match/Settings.h"
#include "ecs/runtime/SystemKinds.h"
#include "engine/base/Clock.h"

namespace persistence {

// Requests a save every few seconds, so that a crash costs no more than that. Under windows too: there the
// player sorts his bag.
class MatchPersistenceSystem : public ecs::IExecuteSystem {
 public:
  MatchPersistenceSystem(ecs::MatchContext& match, const engine::Clock& clock, ecs::ActionContext& action)
      : _match(match), _clock(clock), _action(action) {}

  void Execute() override {
    const float passed = _match.persistenceTimer().Value + _clock.DeltaTime();
    const bool isDue = passed >= static_cast<float>(_match.settings().Value->StoreEntitiesFrequencySec);
    _match.ReplacePersistenceTimer(isDue ? 0.0f : passed);
    if (isDue) _action.CreateEntity().isSaveGame(true);
  }

 private:
  ecs::MatchContext& _match;
  const engine::Clock& _clock;
  ecs::ActionContext& _action;
};

}  // namespace persistence
