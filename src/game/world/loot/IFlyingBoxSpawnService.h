#pragma once

namespace ecs {
class GameEntity;
}

namespace game::world {

// Lines up the boxes that fly beside the balloon's way, left and right in turn.
class IFlyingBoxSpawnService {
 public:
  virtual ~IFlyingBoxSpawnService() = default;
  virtual int BoxesInLine() const = 0;
  virtual void SpawnFlyingBoxes() = 0;       // from beside the balloon on, when a game begins
  virtual void SpawnFlyingBoxesInFog() = 0;  // a new line, when none is left of the old
  virtual ecs::GameEntity& SpawnFlyingBoxAfterAnother(const ecs::GameEntity& flyingBox) = 0;
};

}  // namespace game::world
