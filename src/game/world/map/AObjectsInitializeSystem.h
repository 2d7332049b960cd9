#pragma once

#include <optional>

#include "ecs/runtime/SystemKinds.h"
#include "engine/base/Vector.h"

namespace ecs {
class GameContext;
}

namespace game::world {

// Fills the map of a new game with one kind of thing. A saved one is full already.
class AObjectsInitializeSystem : public ecs::IInitializeSystem {
 public:
  void Initialize() override;

 protected:
  explicit AObjectsInitializeSystem(ecs::GameContext& game) : _game(game) {}

  virtual int GetSpawnCount() const = 0;
  virtual std::optional<engine::Vector3> GetSpawnPosition() = 0;  // none: this one is left out
  virtual void CreateObject(engine::Vector3 position) = 0;

 private:
  ecs::GameContext& _game;
};

}  // namespace game::world
