#pragma once

#include "core/services/IRandomProvider.h"
#include "engine/base/Random.h"

namespace core {

// Draws from the one random generator of the process, so that the same seed gives the same run.
class EngineRandomProvider : public IRandomProvider {
 public:
  explicit EngineRandomProvider(engine::Random& random) : _random(random) {}
  float Value() override { return _random.Value(); }
  int Range(int min, int max) override { return _random.Range(min, max); }
  float Range(float min, float max) override { return _random.Range(min, max); }
  engine::Vector2 GetNormalizedVector2() override { return _random.InsideUnitCircle(); }

 private:
  engine::Random& _random;
};

}  // namespace core
