/*
 * Declares the system that gives a set of rewards to one container as a whole. Remember must run
 * before the first item is added, since Restore tells old stacks from new ones by what Remember
 * left in _counts.
 */
#pragma once

#include <unordered_map>

#include "core/settings/IObjectsSettingBase.h"
#include "ecs/model/ActionContext.h"
#include "ecs/model/ActionMatcher.h"
#include "ecs/model/action/AddAllRewardsInContainer.h"
#include "ecs/runtime/RequestSystem.h"
#include "game/items/IContainerService.h"

namespace ecs {
class GameContext;
}

namespace game::items {

// Gives all rewards, or none when one of them does not fit.
class AddAllRewardsInContainerSystem
    : public ecs::RequestSystem<&ecs::ActionEntity::addAllRewardsInContainer> {
 public:
  AddAllRewardsInContainerSystem(ecs::ActionContext& action, ecs::GameContext& game,
                                 IContainerService& containerService,
                                 const core::settings::IObjectsSettingBase& objects)
      : RequestSystem(action, ecs::ActionMatcher::AddAllRewardsInContainer()),
        _action(action),
        _game(game),
        _containerService(containerService),
        _objects(objects) {}

 private:
  void CarryOut(const Request& request) override;
  // Clears the counts of the previous request first, so one request is covered at a time.
  void Remember(ecs::Uid container);
  // Expects that stacks were only added or changed in count since Remember. One that has left the
  // container is not brought back.
  void Restore(ecs::Uid container);

  ecs::ActionContext& _action;
  ecs::GameContext& _game;
  IContainerService& _containerService;
  const core::settings::IObjectsSettingBase& _objects;
  // A stack whose uid is missing here counts as new.
  std::unordered_map<ecs::Uid, int> _counts;  // of the stacks before this request
};

}  // namespace game::items
