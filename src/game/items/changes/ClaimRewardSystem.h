/*
 * Passes the reward and the source of a claim request on to the reward service, which does the
 * collecting.
 */
#pragma once

#include "ecs/model/ActionContext.h"
#include "ecs/model/ActionMatcher.h"
#include "ecs/model/action/ClaimReward.h"
#include "ecs/runtime/RequestSystem.h"
#include "game/items/IRewardService.h"

namespace game::items {

class ClaimRewardSystem : public ecs::RequestSystem<&ecs::ActionEntity::claimReward> {
 public:
  ClaimRewardSystem(ecs::ActionContext& action, IRewardService& rewardService)
      : RequestSystem(action, ecs::ActionMatcher::ClaimReward()), _rewardService(rewardService) {}

 private:
  void CarryOut(const Request& request) override { _rewardService.Collect(request.Reward, request.Source); }

  // Held by reference, so the service has to outlive this system.
  IRewardService& _rewardService;
};

}  // namespace game::items
