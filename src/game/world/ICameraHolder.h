#pragma once

namespace engine::render {
class CameraView;
}

namespace game::world {

class ICameraHolder {
 public:
  virtual ~ICameraHolder() = default;
  virtual engine::render::CameraView* GetCamera() const = 0;  // null while there is none
};

}  // namespace game::world
