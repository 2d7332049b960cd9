/*
 * Declares the system that makes a dead enemy searchable. CarryOut looks up the settings and the
 * enemy of a request, and LeaveRemains builds the crate and has it filled.
 */
#pragma once

#include "core/settings/IAiContainerSettingsBase.h"
#include "ecs/model/ActionContext.h"
#include "ecs/model/ActionMatcher.h"
#include "ecs/model/action/SetEnemyAsDropContainer.h"
#include "ecs/runtime/RequestSystem.h"
#include "game/items/IDropContainerService.h"

namespace ecs {
class GameContext;
class GameEntity;
class UidGenerator;
}  // namespace ecs

namespace game::items {

// Lets the player search a dead enemy: puts an invisible crate in the place of the body.
class SetEnemyAsDropContainerSystem : public ecs::RequestSystem<&ecs::ActionEntity::setEnemyAsDropContainer> {
 public:
  // The action context goes to the base, which takes the requests from it, and is also kept here,
  // because the stacks of the new crate are requested there.
  SetEnemyAsDropContainerSystem(ecs::ActionContext& action, ecs::GameContext& game, ecs::UidGenerator& uids,
                                const core::settings::IAiContainerSettingsBase& kinds,
                                IDropContainerService& contents)
      : RequestSystem(action, ecs::ActionMatcher::SetEnemyAsDropContainer()),
        _action(action),
        _game(game),
        _uids(uids),
        _kinds(kinds),
        _contents(contents) {}

 private:
  void CarryOut(const Request& request) override;
  // Expects an enemy with a uid and a position. The enemy itself is not changed.
  void LeaveRemains(const ecs::GameEntity& enemy, const core::settings::DropContainerVo& kind);

  ecs::ActionContext& _action;
  ecs::GameContext& _game;
  ecs::UidGenerator& _uids;
  const core::settings::IAiContainerSettingsBase& _kinds;
  IDropContainerService& _contents;
};

}  // namespace game::items
