#include "quests/diary/CollectDiaryLevelRewardSystem.h"

#include "core/settings/DiaryLevelRewardVo.h"
#include "core/signals/ShowAlert.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/action/AddAllRewardsInContainer.h"
#include "ecs/model/common/Uid.h"

namespace quests {

void CollectDiaryLevelRewardSystem::CarryOut(const Request& request) {
  const ecs::DiaryLevelRewardModel& level = request.CollectingReward;
  std::vector<ecs::RewardVo> rewards;
  const auto add = [&rewards](const std::vector<ecs::RewardVo>& more) {
    rewards.insert(rewards.end(), more.begin(), more.end());
  };
  if (!level.RegularCollected) add(level.DiaryLevelRewardVo->RegularRewards);
  if (!level.FullCollected) add(level.DiaryLevelRewardVo->FullRewards);

  const auto answer = [this, respond = request.ActionResponse](bool isCollected) {
    if (respond) respond(isCollected);
    if (isCollected) return;
    core::ShowAlert(_signals, "Not enouph space in the inventory.");
  };
  _action.CreateEntity().AddAddAllRewardsInContainer(std::move(rewards), _game.inventoryEntity()->uid().Value,
                                                     ecs::ItemToContainerSource::DiaryReward,
                                                     ecs::ItemFromContainerSource::DiaryReward, answer);
}

}  // namespace quests
