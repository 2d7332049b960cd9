/*
 * Declares the system that turns enemy requests into enemies. The count lives on the oasis entity
 * and not here, so the system itself keeps no state between requests.
 */
#pragma once

#include "core/services/IRandomProvider.h"
#include "core/settings/IOasisSpawnEnemyBase.h"
#include "ecs/model/ActionContext.h"
#include "ecs/model/action/SpawnEnemy.h"
#include "ecs/runtime/RequestSystem.h"

namespace ecs {
class GameContext;
class GameEntity;
class UidGenerator;
}  // namespace ecs

namespace game::world {

// Creates the enemies that an oasis requests, until its number is used up.
class SpawnEnemySystem : public ecs::RequestSystem<&ecs::ActionEntity::spawnEnemy> {
 public:
  SpawnEnemySystem(ecs::ActionContext& action, ecs::GameContext& game, ecs::UidGenerator& uids,
                   const core::settings::IOasisSpawnEnemyBase& settings, core::IRandomProvider& random);

 private:
  // Skips requests whose oasis is missing or has no enemies left.
  void CarryOut(const Request& request) override;
  // Expects an oasis with a count above 0, which CarryOut ensures. Logs an error and leaves the
  // count alone if settings or spawn points are missing.
  void Release(ecs::GameEntity& oasis);

  ecs::GameContext& _game;
  ecs::UidGenerator& _uids;
  const core::settings::IOasisSpawnEnemyBase& _settings;
  core::IRandomProvider& _random;
};

}  // namespace game::world
