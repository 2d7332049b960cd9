#pragma once

#include <memory>

namespace ecs {
class GameEntity;
}
namespace engine::behaviour {
class Tree;
}

namespace game::world {

class IBehaviourTreeFactory {
 public:
  virtual ~IBehaviourTreeFactory() = default;
  // Builds the tree of the enemy's type. Throws when the type has no tree or the tree names an unknown task.
  virtual std::unique_ptr<engine::behaviour::Tree> Create(ecs::GameEntity& enemy) = 0;
};

}  // namespace game::world
