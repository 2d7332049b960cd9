#pragma once

#include <vector>

namespace engine::render {
class ParticleView;
}
namespace engine::scene {
class Object;
}

namespace game::world {

class SoundView;

// Shows that something works: its sparks fly, its fire glows, it can be heard. Each view has one of its own.
class IFxHelper {
 public:
  virtual ~IFxHelper() = default;
  virtual void Init(const std::vector<engine::render::ParticleView*>& particles,
                    const std::vector<engine::scene::Object*>& objects,
                    const std::vector<SoundView*>& audioSources) = 0;
  virtual void SetInProcess(bool value) = 0;
};

}  // namespace game::world
