#include "engine/render/Painter.h"

#include <algorithm>
#include <cmath>
#include <functional>
#include <glm/ext/matrix_clip_space.hpp>
#include <glm/gtc/type_ptr.hpp>
#include <utility>

#include "engine/base/Errors.h"
#include "engine/base/Maths.h"
#include "engine/render/Shaders.h"

namespace engine::render {
namespace {

constexpr int ShadowSize = 2048;  // pixels
constexpr float ArmsReach = 0.8f;
constexpr float FootShade = 0.35f;  // at most, where things stand on the sand

// The engine's axes are left-handed, so the depth grows away from the eye. This is the only place where that
// matters to OpenGL.
glm::mat4 MatrixOf(const Eye& eye) {
  const Vector2 half = eye.HalfSizeAt(1);
  const glm::mat4 lens = eye.ParallelHeight > 0
                             ? glm::orthoLH_NO(-half.X, half.X, -half.Y, half.Y, eye.Near, eye.Far)
                             : glm::frustumLH_NO(-half.X * eye.Near, half.X * eye.Near, -half.Y * eye.Near,
                                                 half.Y * eye.Near, eye.Near, eye.Far);
  const auto& [x, y, z, at] = eye.Place;
  const glm::mat4 place(x.X, y.X, z.X, 0, x.Y, y.Y, z.Y, 0, x.Z, y.Z, z.Z, 0, -Dot(x, at), -Dot(y, at),
                        -Dot(z, at), 1);
  return lens * place;
}

Vector3 TowardsSun(const Sky& sky) {
  return Quaternion::Euler(-sky.SunHeight, sky.SunSide, 0) * Vector3::Forward();
}

const Mesh& ShapeOf(const Instance& instance, const Eye& eye) {
  constexpr float Small = 26;  // pixels
  if (!instance.FarShape) return *instance.Shape;
  const float half = eye.HalfSizeAt(Distance(instance.Center, eye.Place.Origin)).Y;
  return instance.Radius * eye.Height / 2 < Small * half ? *instance.FarShape : *instance.Shape;
}

// Looks along the sun's rays at the place where shadows are wanted: ahead of the camera, on the ground that
// it shows. When the camera looks down, its top points ahead.
Eye EyeOfSun(const View& view) {
  constexpr float Tallest = 20, Flight = 15;
  const Affine& eye = view.Eye.Place;
  const Vector3 toSun = TowardsSun(view.Sky);
  const Vector3 ahead = (eye.Z.Flat() + eye.Y.Flat() * std::max(0.0f, -eye.Z.Y)).Normalized();
  // From the sun, the sand below a flying deck is seen beside it, the farther the more one looks towards the
  // sun.
  const float height = std::clamp(eye.Origin.Y, 2.0f, Flight) - 2;
  const float beside = height * (1 + Dot(ahead, toSun.Flat().Normalized())) / 2;

  const float radius = std::max(view.ShadowRadius, 1.0f) + beside;
  const float sine = std::sin(view.Sky.SunHeight / DegreesInRadian);
  Eye sun{.Place = Affine::At({}, Quaternion::LookRotation(-toSun))};
  sun.ParallelHeight = 2 * radius * std::max(sine, 0.5f);
  sun.Width = 2;
  sun.Height = 1;
  const float reach = radius + std::min(radius, Tallest) * 2;
  sun.Near = 0;
  sun.Far = 2 * reach;
  sun.Place.Origin = eye.Origin + ahead * (view.ShadowRadius * 0.8f) - Vector3{0, beside, 0} + toSun * reach;
  return sun;
}

// From the world to the shadow map. The map is itself drawn in perspective, so that it is finest before the
// player's feet: t leads from the eye to the middle of the map, u across it, both from -1 to 1. Then it is
// turned by 45 degrees. Edges of what stands upright or lies level would else run along the map's pixels, and
// end in long steps. Short ones are smoothed by the shader's two looks.
glm::mat4 MatrixOfSun(const Eye& sun, const View& view) {
  constexpr float Steepest = 0.8f, Widened = 1.1f, Half = 0.70710678f;
  const glm::mat4 plain = MatrixOf(sun);
  if (view.Eye.ParallelHeight > 0) return plain;
  const Vector3 at = view.Eye.Place.Origin;
  const glm::vec4 eye = plain * glm::vec4(at.X, at.Y, at.Z, 1);
  const float distance = std::hypot(eye.x, eye.y), k = std::min(distance, Steepest);
  if (distance < 0.01f) return plain;
  const float x = -eye.x / distance, y = -eye.y / distance;
  const glm::mat4 turn(x, -y, 0, 0, y, x, 0, 0, 0, 0, 1, 0, 0, 0, 0, 1);  // x becomes t, and y becomes u
  const glm::mat4 bend(1, 0, 0, k, 0, Widened, 0, 0, 0, 0, 1 - k, 0, k, 0, 0, 1);
  const glm::mat4 askew(Half, -Half, 0, 0, Half, Half, 0, 0, 0, 0, 1, 0, 0, 0, 0, 1);
  return askew * glm::transpose(turn) * bend * turn * plain;
}

void SetPress(const gl::Program& program, const Press& press) {
  program.Set("pressFrom", Vector2{press.Area.X, press.Area.Y})
      .Set("pressTo", Vector2{press.Area.Right(), press.Area.Top()})
      .Set("pressHeight", press.Height);
}

}  // namespace

Painter::Painter()
    : _world(std::string(shaders::Place) + shaders::WorldVertex,
             std::string(shaders::Air) + shaders::Foggy + shaders::WorldFragment),
      _nearWorld(std::string(shaders::Place) + shaders::WorldVertex,
                 std::string(shaders::Air) + shaders::Clear + shaders::WorldFragment),
      _shadow(std::string(shaders::Place) + shaders::ShadowVertex, shaders::ShadowFragment),
      _rim(std::string(shaders::Place) + shaders::RimVertex, shaders::RimFragment),
      _sky(shaders::SkyVertex, std::string(shaders::Air) + shaders::SkyFragment),
      _dunes(shaders::DunesVertex, shaders::DunesFragment),
      _smooth(shaders::WholeVertex, shaders::SmoothFragment) {
  glBindTexture(GL_TEXTURE_2D, _shadowMap);
  glTexImage2D(GL_TEXTURE_2D, 0, GL_DEPTH_COMPONENT16, ShadowSize, ShadowSize, 0, GL_DEPTH_COMPONENT,
               GL_UNSIGNED_INT, nullptr);
  glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_MIN_FILTER, GL_LINEAR);
  glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_MAG_FILTER, GL_LINEAR);
  glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_WRAP_S, GL_CLAMP_TO_EDGE);
  glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_WRAP_T, GL_CLAMP_TO_EDGE);
  glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_COMPARE_MODE, GL_COMPARE_REF_TO_TEXTURE);
  glBindFramebuffer(GL_FRAMEBUFFER, _shadowTarget);
  glFramebufferTexture2D(GL_FRAMEBUFFER, GL_DEPTH_ATTACHMENT, GL_TEXTURE_2D, _shadowMap, 0);
  const GLenum none = GL_NONE;
  glDrawBuffers(1, &none);
  glReadBuffer(GL_NONE);
  if (glCheckFramebufferStatus(GL_FRAMEBUFFER) != GL_FRAMEBUFFER_COMPLETE)
    throw Error("No shadows can be drawn on this machine");
}

