#pragma once

#include <optional>

#include "core/services/LayerMasks.h"
#include "engine/scene/World.h"
#include "game/interaction/ILinkedEntityRepository.h"
#include "game/world/IRayCastProvider.h"

namespace ecs {
class GameContext;
class GameEntity;
}  // namespace ecs

namespace game::interaction {

// What the player looks at, as far as he sees it: nothing may stand before it. His look is as thick as a
// fist, so that small things need no steady hand.
class ADetectService {
 protected:
  using Mask = core::LayerMasks::Mask;

  ADetectService(ecs::GameContext& game, ILinkedEntityRepository& entityRepository,
                 world::IRayCastProvider& rayCastProvider, const engine::scene::World& world);

  // The number of the struck object; while he builds there is none.
  std::optional<int> FindLookedAt(engine::Vector3 position, engine::Vector3 lookDirection, float distance,
                                  Mask layers) const;
  ecs::GameEntity* FindEntity(int objectId) const;  // null when the object shows none

  ecs::GameContext& _game;
  const core::LayerMasks _masks;

 private:
  bool HasObstacles(engine::Vector3 position, const engine::physics::Hit& seen) const;

  ILinkedEntityRepository& _entityRepository;
  world::IRayCastProvider& _rayCastProvider;
  const int _playerLayer;
};

}  // namespace game::interaction
