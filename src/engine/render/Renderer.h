#pragma once

#include <cstdint>
#include <memory>
#include <optional>
#include <vector>

#include "engine/base/Clock.h"
#include "engine/render/Looks.h"
#include "engine/render/Scenery.h"
#include "engine/render/Sheet.h"
#include "engine/render/Window.h"

namespace engine::render {

class CameraView;

// Draws what the scripts of a scene show, as its cameras see it. With a window that shows nothing it draws
// nothing, but answers all the same.
class Renderer : public IImages {
 public:
  // Smooth edges take several samples for each pixel; left out, the machine decides: without a graphics card
  // they would cost too much.
  Renderer(Window& window, const Clock& clock, Looks& looks, std::optional<int> samples = {});
  ~Renderer();

  render::Looks& Looks() const { return _looks; }
  int Width() const { return _window.Width(); }  // the screen's, in pixels
  int Height() const { return _window.Height(); }

  // Only a material with a sky will do.
  void SetSky(std::shared_ptr<const Material> material);
  const std::shared_ptr<const Material>& Sky() const { return _sky; }

  // Views and cameras say themselves when they take part.
  void Add(const IVisible& visible) { _visibles.push_back(&visible); }
  void Remove(const IVisible& visible) { std::erase(_visibles, &visible); }
  void Add(const CameraView& camera);
  void Remove(const CameraView& camera);

  ImageId Add(const Image& image) override;
  void Update(ImageId id, const Image& image) override;
  void Remove(ImageId id) override;
  ImageId AddTarget(int width, int height);  // for a camera to draw into

  // The frame driver's calls: the scene, any number of sheets on top of it, and then the player may look.
  void DrawScene();
  void DrawSheet(const Sheet& sheet);
  void Present();

  // What the frame looks like so far; empty when nothing is drawn.
  Image TakePicture() const;
  // A model by itself on nothing, from the front and above, filling a square picture.
  Image DrawIcon(const Model& model, int size);

 private:
  struct Canvas;  // what needs OpenGL

  Window& _window;
  const Clock& _clock;
  render::Looks& _looks;
  std::shared_ptr<const Material> _sky;
  std::vector<const IVisible*> _visibles;
  std::vector<const CameraView*> _cameras;
  Scenery _scenery;
  ImageId _lastImage = 0;
  std::unique_ptr<Canvas> _canvas;
};

}  // namespace engine::render
