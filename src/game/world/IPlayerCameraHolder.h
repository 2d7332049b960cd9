#pragma once

#include "engine/base/Vector.h"
#include "game/world/ICameraHolder.h"

namespace engine::scene {
class Object;
}

namespace game::world {

// Gives access to the player's camera as soon as it is in the scene.
class IPlayerCameraHolder : public ICameraHolder {
 public:
  virtual void SetCamera(engine::render::CameraView* camera) = 0;
  virtual void SetProjectilePlace(engine::scene::Object* projectilePlace) = 0;

  virtual engine::Vector3 GetPlayerCameraDirection(
      engine::Vector3 target) const = 0;                          // from the camera to it
  virtual engine::scene::Object* GetProjectilePlace() const = 0;  // where shots begin
};

}  // namespace game::world
