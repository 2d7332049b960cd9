#pragma once

#include "game/items/IDropContainerService.h"

namespace ecs {
class GameEntity;
}

namespace game::items {

class IDropContainerSpawnService {
 public:
  virtual ~IDropContainerSpawnService() = default;
  // Makes a crate with one slot for each stack of the content. The caller sets its position.
  virtual ecs::GameEntity& Spawn(const DropContainerContent& content) = 0;
};

}  // namespace game::items
