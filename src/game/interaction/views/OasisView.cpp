/*
 * Writes what an oasis template holds into its entity when the two are linked. PlacesOf gathers
 * the places of one kind of marker, and BoundsOf makes a box from the way points. Radius and
 * offset are set in any case, but the lists only when something was found, so code that reads them
 * has to check that they are there.
 */
#include "game/interaction/views/OasisView.h"

#include "ecs/model/game/Bounds.h"
#include "ecs/model/game/ModulePoints.h"
#include "ecs/model/game/NoteModels.h"
#include "ecs/model/game/Offset.h"
#include "ecs/model/game/Radius.h"
#include "ecs/model/game/SpawnEnemyPoints.h"
#include "ecs/model/game/WayPoints.h"
#include "engine/render/ModelView.h"
#include "game/INoteModel.h"
#include "game/interaction/views/OasisMarkers.h"

namespace game::interaction {
namespace {

using engine::Vector3;

// The places are local to the oasis, not world positions.
template <class Marker>
std::vector<Vector3> PlacesOf(const engine::scene::Object& oasis) {
  std::vector<Vector3> places;
  for (const Marker* marker : oasis.GetBelow<Marker>())
    places.push_back(oasis.ToLocal(marker->Owner().Position()));
  return places;
}

// A box around all way points, at least 10 m high.
engine::Bounds BoundsOf(const std::vector<Vector3>& wayPoints) {
  // Centre 5 and height 10 reach from 0 to 10. A way point at (20, -2, 0) widens the box to x 0 to
  // 20 and y -2 to 10.
  engine::Bounds bounds{{0, 5, 0}, {0, 10, 0}};
  for (const Vector3& point : wayPoints) bounds.Encapsulate(point);
  return bounds;
}

}  // namespace

void OasisView::OnCreated() {
  for (engine::render::ModelView* shape : Owner().GetBelow<engine::render::ModelView>()) shape->IsSoft = true;
}

void OasisView::OnLink(ecs::GameEntity& oasis) {
  ObjectView::OnLink(oasis);
  oasis.ReplaceRadius(Radius);
  oasis.ReplaceOffset(Offset);
  if (const auto points = PlacesOf<WayPointView>(Owner()); !points.empty()) {
    oasis.ReplaceWayPoints(points);
    oasis.ReplaceBounds(BoundsOf(points));
  }
  if (const auto points = PlacesOf<EnemySpawnPointView>(Owner()); !points.empty())
    oasis.ReplaceSpawnEnemyPoints(points);
  if (const auto models = Owner().GetBelow<game::INoteModel>(); !models.empty())
    oasis.ReplaceNoteModels(models);
  if (const auto points = PlacesOf<ModulePointView>(Owner()); !points.empty())
    oasis.ReplaceModulePoints(points);
}

}  // namespace game::interaction
