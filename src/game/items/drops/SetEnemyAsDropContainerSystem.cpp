/*
 * Answers a request that names a dead enemy and a container type by creating a second entity, the
 * crate, where the enemy is. The crate has its own uid and points back to the enemy through Owner.
 */
#include "game/items/drops/SetEnemyAsDropContainerSystem.h"

#include <limits>

#include "ecs/model/GameContext.h"
#include "ecs/model/UidGenerator.h"
#include "ecs/model/common/Owner.h"
#include "ecs/model/common/Position.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/game/Rotation.h"
#include "game/Kinds.h"
#include "game/items/drops/SetContent.h"

namespace game::items {

void SetEnemyAsDropContainerSystem::CarryOut(const Request& request) {
  const auto& [uid, type] = request;
  const core::settings::DropContainerVo* kind = _kinds.Get(type);
  const ecs::GameEntity* enemy = _game.GetEntityWithUid(uid);  // null when it was taken away with the sand
  // Nothing happens if the type has no settings or the enemy no longer exists.
  if (kind && enemy) LeaveRemains(*enemy, *kind);
}

void SetEnemyAsDropContainerSystem::LeaveRemains(const ecs::GameEntity& enemy,
                                                 const core::settings::DropContainerVo& kind) {
  // Kept in a variable because both the entity and the generated content need it.
  const ecs::Uid uid = _uids.Next();
  ecs::GameEntity& container = _game.CreateEntity();
  container.AddUid(uid);
  // ASweepSystem recognises the crate of an enemy by this owner and takes it away once it is
  // empty.
  container.AddOwner(enemy.uid().Value);
  CompleteDropContainer(container);
  GiveSlots(container);
  container.AddPosition(enemy.position().Value);
  container.AddRotation(engine::Quaternion());
  container.isInvisible(true);
  container.isOnGround(true);  // so that it moves with the body
  container.isInstantiate(true);
  // The kind is given, so it is not drawn. DropContainerService ignores the two zeros.
  SetContent(container, _contents.GenerateItemsForDropContainer(uid, kind, 0, 0), _action,
             ecs::ItemToContainerSource::GenerateContent, std::numeric_limits<int>::max());
}

}  // namespace game::items
