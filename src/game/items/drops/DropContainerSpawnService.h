/*
 * Declares the service that puts given content into a new crate. It holds references to the object
 * factory and to the action context, where the requests for the stacks are made.
 */
#pragma once

#include "game/items/IDropContainerSpawnService.h"
#include "game/items/IObjectFactory.h"

namespace ecs {
class ActionContext;
}

namespace game::items {

class DropContainerSpawnService : public IDropContainerSpawnService {
 public:
  DropContainerSpawnService(ecs::ActionContext& action, IObjectFactory& objects)
      : _action(action), _objects(objects) {}

  ecs::GameEntity& Spawn(const DropContainerContent& content) override;

 private:
  ecs::ActionContext& _action;
  IObjectFactory& _objects;
};

}  // namespace game::items
