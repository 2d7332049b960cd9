#pragma once

#include "core/ads/AdRequest.h"

namespace core {

// Shows adverts to the player. The listener of the request is told how the advert ends.
class IAdsService {
 public:
  virtual ~IAdsService() = default;
  virtual bool IsLoaded(const AdRequest& request) = 0;
  virtual void Preload(const AdRequest& request) = 0;
  virtual void Show(const AdRequest& request) = 0;
};

// Adverts that the player chooses to watch, for a reward.
class IRewardVideoService : public virtual IAdsService {};

// Adverts that come between two parts of the game.
class IInterstitialService : public virtual IAdsService {};

}  // namespace core
