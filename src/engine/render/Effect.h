#pragma once

#include <vector>

#include "engine/render/Model.h"

// What the files in assets/Effects say.
namespace engine::render {

// Throws small copies of one part along its object's z. Of values in pairs, each copy gets one in between.
struct Emitter {
  Part Piece;
  int Burst = 0;                // copies thrown at the start
  float Rate = 0;               // copies a second after that
  Vector2 Life = {0.4f, 0.8f};  // seconds
  Vector2 Speed = {1, 3};
  float Spread = 60;      // degrees off the z axis at most
  Vector3 Around;         // metres from the middle at which they may begin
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

// An emitter and the mesh of its piece.
struct EffectPiece {
  Emitter How;
  Mesh Shape;
};

}  // namespace engine::render
