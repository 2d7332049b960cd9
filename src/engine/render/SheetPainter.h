#pragma once

#include <map>

#include "engine/render/Program.h"
#include "engine/render/Sheet.h"
#include "engine/render/Target.h"

namespace engine::render {

// Draws sheets with OpenGL, and keeps the images that they show.
class SheetPainter {
 public:
  SheetPainter();

  void Draw(const Target& target, const Sheet& sheet);

  void Store(ImageId id, const Image& image);
  void StoreRows(ImageId id, const Image& image, int begin, int end);
  void Borrow(ImageId id, const Target& target);  // the image shows what is drawn into the target
  void Forget(ImageId id);

 private:
  gl::Program _program;
  gl::VertexArray _layout;
  gl::Buffer _vertices;
  gl::Buffer _indices;
  std::map<ImageId, gl::Texture> _images;
  std::map<ImageId, const Target*> _targets;
};

}  // namespace engine::render
