#pragma once

#include "engine/render/Batches.h"
#include "engine/render/Eye.h"
#include "engine/render/Program.h"
#include "engine/render/Target.h"

namespace engine::render {

// What a camera sees, and in which light.
struct View {
  render::Eye Eye;
  const render::Sky& Sky;
  std::uint32_t Layers = ~0u;
  std::optional<Color> Background;  // instead of the sky
  bool IsOverlay = false;           // keeps what has been drawn there, whatever the background
  Vector3 ShadowCenter;             // shadows fall within this distance
  float ShadowRadius = 50;
  double Time = 0;  // of pulses
};

// Draws scenes with OpenGL.
class Painter {
 public:
  Painter();

  void Draw(const Target& target, const View& view, const Scenery& scenery);

 private:
  void DrawShadows(const View& view, const Scenery& scenery, const Eye& sun);
  void DrawSky(const View& view, Vector3 toSun);
  void DrawSeeThrough(const std::vector<const Instance*>& instances, const View& view);
  void DrawRims(const std::vector<const Instance*>& instances, const Rim& rim, const View& view);

  gl::Program _world;
  gl::Program _shadow;
  gl::Program _rim;
  gl::Program _sky;
  gl::Texture _shadowMap;
  gl::Framebuffer _shadowTarget;
  gl::VertexArray _noCorners;
  Batches _batches;
};

}  // namespace engine::render
