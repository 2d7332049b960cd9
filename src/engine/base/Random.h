#pragma once

#include <cstdint>

#include "engine/base/Vector.h"

// Random numbers. The same seed gives the same numbers on every machine.
namespace engine {

class Random {
 public:
  explicit Random(std::uint64_t seed = 1) { Seed(seed); }

  void Seed(std::uint64_t seed);

  float Value();                         // in [0, 1]
  int Range(int least, int end);         // without the end; equal bounds give that number
  float Range(float least, float most);  // both ends included
  Vector2 InsideUnitCircle();            // spread evenly, not of length 1

 private:
  std::uint64_t Next();

  std::uint64_t _state = 0;
};

}  // namespace engine
