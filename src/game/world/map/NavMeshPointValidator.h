/*
 * Accepts a spawn point only if the navigation mesh is found within 0.5 of it and the nearest edge
 * is more than 0.1 away.
 */
#pragma once

#include "engine/navigation/Navigation.h"
#include "game/world/ISpawnPointValidator.h"
#include "game/world/SpawnerSettings.h"

namespace game::world {

class NavMeshPointValidator : public ISpawnPointValidator {
 public:
  NavMeshPointValidator(const engine::navigation::Navigation& navigation, const SpawnerSettings& settings)
      : _navigation(navigation),
        _areas(static_cast<engine::navigation::AreaMask>(settings.NavMeshAreaMask)) {}

  bool Validate(engine::Vector3 point) override {
    if (!_navigation.Nearest(point, 0.5f, _areas)) return false;
    // Measured from the point itself, not from what Nearest found; without a result the point is
    // rejected.
    const auto edge = _navigation.DistanceToEdge(point, _areas);
    return edge && *edge > 0.1f;
  }

 private:
  const engine::navigation::Navigation& _navigation;
  const engine::navigation::AreaMask _areas;
};

}  // namespace game::world
