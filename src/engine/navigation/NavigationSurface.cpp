/*
 * Gathers the ground around an object, has it baked into a WalkMesh and places that mesh in the
 * world. Build starts the work or leaves it waiting; OnUpdate counts the frames, takes the result
 * and tries a waiting build again. Places on the mesh are relative to _middle, and that is
 * relative to the object, so the mesh can travel without a new bake.
 */
#include "engine/navigation/NavigationSurface.h"

#include <utility>

#include "engine/navigation/NavigationObstacle.h"
#include "engine/physics/Collider.h"
#include "engine/scene/World.h"

namespace engine::navigation {

NavigationSurface::NavigationSurface(physics::IPhysics& physics, Navigation& navigation,
                                     NavigationSurfaceSettings settings)
    : _physics(physics),
      _navigation(navigation),
      _settings(std::move(settings)),
      _area(navigation.Areas().Find(_settings.Area)) {}

void NavigationSurface::Build() {
  // Shifts the middles against the object's jump since it was last seen, so that the mesh stays
  // put in the world. An object moved from x = 0 to 10 without turning sees its old place at -10,
  // and that is added.
  const Vector3 back = FromOwner(std::exchange(_lastSeenAt, Owner().Position()));
  _middle += back;
  _middleOfBaking += back;
  // A surface that is still baking doesn't use up the turn.
  _waits = _baking.valid() || !_navigation.TakeTurnToBuild();
  if (_waits) return;
  _framesLeft = FramesToBake;
  _middleOfBaking = {};
  // Gather runs here, before the task starts. The task has its own copies and touches nothing of
  // the world.
  _baking =
      std::async([ground = Gather(), walker = _settings.Walker] { return WalkMesh::Bake(ground, walker); });
}

void NavigationSurface::OnUpdate() {
  _lastSeenAt = Owner().Position();
  if (_baking.valid() && --_framesLeft == 0) {
    // Waits if the baking is not done yet. It also empties _baking, so a waiting build can start
    // below in the same frame.
    _mesh = _baking.get();
    _middle = _middleOfBaking;
  }
  if (_waits) Build();
}

Vector3 NavigationSurface::FromOwner(Vector3 point) const {
  return Owner().Rotation().Inverse() * (point - Owner().Position());
}

Vector3 NavigationSurface::ToLocal(Vector3 point) const {
  return FromOwner(point) - _middle;
}

Vector3 NavigationSurface::ToWorld(Vector3 point) const {
  return Owner().Position() + Owner().Rotation() * (point + _middle);
}

std::vector<physics::Collider*> NavigationSurface::Around(const std::vector<std::string>& layers) const {
  scene::Layers::Mask mask = 0;
  for (const std::string& name : layers) mask |= Owner().Home().Layers().MaskOf({name});
  return _physics.AllOverlaps(physics::Box{_settings.Size}, {Owner().Position(), Owner().Rotation()},
                              {.Layers = mask, .Triggers = physics::Triggers::Ignore});
}

Ground NavigationSurface::Gather() const {
  const auto faces = [this](const physics::Collider& collider) {
    physics::Mesh mesh = physics::FacesOf(collider.Shape());
    const physics::Place place = collider.Place();
    for (Vector3& point : mesh.Points) point = FromOwner(place.Position + place.Rotation * point);
    return mesh;
  };
  Ground ground = {_settings.Size, {}, {}, {}};
  for (const physics::Collider* collider : Around(_settings.Layers)) {
    const physics::Mesh mesh = faces(*collider);
    // Each mesh counts its points from 0: after 8 gathered points its index 2 becomes 10.
    const int first = static_cast<int>(ground.Points.size());
    ground.Points.insert(ground.Points.end(), mesh.Points.begin(), mesh.Points.end());
    for (const int point : mesh.Triangles) ground.Triangles.push_back(first + point);
  }
  for (const physics::Collider* collider : Around(_settings.BlockedBy))
    ground.Blocks.push_back(faces(*collider).Points);
  for (const NavigationObstacle* obstacle : _navigation.Obstacles) {
    std::vector<Vector3> corners = physics::FacesOf(physics::Box{obstacle->Box().Size}).Points;
    for (Vector3& corner : corners)
      corner = FromOwner(obstacle->Owner().ToWorld(obstacle->Box().Center + corner));
    ground.Blocks.push_back(std::move(corners));
  }
  return ground;
}

}  // namespace engine::navigation
