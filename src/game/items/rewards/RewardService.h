/*
 * Declares the reward service, which works through a fixed list of resolvers.
 */
#pragma once

#include <vector>

#include "game/items/IRewardService.h"
#include "game/items/rewards/IRewardResolver.h"

namespace game::items {

class RewardService : public IRewardService {
 public:
  explicit RewardService(std::vector<IRewardResolver*> resolvers) : _resolvers(std::move(resolvers)) {}
  void Collect(const ecs::RewardVo& reward, const std::string& source) override;

 private:
  // Not owned: the resolvers must outlive this service.
  const std::vector<IRewardResolver*> _resolvers;
};

}  // namespace game::items
