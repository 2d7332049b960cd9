#pragma once

#include "core/services/ITimeProvider.h"
#include "core/settings/MatchSettings.h"
#include "ecs/model/ActionContext.h"
#include "ecs/model/MatchContext.h"
#include "ecs/model/match/PersistenceTimer.h"
#include "ecs/model/match/Settings.h"
#include "ecs/runtime/SystemKinds.h"

namespace persistence {

// Requests a save every few seconds, so that a crash costs no more than that.
class MatchPersistenceSystem : public ecs::IExecuteSystem {
 public:
  MatchPersistenceSystem(ecs::MatchContext& match, core::ITimeProvider& time, ecs::ActionContext& action)
      : _match(match), _time(time), _action(action) {}

  void Execute() override {
    const float passed = _match.persistenceTimer().Value + _time.DeltaTime();
    const bool isDue = passed >= static_cast<float>(_match.settings().Value->StoreEntitiesFrequencySec);
    _match.ReplacePersistenceTimer(isDue ? 0.0f : passed);
    if (isDue) _action.CreateEntity().isSaveGame(true);
  }

 private:
  ecs::MatchContext& _match;
  core::ITimeProvider& _time;
  ecs::ActionContext& _action;
};

}  // namespace persistence
