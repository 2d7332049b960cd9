/*
 * Draws places beside the balloon's way and creates environment objects on them. The caller takes
 * a position from one of the two draw methods and passes it to Create, which picks the object by
 * chance and turns it at random. Places come from _random and rotations from _looks, so the two
 * draws don't share a source.
 */
#pragma once

#include "core/services/IRandomProvider.h"
#include "core/settings/IObjectSpawnSettingsBase.h"
#include "engine/base/Random.h"
#include "game/items/IObjectService.h"
#include "game/world/IRayCastProvider.h"

namespace ecs {
class GameContext;
class UidGenerator;
}  // namespace ecs

namespace game::world {

// Creates stones, grass and bones at random places on the sand.
class Scenery {
 public:
  Scenery(ecs::GameContext& game, ecs::UidGenerator& uids,
          const core::settings::IObjectSpawnSettingsBase& settings, items::IObjectService& objects,
          core::IRandomProvider& random, engine::Random& looks, IRayCastProvider& rayCasts)
      : _game(game),
        _uids(uids),
        _settings(settings),
        _objects(objects),
        _random(random),
        _looks(looks),
        _rayCasts(rayCasts) {}

  engine::Vector3 DrawPlace();
  // Only x is random here; z is the zone's lower bound.
  engine::Vector3 DrawPlaceOnHorizon();
  // Creates nothing when the chance draw returns an empty name.
  void Create(engine::Vector3 position);

 private:
  ecs::GameContext& _game;
  ecs::UidGenerator& _uids;
  const core::settings::IObjectSpawnSettingsBase& _settings;
  items::IObjectService& _objects;
  core::IRandomProvider& _random;
  engine::Random& _looks;
  IRayCastProvider& _rayCasts;
};

}  // namespace game::world
