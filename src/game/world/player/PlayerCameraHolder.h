/*
 * Holds the player's camera and the place of his projectiles, so that other code can get at these
 * scene objects through one interface.
 */
#pragma once

#include "engine/render/CameraView.h"
#include "game/world/IPlayerCameraHolder.h"

namespace game::world {

class PlayerCameraHolder : public IPlayerCameraHolder {
 public:
  engine::render::CameraView* GetCamera() const override { return _camera.Get(); }
  void SetCamera(engine::render::CameraView* camera) override { _camera = camera; }
  void SetProjectilePlace(engine::scene::Object* projectilePlace) override {
    _projectilePlace = projectilePlace;
  }
  // The result is not normalised: its length is the distance to the target. Without a camera it is
  // a zero vector, which callers must expect.
  engine::Vector3 GetPlayerCameraDirection(engine::Vector3 target) const override {
    return _camera ? target - _camera->Owner().Position() : engine::Vector3{};
  }
  engine::scene::Object* GetProjectilePlace() const override { return _projectilePlace.Get(); }

 private:
  engine::scene::Ref<engine::render::CameraView> _camera;
  engine::scene::Ref<engine::scene::Object> _projectilePlace;
};

}  // namespace game::world