void Painter::DrawShadows(const View& view, const Scenery& scenery, const Eye& sun,
                          const glm::mat4& sunView) {
  // The player throws no shadow, so neither may the thing in his hand.
  const auto isHeld = [&view](const Instance& instance) {
    return view.Eye.ParallelHeight == 0 &&
           Distance(instance.Center, view.Eye.Place.Origin) + instance.Radius < ArmsReach;
  };
  const bool wasEmpty = std::exchange(_hasNoShadows, view.ShadowRadius == 0);
  if (wasEmpty && _hasNoShadows) return;
  _batches.Clear();
  for (const Instance& instance : scenery.All())
    if (!_hasNoShadows && view.Layers >> instance.Layer & 1 && instance.Tint.A == 1 &&
        instance.Shape->Shadows && sun.Sees(instance.Center, instance.Radius) && !isHeld(instance))
      _batches.Add(instance, instance.Shadow ? *instance.Shadow : ShapeOf(instance, view.Eye));
  glBindFramebuffer(GL_FRAMEBUFFER, _shadowTarget);
  glViewport(0, 0, ShadowSize, ShadowSize);
  glClear(GL_DEPTH_BUFFER_BIT);
  // The outermost pixels stay empty. Whatever lies beyond the map reads them, and is lit.
  glEnable(GL_SCISSOR_TEST);
  glScissor(1, 1, ShadowSize - 2, ShadowSize - 2);
  _shadow.Use().SetMatrix("view", glm::value_ptr(sunView));
  SetPress(_shadow, view.Press);
  _batches.Draw();
  glDisable(GL_SCISSOR_TEST);
}

