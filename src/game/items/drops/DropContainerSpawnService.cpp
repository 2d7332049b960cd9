/*
 * Creates a crate for content that is already known, instead of drawing it. The caller gets the
 * new entity back and can go on setting it up, for example its position, which is not set here.
 */
#include "game/items/drops/DropContainerSpawnService.h"

#include "ecs/model/GameContext.h"
#include "ecs/model/game/Rotation.h"
#include "game/Kinds.h"
#include "game/items/drops/SetContent.h"

namespace game::items {

ecs::GameEntity& DropContainerSpawnService::Spawn(const DropContainerContent& content) {
  ecs::GameEntity& container = _objects.Create(ecs::ObjectType::DropContainer);
  container.AddRotation(engine::Quaternion());
  // One slot for each entry: three entries give three slots.
  GiveSlots(container, static_cast<int>(content.Items.size()));
  container.isInstantiate(true);
  SetContent(container, content, _action, ecs::ItemToContainerSource::DropContainer);
  return container;
}

}  // namespace game::items
