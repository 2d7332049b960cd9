#pragma once

#include <memory>
#include <optional>
#include <vector>

#include "engine/base/Clock.h"
#include "engine/render/IVisible.h"
#include "engine/render/Looks.h"
#include "engine/render/Scenery.h"
#include "engine/render/Sheet.h"
#include "engine/render/Window.h"

namespace engine::render {

class CameraView;

// Draws what the scripts of a scene show, as its cameras see it. When the window shows nothing, all calls
// work but nothing is drawn.
class Renderer : public IImages {
 public:
  // How many samples each pixel takes for smooth edges. Left out: 4, or 0 without a graphics card, where the
  // finished picture is smoothed instead.
  Renderer(Window& window, const Clock& clock, Looks& looks, std::optional<int> samples = {});
  ~Renderer();

  render::Looks& Looks() const { return _looks; }
  int Width() const { return _window.Width(); }  // the screen's, in pixels
  int Height() const { return _window.Height(); }

  // Throws an ArgumentError when the material has no sky.
  void SetSky(std::shared_ptr<const Material> material);
  const std::shared_ptr<const Material>& Sky() const { return _sky; }
  void SetPress(const Press& press) { _press = press; }

  // Views and cameras add themselves while they are active.
  void Add(const IVisible& visible) { _visibles.push_back(&visible); }
  void Remove(const IVisible& visible) { std::erase(_visibles, &visible); }
  void Add(const CameraView& camera);
  void Remove(const CameraView& camera);

  ImageId Add(const Image& image) override;
  void Update(ImageId id, const Image& image) override;
  void UpdateRows(ImageId id, const Image& image, int begin, int end) override;
  void Remove(ImageId id) override;
  ImageId AddTarget(int width, int height);  // for a camera to draw into

  // The frame driver calls these in turn: the scene, any number of sheets on top of it, then the screen shows
  // them.
  void DrawScene();
  void DrawSheet(const Sheet& sheet);
  void Present();

  // The frame as drawn so far; empty when nothing is drawn.
  Image TakePicture() const;
  // A model on a transparent ground, from the front and above, in a square picture.
  Image DrawIcon(const Model& model, int size);

 private:
  struct Canvas;  // what needs OpenGL

  Window& _window;
  const Clock& _clock;
  render::Looks& _looks;
  std::shared_ptr<const Material> _sky;
  Press _press;
  std::vector<const IVisible*> _visibles;
  std::vector<const CameraView*> _cameras;
  Scenery _scenery;
  ImageId _lastImage = 0;
  std::unique_ptr<Canvas> _canvas;
};

}  // namespace engine::render
