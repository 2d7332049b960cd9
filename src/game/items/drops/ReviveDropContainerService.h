/*
 * Collects what the dead player carried and finds a place for the crate that will hold it. The two
 * tasks are separate interfaces on one object and can be called in either order.
 */
#pragma once

#include "core/services/IRandomProvider.h"
#include "core/settings/IObjectsSettingBase.h"
#include "core/settings/MatchSettings.h"
#include "game/items/IReviveDropContainerPositionCalculator.h"
#include "game/items/IReviveDropContainerService.h"
#include "game/world/IRayCastProvider.h"

namespace ecs {
class GameContext;
class GameEntity;
}  // namespace ecs

namespace game::items {

// What a player leaves behind when he dies, and where.
class ReviveDropContainerService : public IReviveDropContainerService,
                                   public IReviveDropContainerPositionCalculator {
 public:
  ReviveDropContainerService(ecs::GameContext& game, const core::settings::IObjectsSettingBase& objects,
                             const core::settings::MatchSettings& match, core::IRandomProvider& random,
                             world::IRayCastProvider& rayCasts)
      : _game(game), _objects(objects), _match(match), _random(random), _rayCasts(rayCasts) {}

  // Reads the stacks of the inventory and the equipment without changing them. If one of the two
  // entities does not exist, it is skipped.
  DropContainerContent GetDropContainerContent() override;
  // Needs the furniture container entity. After 30 tries it returns the last place found, whatever
  // its layer.
  engine::Vector3 CalculatePosition() override;

 private:
  // With a limit of 10, a stack of 25 becomes 10, 10 and 5. A limit below 1 is raised to 1, or the
  // loop would not end.
  void AddStack(const ecs::GameEntity& stack, DropContainerContent& content) const;

  ecs::GameContext& _game;
  const core::settings::IObjectsSettingBase& _objects;
  const core::settings::MatchSettings& _match;
  core::IRandomProvider& _random;
  world::IRayCastProvider& _rayCasts;
};

}  // namespace game::items
