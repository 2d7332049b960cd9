/*
 * Declares a helper that switches particles, objects and sounds with one call.
 */
#pragma once

#include "engine/render/ParticleView.h"
#include "engine/scene/Ref.h"
#include "game/world/IFxHelper.h"
#include "game/world/SoundView.h"

namespace game::interaction {

// Until Init has been called the lists are empty, and SetInProcess does nothing.
class FxHelper : public world::IFxHelper {
 public:
  void Init(const std::vector<engine::render::ParticleView*>& particles,
            const std::vector<engine::scene::Object*>& objects,
            const std::vector<world::SoundView*>& audioSources) override;
  void SetInProcess(bool value) override;

 private:
  // Held as Refs, not as the plain pointers that Init receives, and tested before each use.
  std::vector<engine::scene::Ref<engine::render::ParticleView>> _particles;
  std::vector<engine::scene::Ref<engine::scene::Object>> _objects;
  std::vector<engine::scene::Ref<world::SoundView>> _audioSources;
};

}  // namespace game::interaction
