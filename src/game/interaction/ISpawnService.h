#pragma once

namespace ecs {
class GameEntity;
}

namespace game::interaction {

class ILinkable;

class ISpawnService {
 public:
  virtual ~ISpawnService() = default;
  // A view for the entity, at its place in the scene. Null when none can be had; the log then says why.
  virtual ILinkable* Spawn(ecs::GameEntity& entity) = 0;
};

}  // namespace game::interaction
