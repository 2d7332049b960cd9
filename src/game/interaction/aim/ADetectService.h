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

// Finds what the player looks at. What is exactly under the crosshair counts first. If there is nothing, a
// ball along the same way finds small things beside it. Nothing may stand before what is found.
class ADetectService {
 protected:
  using Mask = core::LayerMasks::Mask;

  ADetectService(ecs::GameContext& game, ILinkedEntityRepository& entityRepository,
                 world::IRayCastProvider& rayCastProvider, const engine::scene::World& world);

  // The id of the object; empty in building mode. `alsoBeside` is false when only what is exactly under the
  // crosshair counts.
  std::optional<int> FindLookedAt(engine::Vector3 position, engine::Vector3 lookDirection, float distance,
                                  Mask layers,
                                  engine::physics::Triggers triggers = engine::physics::Triggers::Ignore,
                                  bool alsoBeside = true) const;
  ecs::GameEntity* FindEntity(int objectId) const;  // null when no entity is linked to the object

  ecs::GameContext& _game;
  const core::LayerMasks _masks;
  world::IRayCastProvider& _rayCastProvider;

 private:
  std::optional<int> FindInFrontOfEyes(engine::Vector3 position, engine::Vector3 lookDirection,
                                       const engine::physics::Filter& filter) const;
  bool HasObstacles(engine::Vector3 position, const engine::physics::Hit& seen) const;

  ILinkedEntityRepository& _entityRepository;
  const int _playerLayer;
};

}  // namespace game::interaction