void Painter::Draw(const Target& target, const View& view, const Scenery& scenery) {
  glEnable(GL_DEPTH_TEST);
  glEnable(GL_CULL_FACE);
  glFrontFace(GL_CW);
  glDepthMask(GL_TRUE);
  glDisable(GL_BLEND);
  const Eye sun = EyeOfSun(view);
  const glm::mat4 sunView = MatrixOfSun(sun, view);
  DrawShadows(view, scenery, sun, sunView);

  std::vector<const Instance*> seeThrough, rimmed;
  std::vector<Reached> solid;
  for (const Instance& instance : scenery.All()) {
    if (!(view.Layers >> instance.Layer & 1) || !view.Eye.Sees(instance.Center, instance.Radius)) continue;
    const float distance = Distance(instance.Center, view.Eye.Place.Origin);
    if (distance - instance.Radius > view.Sky.FogCloses) continue;
    if (instance.Outline) rimmed.push_back(&instance);
    if (instance.Tint.A < 1)
      seeThrough.push_back(&instance);
    else
      solid.emplace_back(distance, &instance);
  }
  // The nearest first: what is hidden behind it costs little.
  std::sort(solid.begin(), solid.end());
  const auto isInFog = [&](const auto& one) { return one.first + one.second->Radius > view.Sky.FogBegins; };
  const auto firstInFog = std::stable_partition(solid.begin(), solid.end(), std::not_fn(isInFog));

  target.BeginScene();
  const Color back = view.Background.value_or(view.Sky.Horizon);
  glClearColor(back.R, back.G, back.B, back.A);
  glClear((view.IsOverlay ? 0 : GL_COLOR_BUFFER_BIT) | GL_DEPTH_BUFFER_BIT | GL_STENCIL_BUFFER_BIT);
  const Vector3 toSun = TowardsSun(view.Sky);
  glBindTexture(GL_TEXTURE_2D, _shadowMap);
  DrawSolid(_nearWorld, {solid.begin(), firstInFog}, view, sunView);
  DrawSolid(_world, {firstInFog, solid.end()}, view, sunView);
  if (!view.Background) DrawSky(view, toSun);
  if (!seeThrough.empty()) DrawSeeThrough(seeThrough, view);
  // All rims of one kind are drawn together, so that they don't overlap.
  while (!rimmed.empty()) {
    const Rim* rim = rimmed.front()->Outline;
    const auto others = std::stable_partition(rimmed.begin(), rimmed.end(),
                                              [&](const Instance* i) { return i->Outline == rim; });
    DrawRims({rimmed.begin(), others}, *rim, view);
    rimmed.erase(rimmed.begin(), others);
  }
  target.EndScene();
  if (!target.HasSamples()) SmoothEdges(target);
}

void Painter::DrawSolid(const gl::Program& program, std::span<const Reached> instances, const View& view,
                        const glm::mat4& sunView) {
  const glm::mat4 toTexture(0.5f, 0, 0, 0, 0, 0.5f, 0, 0, 0, 0, 0.5f, 0, 0.5f, 0.5f, 0.5f, 1);
  program.Use()
      .SetMatrix("view", glm::value_ptr(MatrixOf(view.Eye)))
      .SetMatrix("sunView", glm::value_ptr(toTexture * sunView))
      .Set("eye", view.Eye.Place.Origin)
      .Set("toSun", TowardsSun(view.Sky))
      .Set("sun", view.Sky.Sun)
      .Set("shade", view.Sky.Shade)
      // What stands before a plain background, such as the player in the bag, stands on no sand.
      .Set("foot", view.Background ? 0 : FootShade)
      .Set("top", view.Sky.Top)
      .Set("horizon", view.Sky.Horizon)
      .Set("fog", Vector2{view.Sky.FogBegins, 1 / (view.Sky.FogCloses - view.Sky.FogBegins)});
  SetPress(program, view.Press);
  _batches.Clear();
  for (const auto& [distance, instance] : instances) _batches.Add(*instance, ShapeOf(*instance, view.Eye));
  _batches.Draw();
}

void Painter::DrawSky(const View& view, Vector3 toSun) {
  const Vector2 half = view.Eye.HalfSizeAt(1);
  _sky.Use()
      .Set("right", view.Eye.Place.X * half.X)
      .Set("up", view.Eye.Place.Y * half.Y)
      .Set("ahead", view.Eye.Place.Z)
      .Set("top", view.Sky.Top)
      .Set("horizon", view.Sky.Horizon)
      .Set("toSun", toSun)
      .Set("sun", view.Sky.Sun)
      .Set("clouds", view.Sky.Clouds)
      .Set("time", static_cast<float>(std::fmod(view.Time, 100000.0)));
  glDisable(GL_CULL_FACE);
  glDepthFunc(GL_LEQUAL);
  glBindVertexArray(_noCorners);
  glDrawArrays(GL_TRIANGLES, 0, 3);

  constexpr int Sides = 360;
  _dunes.Use()
      .SetMatrix("view", glm::value_ptr(MatrixOf(view.Eye)))
      .Set("eye", view.Eye.Place.Origin)
      .Set("sides", static_cast<float>(Sides));
  glEnable(GL_BLEND);
  glBlendFuncSeparate(GL_ZERO, GL_SRC_COLOR, GL_ZERO, GL_ONE);
  glDrawArrays(GL_TRIANGLE_STRIP, 0, 2 * (Sides + 1));
  glDisable(GL_BLEND);
  glDepthFunc(GL_LESS);
  glEnable(GL_CULL_FACE);
}

