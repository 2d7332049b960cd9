#pragma once

namespace core {

// Adverts that the player watches for a reward.
class IRewardVideoWrapper {
 public:
  virtual ~IRewardVideoWrapper() = default;
  virtual void Configure() = 0;
  virtual void PreloadOnly() = 0;
};

}  // namespace core
