#pragma once

#include <future>
#include <memory>
#include <string>
#include <vector>

#include "engine/describe/Describe.h"
#include "engine/navigation/Navigation.h"
#include "engine/navigation/WalkMesh.h"
#include "engine/physics/IPhysics.h"
#include "engine/scene/Object.h"

namespace engine::navigation {

struct NavigationSurfaceSettings {
  Vector3 Size = {24, 8, 24};
  std::vector<std::string> Layers = {"Ground"};  // to walk on
  std::vector<std::string> BlockedBy;            // layers of solid things to walk around
  std::string Area = "Walkable";
  navigation::Walker Walker;
};
MARKS(NavigationSurfaceSettings, {.MayMiss = true})
DESCRIBE(NavigationSurfaceSettings, Size, Layers, BlockedBy, Area, Walker)

// A piece of ground around its object, made walkable at run time. Once built, it travels with the object.
class NavigationSurface : public scene::Script {
 public:
  NavigationSurface(physics::IPhysics& physics, Navigation& navigation, NavigationSurfaceSettings settings);

  // Begins with the colliders and obstacles that are there now, or in a later frame when other surfaces are
  // to be built in this one. The result replaces the old mesh FramesToBake frames after that. Until then the
  // old one stays where it was, also when the object has been put somewhere else.
  void Build();

  // Another thread bakes. Its result is taken after this number of frames however fast it was, because runs
  // must repeat exactly.
  static constexpr int FramesToBake = 2;

  int Area() const { return _area; }
  void SetArea(int area) { _area = area; }

  const WalkMesh* Mesh() const { return _mesh.get(); }  // null while there is nothing to walk on
  // From and to the mesh's own places.
  Vector3 ToLocal(Vector3 point) const;
  Vector3 ToWorld(Vector3 point) const;

  void OnEnabled() override { _joined = _navigation.Surfaces.Join(*this); }
  void OnDisabled() override { _joined.End(); }
  void OnUpdate() override;

 private:
  Vector3 FromOwner(Vector3 point) const;
  std::vector<physics::Collider*> Around(const std::vector<std::string>& layers) const;
  Ground Gather() const;

  physics::IPhysics& _physics;
  Navigation& _navigation;
  NavigationSurfaceSettings _settings;
  int _area;
  bool _waits = false;
  int _framesLeft = 0;
  std::future<std::unique_ptr<WalkMesh>> _baking;
  std::unique_ptr<WalkMesh> _mesh;
  Vector3 _middle;  // of the mesh, seen from the object
  Vector3 _middleOfBaking;
  Vector3 _lastSeenAt;  // where the object was when it was last updated or built
  Subscription _joined;
};

}  // namespace engine::navigation
