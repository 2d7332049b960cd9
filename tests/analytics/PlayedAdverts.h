#pragma once

#include "analytics/IAdsService.h"

namespace analytics {

// The test decides how an advert ends.
struct PlayedAdverts : IRewardVideoService {
  bool IsLoaded(const AdRequest&) override { return true; }
  void Preload(const AdRequest&) override {}
  void Show(const AdRequest& request) override { Asked = request; }

  AdRequest Asked;
};

}  // namespace analytics
