#pragma once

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

  // From the colliders and obstacles that are there now: at once, or a few frames later when others are being
  // built. Until then the old one serves.
  void Build();

  int Area() const { return _area; }
  void SetArea(int area) { _area = area; }

  const WalkMesh* Mesh() const { return _mesh.get(); }  // null while there is nothing to walk on
  Vector3 ToLocal(Vector3 point) const;
  Vector3 ToWorld(Vector3 point) const;

  void OnEnabled() override { _joined = _navigation.Surfaces.Join(*this); }
  void OnDisabled() override { _joined.End(); }
  void OnUpdate() override;

 private:
  std::vector<physics::Collider*> Around(const std::vector<std::string>& layers) const;
  Ground Gather() const;

  physics::IPhysics& _physics;
  Navigation& _navigation;
  NavigationSurfaceSettings _settings;
  int _area;
  bool _waits = false;
  std::unique_ptr<WalkMesh> _mesh;
  Subscription _joined;
};

}  // namespace engine::navigation
