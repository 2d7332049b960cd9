#include "game/items/drops/DropContainerSpawnService.h"

#include "ecs/model/GameContext.h"
#include "ecs/model/game/Capacity.h"
#include "ecs/model/game/ContainerSettings.h"
#include "ecs/model/game/Rotation.h"
#include "game/items/drops/SetContent.h"

namespace game::items {

ecs::GameEntity& DropContainerSpawnService::Spawn(const DropContainerContent& content) {
  const int capacity = static_cast<int>(content.Items.size());
  ecs::GameEntity& container = _objects.Create(ecs::ObjectType::DropContainer);
  container.AddRotation(engine::Quaternion());
  container.AddCapacity(capacity);
  container.AddContainerSettings(core::settings::ContainerSettings{.StartCapacity = capacity});
  container.isInstantiate(true);
  SetContent(container, content, _action, ecs::ItemToContainerSource::DropContainer);
  return container;
}

}  // namespace game::items
