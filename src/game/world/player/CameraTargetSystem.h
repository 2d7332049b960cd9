#pragma once

#include "ecs/runtime/SystemKinds.h"

namespace ecs {
class GameContext;
}

namespace game::world {

// Puts the camera where its target has come to, once all else in the frame has moved.
class CameraTargetSystem : public ecs::ILateSystem {
 public:
  explicit CameraTargetSystem(ecs::GameContext& game) : _game(game) {}
  void Late() override;

 private:
  ecs::GameContext& _game;
};

}  // namespace game::world
