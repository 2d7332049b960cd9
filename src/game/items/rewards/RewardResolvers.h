#pragma once

#include "game/items/rewards/IRewardResolver.h"

namespace ecs {
class ActionContext;
class GameContext;
}  // namespace ecs

namespace game::items {

class CoinsRewardResolver : public IRewardResolver {
 public:
  CoinsRewardResolver(ecs::ActionContext& action, ecs::GameContext& game) : _action(action), _game(game) {}
  bool Resolve(const ecs::RewardVo& reward, const std::string& source) override;

 private:
  ecs::ActionContext& _action;
  ecs::GameContext& _game;
};

// Things go into the player's bag, if there is room.
class ObjectRewardResolver : public IRewardResolver {
 public:
  ObjectRewardResolver(ecs::ActionContext& action, ecs::GameContext& game) : _action(action), _game(game) {}
  bool Resolve(const ecs::RewardVo& reward, const std::string& source) override;

 private:
  ecs::ActionContext& _action;
  ecs::GameContext& _game;
};

// No reward of today is gasoline, but old ones may still name it.
class GasolineRewardResolver : public IRewardResolver {
 public:
  bool Resolve(const ecs::RewardVo& reward, const std::string&) override {
    return reward.RewardType == ecs::ERewardType::Gasoline;
  }
};

}  // namespace game::items
