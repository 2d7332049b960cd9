/*
 * On creation, hands the station's working objects to its effects helper, which starts switched
 * off.
 */
#include "game/interaction/views/StationView.h"

#include "game/interaction/views/Fx.h"

namespace game::interaction {

void StationView::OnCreated() {
  InteractableFurnitureView::OnCreated();
  std::vector<engine::scene::Object*> objects;
  // Empty links are left out.
  for (const auto& object : WorkingObjects)
    if (object) objects.push_back(object.Get());
  InitFx(*_fxHelper, Owner(), objects);
}

}  // namespace game::interaction
