/*
 * Gathers the shapes of one frame. A model is split into pieces whose poses are chained from the
 * root down, and each mesh then goes through the overload for a single shape, which adds the
 * enclosing ball.
 */
#include "engine/render/Scenery.h"

#include <algorithm>
#include <cmath>

namespace engine::render {

void Scenery::Add(Instance instance) {
  const Affine& place = instance.Place;
  const float stretch = std::max({place.X.LengthSquared(), place.Y.LengthSquared(), place.Z.LengthSquared()});
  instance.Center = place * instance.Shape->Center;
  instance.Radius = instance.Shape->Radius * std::sqrt(stretch);
  _instances.push_back(instance);
}

void Scenery::Add(const Model& model, const std::vector<Affine>& parts, Instance looks) {
  const Affine root = looks.Place;
  // Taken before the first piece is added, so all pieces share it: after 5 instances it is 6.
  looks.Thing = static_cast<int>(_instances.size()) + 1;
  _places.clear();
  for (std::size_t i = 0; i < parts.size(); ++i) {
    const Model::Piece& piece = model.Pieces[i];
    // `Above` must point to an earlier piece. Pieces without a mesh store a place too, since
    // others may hang on them.
    _places.push_back((piece.Above < 0 ? root : _places[piece.Above]) * parts[i]);
    if (piece.Mesh < 0) continue;
    looks.Shape = &model.Meshes[piece.Mesh];
    looks.FarShape = &model.FarMeshes[piece.Mesh];
    looks.Shadow = piece.Mesh == 0 && !model.Shadow.empty() ? &model.Shadow[0] : nullptr;
    looks.Place = _places.back();
    Add(looks);
  }
}

}  // namespace engine::render
