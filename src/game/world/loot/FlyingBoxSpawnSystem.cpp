#include "game/world/loot/FlyingBoxSpawnSystem.h"

#include "ecs/model/GameMatcher.h"
#include "ecs/model/common/Position.h"

namespace game::world {

using ecs::GameMatcher;

// A shot box is gone before this system sees it again, one that leaves the map is here until the frame ends.
FlyingBoxSpawnSystem::FlyingBoxSpawnSystem(ecs::GameContext& game, IFlyingBoxSpawnService& boxes)
    : ReactiveSystem(game, {GameMatcher::AllOf(GameMatcher::FlyingBox(), GameMatcher::Destroyed()).Added(),
                            GameMatcher::FlyingBox().Removed()}),
      _boxes(boxes),
      _all(game.GetGroup(GameMatcher::FlyingBox())),
      _flying(game.GetGroup(GameMatcher::AllOf(GameMatcher::FlyingBox()).NoneOf(GameMatcher::Destroyed()))) {}

void FlyingBoxSpawnSystem::React(engine::entities::EntitySpan<ecs::GameEntity>) {
  if (_flying.IsEmpty()) {
    _boxes.SpawnFlyingBoxesInFog();
    return;
  }
  const ecs::GameEntity* const front = FindFront();
  if (!front || !front->isDestroyed()) return;
  const ecs::GameEntity* rear = FindRear();
  for (int missing = _boxes.BoxesInLine() - _flying.Count(); missing > 0; --missing)
    rear = &_boxes.SpawnFlyingBoxAfterAnother(*rear);
}

const ecs::GameEntity* FlyingBoxSpawnSystem::FindFront() const {
  const ecs::GameEntity* front = nullptr;
  for (const ecs::GameEntity& box : _all) {
    const float z = box.position().Value.Z;
    if (z >= 0 && (!front || z >= front->position().Value.Z)) front = &box;
  }
  return front;
}

const ecs::GameEntity* FlyingBoxSpawnSystem::FindRear() const {
  const ecs::GameEntity* rear = nullptr;
  for (const ecs::GameEntity& box : _all)
    if (!rear || box.position().Value.Z < rear->position().Value.Z) rear = &box;
  return rear;
}

}  // namespace game::world