// Draws the farthest thing first, and of each thing the depth before the colour, so that only its front is
// seen. The offset lets it win over a solid thing with the same surface, such as the one that it is a ghost
// of.
void Painter::DrawSeeThrough(const std::vector<const Instance*>& instances, const View& view) {
  std::vector<std::span<const Instance* const>> things;
  for (std::size_t first = 0, end = 0; first < instances.size(); first = end) {
    while (end < instances.size() && instances[end]->Thing == instances[first]->Thing) ++end;
    things.emplace_back(&instances[first], end - first);
  }
  std::stable_sort(things.begin(), things.end(), [&](const auto& a, const auto& b) {
    return Distance(a[0]->Center, view.Eye.Place.Origin) > Distance(b[0]->Center, view.Eye.Place.Origin);
  });
  _world.Use();
  glEnable(GL_BLEND);
  glBlendFuncSeparate(GL_SRC_ALPHA, GL_ONE_MINUS_SRC_ALPHA, GL_ONE, GL_ONE_MINUS_SRC_ALPHA);
  glDepthFunc(GL_LEQUAL);
  glEnable(GL_POLYGON_OFFSET_FILL);
  glPolygonOffset(0, -400);
  for (const auto& thing : things) {
    _batches.Clear();
    for (const Instance* instance : thing) _batches.Add(*instance, ShapeOf(*instance, view.Eye));
    glColorMask(GL_FALSE, GL_FALSE, GL_FALSE, GL_FALSE);
    _batches.Draw();
    glColorMask(GL_TRUE, GL_TRUE, GL_TRUE, GL_TRUE);
    _batches.Draw();
  }
  glDisable(GL_POLYGON_OFFSET_FILL);
  glDepthFunc(GL_LESS);
  glDisable(GL_BLEND);
}

// Marks the pixels of the shapes, then paints the shapes again, moved to all sides, on pixels without a mark.
void Painter::DrawRims(const std::vector<const Instance*>& instances, const Rim& rim, const View& view) {
  _batches.Clear();
  for (const Instance* instance : instances) _batches.Add(*instance, ShapeOf(*instance, view.Eye));
  _rim.Use().SetMatrix("view", glm::value_ptr(MatrixOf(view.Eye))).Set("aside", Vector2{});
  SetPress(_rim, view.Press);

  glEnable(GL_STENCIL_TEST);
  glStencilFunc(GL_ALWAYS, 1, 1);
  glStencilOp(GL_KEEP, GL_KEEP, GL_REPLACE);
  glColorMask(GL_FALSE, GL_FALSE, GL_FALSE, GL_FALSE);
  glDepthMask(GL_FALSE);
  _batches.Draw();

  const float wave =
      0.5f + 0.5f * std::cos(2 * Pi * static_cast<float>(std::fmod(view.Time / rim.Pulse, 1.0)));
  Color paint = rim.Color;
  paint.A *= 0.45f + 0.55f * wave;
  _rim.Set("paint", paint);
  glColorMask(GL_TRUE, GL_TRUE, GL_TRUE, GL_TRUE);
  glStencilFunc(GL_EQUAL, 0, 1);
  glStencilOp(GL_KEEP, GL_KEEP, GL_INCR);  // no spot is painted twice
  glEnable(GL_BLEND);
  glBlendFuncSeparate(GL_SRC_ALPHA, GL_ONE_MINUS_SRC_ALPHA, GL_ONE, GL_ONE_MINUS_SRC_ALPHA);
  for (float width = rim.Width; width > 0; width -= 1)
    for (int i = 0; i < 8; ++i) {
      const float angle = i * Pi / 4;
      _rim.Set("aside", Vector2{std::cos(angle) * width * 2 / view.Eye.Width,
                                std::sin(angle) * width * 2 / view.Eye.Height});
      _batches.Draw();
    }
  glDisable(GL_BLEND);
  glDisable(GL_STENCIL_TEST);
  glDepthMask(GL_TRUE);
}

void Painter::SmoothEdges(const Target& target) {
  target.BeginSheet();
  glDisable(GL_DEPTH_TEST);
  glDisable(GL_CULL_FACE);
  glBindTexture(GL_TEXTURE_2D, target.SceneTexture());
  _smooth.Use();
  glBindVertexArray(_noCorners);
  glDrawArrays(GL_TRIANGLES, 0, 3);
}

}  // namespace engine::render
