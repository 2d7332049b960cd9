#pragma once

#include <vector>

namespace ecs {
class GameContext;
class GameEntity;
}  // namespace ecs

namespace game::items {

// The view of an object with parts to use, such as the balloon with its handle.
class IUsableOwner {
 public:
  virtual ~IUsableOwner() = default;
  virtual std::vector<ecs::GameEntity*> CreateUsableEntities(ecs::GameEntity& owner,
                                                             ecs::GameContext& context) = 0;
  // Gives each its view, its handler and its place in the scene.
  virtual void LinkUsables(const std::vector<ecs::GameEntity*>& entities) = 0;
};

}  // namespace game::items
