#pragma once

#include "core/ads/IAdsService.h"

namespace analytics::ads {

// Always has an advert, and never shows one.
class DefaultAdsService : public core::IAdsService {
 public:
  bool IsLoaded(const core::AdRequest&) override { return true; }
  void Preload(const core::AdRequest&) override {}
  void Show(const core::AdRequest&) override {}
};

}  // namespace analytics::ads
