#pragma once

#include <optional>

#include "core/services/IRandomProvider.h"
#include "core/settings/IGameSettingsBase.h"
#include "game/items/IObjectService.h"

namespace ecs {
class GameContext;
class UidGenerator;
}  // namespace ecs

namespace game::world {

// Groves, cairns, wrecks: worth a landing, so they stand in line with the tiles and beside the balloon's way.
class InterestPoints {
 public:
  InterestPoints(ecs::GameContext& game, ecs::UidGenerator& uids,
                 const core::settings::IGameSettingsBase& settings, items::IObjectService& objects,
                 core::IRandomProvider& random)
      : _game(game), _uids(uids), _settings(settings), _objects(objects), _random(random) {}

  std::optional<engine::Vector3> DrawPlace();
  std::optional<engine::Vector3> DrawPlaceOnHorizon();
  void Create(engine::Vector3 position);

 private:
  std::optional<int> DrawColumn();

  ecs::GameContext& _game;
  ecs::UidGenerator& _uids;
  const core::settings::IGameSettingsBase& _settings;
  items::IObjectService& _objects;
  core::IRandomProvider& _random;
  bool _isMissTold = false;
};

}  // namespace game::world
