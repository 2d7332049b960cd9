#pragma once

#include "ecs/model/ActionContext.h"
#include "ecs/model/ActionMatcher.h"
#include "ecs/model/action/ClaimReward.h"
#include "engine/entities/ReactiveSystem.h"
#include "game/items/IRewardService.h"

namespace game::items {

class ClaimRewardSystem : public engine::entities::ReactiveSystem<ecs::ActionEntity> {
 public:
  ClaimRewardSystem(ecs::ActionContext& action, IRewardService& rewardService)
      : ReactiveSystem(action, {ecs::ActionMatcher::ClaimReward().Added()}), _rewardService(rewardService) {}

 protected:
  bool Filter(ecs::ActionEntity& request) override {
    return request.hasClaimReward() && !request.isDestroyed();
  }
  void React(engine::entities::EntitySpan<ecs::ActionEntity> requests) override {
    for (ecs::ActionEntity& request : requests) {
      request.isDestroyed(true);
      _rewardService.Collect(request.claimReward().Reward, request.claimReward().Source);
    }
  }

 private:
  IRewardService& _rewardService;
};

}  // namespace game::items
