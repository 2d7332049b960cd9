/*
 * Watches for flying boxes that go, and refills their line. Those boxes only start the reaction:
 * React looks at the whole group, counts the ones that stay and finds the foremost. It asks for a
 * new line when none stays, does nothing when the foremost stays, and else adds as many as are
 * missing.
 */
#include "game/world/loot/FlyingBoxSpawnSystem.h"

#include "ecs/model/GameMatcher.h"
#include "ecs/model/game/Health.h"
#include "ecs/model/game/Position.h"

namespace game::world {

using ecs::GameEntity;
using ecs::GameMatcher;

namespace {

// Health is checked too: a box that has just been shot is flagged as destroyed after this system has run, and
// is gone before its next run.
bool Goes(const GameEntity& box) {
  return box.isDestroyed() || (box.hasHealth() && box.health().Value <= 0);
}

}  // namespace

FlyingBoxSpawnSystem::FlyingBoxSpawnSystem(ecs::GameContext& game, IFlyingBoxSpawnService& boxes)
    : ReactiveSystem(game, {GameMatcher::AllOf(GameMatcher::FlyingBox(), GameMatcher::Destroyed()).Added(),
                            GameMatcher::AllOf(GameMatcher::FlyingBox(), GameMatcher::Health()).Added()}),
      _boxes(boxes),
      _all(game.GetGroup(GameMatcher::FlyingBox())) {}

bool FlyingBoxSpawnSystem::Filter(GameEntity& box) {
  // A health change that leaves the box alive ends here.
  return box.isFlyingBox() && Goes(box);
}

void FlyingBoxSpawnSystem::React(engine::entities::EntitySpan<GameEntity>) {
  const int flying = CountFlying();
  if (flying == 0) {
    _boxes.SpawnFlyingBoxesInFog();
    return;
  }
  const GameEntity* const front = FindFront();
  // Either no box has come as far as Z 0, or the foremost one stays; the gap is left open for now.
  if (!front || !Goes(*front)) return;
  // Not null, since at least one box is flying.
  const GameEntity* rear = FindRear();
  // With a line of 8 and 5 flying, 3 are added, each behind the one before it.
  for (int missing = _boxes.BoxesInLine() - flying; missing > 0; --missing)
    rear = &_boxes.SpawnFlyingBoxAfterAnother(*rear);
}

int FlyingBoxSpawnSystem::CountFlying() const {
  int count = 0;
  for (const GameEntity& box : _all) count += !Goes(box);
  return count;
}

const GameEntity* FlyingBoxSpawnSystem::FindFront() const {
  const GameEntity* front = nullptr;
  for (const GameEntity& box : _all) {
    const float z = box.position().Value.Z;
    if (z >= 0 && (!front || z >= front->position().Value.Z)) front = &box;
  }
  return front;
}

const GameEntity* FlyingBoxSpawnSystem::FindRear() const {
  const GameEntity* rear = nullptr;
  for (const GameEntity& box : _all)
    if (!rear || box.position().Value.Z < rear->position().Value.Z) rear = &box;
  return rear;
}

}  // namespace game::world
