/*
 * Fills an effects helper with what lies below a root and with the given objects.
 */
#include "game/interaction/views/Fx.h"

#include "engine/render/ParticleView.h"
#include "game/world/SoundView.h"

namespace game::interaction {

void InitFx(world::IFxHelper& fxHelper, const engine::scene::Object& root,
            const std::vector<engine::scene::Object*>& objects) {
  fxHelper.Init(root.GetBelow<engine::render::ParticleView>(), objects, root.GetBelow<world::SoundView>());
  // Has to follow Init, which supplies what is switched off here.
  fxHelper.SetInProcess(false);
}

}  // namespace game::interaction
