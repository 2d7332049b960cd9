#pragma once

#include <vector>

#include "engine/render/Model.h"

// What the files in assets/Effects say.
namespace engine::render {

// Throws small copies of one part along its object's z. Values in pairs are drawn between the two.
struct Emitter {
  Part Piece;
  int Burst = 0;                // at once when it plays
  float Rate = 0;               // a second, for as long as it plays
  Vector2 Life = {0.4f, 0.8f};  // seconds
  Vector2 Speed = {1, 3};
  float Spread = 60;      // degrees off the z axis at most
  Vector3 Around;         // they begin anywhere within this far
  float Gravity = 9.8f;   // below 0 they rise
  float Drag = 0;         // the share of their speed that they lose in a second
  float Spin = 360;       // degrees a second at most; with 0 its top points where it flies
  Vector2 Grow = {1, 0};  // size at the beginning and at the end of life
};
MARKS(Emitter, {.MayMiss = true})
DESCRIBE(Emitter, Piece, Burst, Rate, Life, Speed, Spread, Around, Gravity, Drag, Spin, Grow)

struct Effect {
  std::vector<Emitter> Emitters;
};
DESCRIBE(Effect, Emitters)

// An emitter with its piece made ready.
struct EffectPiece {
  Emitter How;
  Mesh Shape;
};

}  // namespace engine::render
