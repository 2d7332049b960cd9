/*
 * On creation, gives the object a box collider for each model below it, measured in the object's
 * own space.
 */
#include "game/interaction/views/ModelBoxCollider.h"

#include "engine/physics/Collider.h"
#include "engine/render/ModelView.h"

namespace game::interaction {

using engine::Bounds;
using engine::Vector3;
using engine::render::ModelView;

void ModelBoxCollider::OnCreated() {
  for (const ModelView* shown : Owner().GetBelow<ModelView>()) {
    const auto toOwn = [&](Vector3 point) { return Owner().ToLocal(shown->Owner().ToWorld(point)); };
    const Bounds& shape = shown->LocalBounds();
    Bounds box{toOwn(shape.Center), {}};
    // All corners are needed, since a model may be turned against the object. The bits choose the
    // sides: 5 is 101 in binary, so least x, greatest y, least z.
    for (int corner = 0; corner < 8; ++corner)
      box.Encapsulate(
          toOwn({corner & 1 ? shape.Min().X : shape.Max().X, corner & 2 ? shape.Min().Y : shape.Max().Y,
                 corner & 4 ? shape.Min().Z : shape.Max().Z}));
    Owner().Add<engine::physics::BoxCollider>(
        _physics, engine::physics::BoxColliderSettings{.Center = box.Center, .Size = box.Size});
  }
}

}  // namespace game::interaction
