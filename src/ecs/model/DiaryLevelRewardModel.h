#pragma once

namespace core::settings {
struct DiaryLevelRewardVo;
}

namespace ecs {

// The rewards of one diary level, and which of the two lists the player already has.
struct DiaryLevelRewardModel {
  const core::settings::DiaryLevelRewardVo* DiaryLevelRewardVo = nullptr;
  bool RegularCollected = false;
  bool FullCollected = false;

  bool WasCollected() const { return RegularCollected && FullCollected; }
};

}  // namespace ecs
