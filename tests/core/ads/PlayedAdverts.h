#pragma once

#include "core/ads/IAdsService.h"

namespace core {

// The test decides how an advert ends.
struct PlayedAdverts : IRewardVideoService {
  bool IsLoaded(const AdRequest&) override { return true; }
  void Preload(const AdRequest&) override {}
  void Show(const AdRequest& request) override { Asked = request; }

  AdRequest Asked;
};

}  // namespace core
