/*
 * Keeps three lists of effects and switches them together. Init replaces the lists but starts and
 * stops nothing, so the state only changes with SetInProcess.
 */
#include "game/interaction/views/FxHelper.h"

namespace game::interaction {

void FxHelper::Init(const std::vector<engine::render::ParticleView*>& particles,
                    const std::vector<engine::scene::Object*>& objects,
                    const std::vector<world::SoundView*>& audioSources) {
  _particles.assign(particles.begin(), particles.end());
  _objects.assign(objects.begin(), objects.end());
  _audioSources.assign(audioSources.begin(), audioSources.end());
}

// An entry that tests as empty is skipped, and the rest are still switched.
void FxHelper::SetInProcess(bool value) {
  for (const auto& particles : _particles)
    if (particles) value ? particles->Play() : particles->Stop();
  for (const auto& object : _objects)
    if (object) object->SetActive(value);
  for (const auto& sound : _audioSources)
    if (sound) value ? sound->Play() : sound->Stop();
}

}  // namespace game::interaction
