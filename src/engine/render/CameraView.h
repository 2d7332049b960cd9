#pragma once

#include <optional>
#include <string>
#include <vector>

#include "engine/base/Color.h"
#include "engine/describe/Describe.h"
#include "engine/render/Eye.h"
#include "engine/render/Sheet.h"
#include "engine/scene/Layers.h"
#include "engine/scene/Object.h"

namespace engine::render {

class Renderer;

struct CameraSettings {
  float FieldOfView = 65;    // degrees, from the picture's bottom to its top
  float ParallelHeight = 0;  // metres from bottom to top of a view without perspective
  float ParallelWidth = 0;   // from left to right: a narrow picture shows more height instead of less width
  float Near = 0.05f;
  float Far = 150;
  int Order = 0;                                   // higher ones draw over lower ones
  std::optional<std::vector<std::string>> Layers;  // all when left out; with an empty list it draws nothing
  std::optional<Color> Background;  // instead of the sky; with an alpha of 0, what is there already stays
  int ImageWidth = 0;  // pixels; when above 0 it draws into an image of its own, which panels can show
  int ImageHeight = 0;
};
MARKS(CameraSettings, {.MayMiss = true})
DESCRIBE(CameraSettings, FieldOfView, ParallelHeight, ParallelWidth, Near, Far, Order, Layers, Background,
         ImageWidth, ImageHeight)

// A camera in the scene. It looks along its object's z.
class CameraView : public scene::Script {
 public:
  explicit CameraView(Renderer& renderer, CameraSettings settings);
  ~CameraView() override;

  int Width() const;  // pixels
  int Height() const;
  // Pixels from the bottom left, and the distance ahead, which is negative behind the camera.
  Vector3 WorldToScreen(Vector3 point) const { return Sight().ToScreen(point); }
  Vector3 ScreenToWorld(Vector3 point) const { return Sight().ToWorld(point); }
  // From (0, 0) at the bottom left to (1, 1).
  Ray ViewportRay(Vector2 point) const { return Sight().Through(point); }

  const CameraSettings& Settings() const { return _settings; }
  ImageId ImageOf() const { return _image; }
  scene::Layers::Mask Mask() const { return _mask; }
  Eye Sight() const;

  void OnCreated() override;
  void OnEnabled() override;
  void OnDisabled() override;

 private:
  Renderer& _renderer;
  const CameraSettings _settings;
  scene::Layers::Mask _mask = ~scene::Layers::Mask{0};
  ImageId _image = 0;
};

}  // namespace engine::render
