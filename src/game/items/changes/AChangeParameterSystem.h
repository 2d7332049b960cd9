#pragma once

#include <algorithm>
#include <vector>

#include "ecs/model/ActionContext.h"
#include "ecs/model/ActionMatcher.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/Uid.h"
#include "engine/entities/ReactiveSystem.h"

namespace game::items {

// Adds up all changes that a frame requests of the same entity, and applies the sum once. So only the sum is
// cut off at the limits, and listeners hear of one change.
template <class Request>
class AChangeParameterSystem : public engine::entities::ReactiveSystem<ecs::ActionEntity> {
 protected:
  using Reader = const Request& (ecs::ActionEntity::*)() const;

  AChangeParameterSystem(ecs::ActionContext& action, ecs::GameContext& game,
                         const engine::entities::Matcher& kind, Reader read)
      : ReactiveSystem(action, {kind.Added()}), _game(game), _kind(kind), _read(read) {}

  // Adds the delta of the second request to the first, which keeps its other fields.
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
