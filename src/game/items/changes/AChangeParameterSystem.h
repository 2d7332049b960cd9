#pragma once

#include <algorithm>
#include <vector>

#include "ecs/model/ActionContext.h"
#include "ecs/model/ActionMatcher.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/Uid.h"
#include "engine/entities/ReactiveSystem.h"

namespace game::items {

// Adds up what all requests of a frame want of the same entity, and changes it once: a bite and a meal in one
// frame do not lose what lies between them to the limits, and whoever listens hears of one change.
template <class Request>
class AChangeParameterSystem : public engine::entities::ReactiveSystem<ecs::ActionEntity> {
 protected:
  using Reader = const Request& (ecs::ActionEntity::*)() const;

  AChangeParameterSystem(ecs::ActionContext& action, ecs::GameContext& game,
                         const engine::entities::Matcher& kind, Reader read)
      : ReactiveSystem(action, {kind.Added()}), _game(game), _kind(kind), _read(read) {}

  // All deltas in one. Whatever else it says comes from the first request.
  virtual void UpdateParameter(ecs::GameEntity& entity, const Request& total) = 0;

 private:
  bool Filter(ecs::ActionEntity& request) final {
    return _kind.Matches(request.Kinds()) && !request.isDestroyed();
  }
  void React(engine::entities::EntitySpan<ecs::ActionEntity> requests) final {
    _totals.clear();
    for (ecs::ActionEntity& request : requests) {
      request.isDestroyed(true);
      const Request& change = (request.*_read)();
      const auto same = std::ranges::find(_totals, change.Target, &Request::Target);
      if (same == _totals.end())
        _totals.push_back(change);
      else
        same->Delta += change.Delta;
    }
    for (const Request& total : _totals)
      if (ecs::GameEntity* entity = _game.GetEntityWithUid(total.Target)) UpdateParameter(*entity, total);
  }

  ecs::GameContext& _game;
  const engine::entities::Matcher _kind;
  const Reader _read;
  std::vector<Request> _totals;  // one for each target, in the order of their first requests
};

}  // namespace game::items
