#pragma once

namespace ecs {
class GameEntity;
}

namespace game::world {

struct NoiseResult {
  ecs::GameEntity* LastNoiseEntity = nullptr;
  float NoiseValue = 0;
};

// All noise in the world, which is what the Seeker hears.
class INoiseService {
 public:
  virtual ~INoiseService() = default;
  virtual NoiseResult GetTotalNoise() = 0;
  virtual void DestroyAllNoise() = 0;
};

}  // namespace game::world
