#pragma once

#include "engine/base/Color.h"
#include "engine/render/Gl.h"
#include "engine/render/Sheet.h"

namespace engine::render {

// A picture in the making. Even what a window shows is drawn here first and then copied: each kind of window
// would round a few pixels differently.
class Target {
 public:
  // With samples above 0, edges are smooth.
  Target(int width, int height, int samples);

  int Width() const { return _width; }
  int Height() const { return _height; }

  void BeginScene() const;  // what is drawn now has depth
  void EndScene() const;
  void Fill(Color color) const;  // instead of a scene
  void BeginSheet() const;       // what is drawn now lies flat on top
  void CopyToWindow() const;

  GLuint Texture() const { return _texture; }
  Image Read() const;

 private:
  int _width;
  int _height;
  int _samples;
  gl::Renderbuffer _depth;
  gl::Renderbuffer _sampledColor;
  gl::Texture _texture;
  gl::Framebuffer _sampled;
  gl::Framebuffer _finished;
};

}  // namespace engine::render
