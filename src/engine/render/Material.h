#pragma once

#include <optional>

#include "engine/base/Color.h"
#include "engine/base/EnumNames.h"
#include "engine/describe/Describe.h"

// What the files in assets/Materials say.
namespace engine::render {

ENUM(Paint, Model, Plain)

// A line round the visible shape.
struct Rim {
  engine::Color Color;
  float Width = 2;  // pixels
  float Pulse = 1;  // seconds from bright to bright
};
DESCRIBE(Rim, Color, Width, Pulse)

// The light and the air of a scene.
struct Sky {
  Color Top;
  Color Horizon;  // also the fog's, and all that is below the horizon
  Color Clouds;   // the alpha says how thick they are
  Color Sun;
  float SunHeight = 25;  // degrees above the horizon
  float SunSide = 0;     // degrees from z towards x
  Color Shade;
  float FogBegins = 50;
  float FogCloses = 120;
};
DESCRIBE(Sky, Top, Horizon, Clouds, Sun, SunHeight, SunSide, Shade, FogBegins, FogCloses)

// How a model looks. Copy one to change it for a single view.
struct Material {
  Paint MainTexture = Paint::Model;  // whose colours the faces show: the model's own, or none
  engine::Color Color;               // they are multiplied by it
  float Alpha = 1;
  std::optional<render::Rim> Rim;
  std::optional<render::Sky> Sky;  // only in materials that a scene may have as its sky
};
MARKS(Material, {.MayMiss = true}, {.Of = "MainTexture", .ByName = true})
DESCRIBE(Material, MainTexture, Color, Alpha, Rim, Sky)

}  // namespace engine::render
