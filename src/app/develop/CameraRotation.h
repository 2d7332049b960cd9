#pragma once

#include "engine/describe/Describe.h"
#include "engine/input/Input.h"
#include "engine/scene/Object.h"

namespace app::develop {

// Turns its camera while the right mouse button is held.
class CameraRotation : public engine::scene::Script {
 public:
  explicit CameraRotation(const engine::input::Input& input) : _input(input) {}

  float Sensitivity = 1;  // degrees for each pixel
  float MaxVertical = 85;
  float MinVertical = -85;

  void OnUpdate() override;

 private:
  const engine::input::Input& _input;
  float _angleVertical = 0;
  float _angleHorizontal = 0;
};
MARKS(CameraRotation, {.Of = "Sensitivity", .MayMiss = true}, {.Of = "MaxVertical", .MayMiss = true},
      {.Of = "MinVertical", .MayMiss = true})
DESCRIBE_FIELDS(CameraRotation, Sensitivity, MaxVertical, MinVertical)

}  // namespace app::develop
