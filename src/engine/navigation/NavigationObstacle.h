/*
 * Offers a box to the surfaces while its script is enabled. A NavigationSurface reads it when it
 * gathers ground for a build, so a changed box or a moved object shows in the next build.
 */
#pragma once

#include "engine/describe/Describe.h"
#include "engine/navigation/Navigation.h"
#include "engine/scene/Object.h"

namespace engine::navigation {

struct NavigationObstacleSettings {
  // In the object's own space, so it moves and turns with it.
  Bounds Box = {{}, Vector3::One()};
};
MARKS(NavigationObstacleSettings, {.MayMiss = true})
DESCRIBE(NavigationObstacleSettings, Box)

// A box around its object that surfaces leave out when they are next built.
class NavigationObstacle : public scene::Script {
 public:
  NavigationObstacle(Navigation& navigation, const NavigationObstacleSettings& settings)
      : _navigation(navigation), _box(settings.Box) {}

  const Bounds& Box() const { return _box; }
  void SetBox(const Bounds& box) { _box = box; }

  void OnEnabled() override { _joined = _navigation.Obstacles.Join(*this); }
  void OnDisabled() override { _joined.End(); }

 private:
  Navigation& _navigation;
  Bounds _box;
  Subscription _joined;
};

}  // namespace engine::navigation
