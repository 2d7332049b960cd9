#pragma once

#include "game/items/IDropContainerService.h"

namespace ecs {
class GameEntity;
}

namespace game::items {

class IDropContainerSpawnService {
 public:
  virtual ~IDropContainerSpawnService() = default;
  // A crate with just as many slots as it has content. Where it stands is up to the caller.
  virtual ecs::GameEntity& Spawn(const DropContainerContent& content) = 0;
};

}  // namespace game::items
