#pragma once

#include <glm/mat4x4.hpp>
#include <span>
#include <utility>

#include "engine/render/Batches.h"
#include "engine/render/Eye.h"
#include "engine/render/Program.h"
#include "engine/render/Target.h"

namespace engine::render {

// A camera, its light, and what it leaves out.
struct View {
  render::Eye Eye;
  const render::Sky& Sky;
  std::uint32_t Layers = ~0u;
  std::optional<Color> Background;  // instead of the sky
  bool IsOverlay = false;           // keeps what has been drawn there, whatever the background
  float ShadowRadius = 30;          // metres of ground with shadows ahead; with 0 there are none
  render::Press Press;
  double Time = 0;  // seconds, for clouds and pulsing rims
};

// Draws scenes with OpenGL.
class Painter {
 public:
  Painter();

  void Draw(const Target& target, const View& view, const Scenery& scenery);

 private:
  void DrawShadows(const View& view, const Scenery& scenery, const Eye& sun, const glm::mat4& sunView);
  using Reached = std::pair<float, const Instance*>;  // with its distance from the eye
  void DrawSolid(const gl::Program& program, std::span<const Reached> instances, const View& view,
                 const glm::mat4& sunView);
  void DrawSky(const View& view, Vector3 toSun);
  void DrawSeeThrough(const std::vector<const Instance*>& instances, const View& view);
  void DrawRims(const std::vector<const Instance*>& instances, const Rim& rim, const View& view);
  void SmoothEdges(const Target& target);

  gl::Program _world;
  gl::Program _nearWorld;  // the same without fog
  gl::Program _shadow;
  gl::Program _rim;
  gl::Program _sky;
  gl::Program _dunes;
  gl::Program _smooth;
  gl::Texture _shadowMap;
  gl::Framebuffer _shadowTarget;
  bool _hasNoShadows = false;  // the map is empty
  gl::VertexArray _noCorners;
  Batches _batches;
};

}  // namespace engine::render
