/*
 * Answers a newly set Parent by looking up that entity by its uid and handing its transform to the
 * child as ParentTransform. A parent that has no transform yet is waited for by setting the same
 * Parent again, which triggers this system once more.
 */
#include "game/world/start/ParentSystem.h"

#include "ecs/model/GameContext.h"
#include "ecs/model/GameMatcher.h"
#include "ecs/model/game/Parent.h"
#include "ecs/model/game/ParentTransform.h"
#include "ecs/model/game/Transform.h"
#include "engine/base/Log.h"

namespace game::world {

ParentSystem::ParentSystem(ecs::GameContext& game)
    : ReactiveSystem(game, {ecs::GameMatcher::Parent().Added()}), _game(game) {}

void ParentSystem::React(engine::entities::EntitySpan<ecs::GameEntity> children) {
  for (ecs::GameEntity& child : children) {
    const ecs::Uid uid = child.parent().Uid;
    // An empty uid names no parent; a ParentTransform set before stays.
    if (uid == ecs::Uid::Empty) continue;
    const ecs::GameEntity* parent = _game.GetEntityWithUid(uid);
    // Not tried again, unlike a parent without a transform.
    if (!parent)
      engine::LogError("[ParentSystem] There is no parent with uid " + uid.ToString() + " for " +
                       child.ToString());
    else if (parent->hasTransform())
      child.ReplaceParentTransform(parent->transform().Value);
    else
      child.ReplaceParent(uid);  // comes back in the next frame
  }
}

}  // namespace game::world
