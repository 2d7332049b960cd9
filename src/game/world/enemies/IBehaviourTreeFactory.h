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
  // By the enemy's type. Throws when that has no tree, or the tree a task that nobody knows.
  virtual std::unique_ptr<engine::behaviour::Tree> Create(ecs::GameEntity& enemy) = 0;
};

}  // namespace game::world
