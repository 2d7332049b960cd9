#pragma once

#include "engine/base/Color.h"
#include "engine/render/Gl.h"
#include "engine/render/Sheet.h"

namespace engine::render {

// A picture that is being drawn. What a window shows is drawn here too and then copied, because each kind of
// window would round a few pixels differently.
class Target {
 public:
  // With samples above 0, EndScene smooths all edges. With 0, the caller has to draw
  // SceneTexture into the finished picture.
  Target(int width, int height, int samples);

  int Width() const { return _width; }
  int Height() const { return _height; }

  void BeginScene() const;  // from now on things are drawn with depth
  void EndScene() const;
  void Fill(Color color) const;  // instead of a scene
  void BeginSheet() const;       // from now on things are drawn flat, on top of the scene
  void CopyToWindow() const;

  bool HasSamples() const { return _samples > 0; }
  GLuint SceneTexture() const { return _sceneTexture; }  // without samples
  GLuint Texture() const { return _texture; }
  Image Read() const;

 private:
  int _width;
  int _height;
  int _samples;
  gl::Renderbuffer _depth;
  gl::Renderbuffer _sampledColor;
  gl::Texture _sceneTexture;
  gl::Texture _texture;
  gl::Framebuffer _scene;
  gl::Framebuffer _finished;
};

}  // namespace engine::render
