/*
 * Plays an effect from OnSpawn until its time is up or DestroyObject is called earlier, and then
 * returns the view to the repository instead of destroying it.
 */
#include "game/interaction/FxView.h"

#include "engine/render/ParticleView.h"
#include "game/interaction/IFxRepository.h"

namespace game::interaction {

void FxView::OnSpawn(core::settings::FxType fxType) {
  // Kept because Despawn needs the type to find the pool again.
  _applyFxType = fxType;
  Owner().SetActive(true);
  Owner().Get<engine::render::ParticleView>()->Play();
  _deactivation = _scheduler.After(_deactivateTime, [this] { DestroyObject(); });
}

void FxView::DestroyObject() {
  // Ended first, or a timer still running could later return a view that is already back in use.
  _deactivation.End();
  Owner().Get<engine::render::ParticleView>()->Stop();
  Owner().SetActive(false);
  _fxRepository.Despawn(*this, _applyFxType);
}

}  // namespace game::interaction
