#pragma once

#include <optional>
#include <string>

#include "core/ads/AdSignals.h"

// Settings and answers of networks that the game has no manager for yet.
namespace analytics::ads {

struct AdMobSetting {
  std::string AndroidBannerId;
  std::string AndroidRewardedVideoId;
  std::string AndroidInterstitialId;
  std::string AndroidAppId;
  std::string IosAppId;
  bool IsTestAd = false;

  const std::string& GetAppId() const { return AndroidAppId; }
};

struct MopubAdResponse {
  std::string AdUnitId;

  core::AdResponse GetArguments() const { return {{"adUnitId", AdUnitId}}; }
  // A response that names its advert stays as it is. Others get the default.
  static core::AdResponse To(const core::AdResponse& response, const std::string& defaultAdUnitId) {
    return response.Find("adUnitId") ? response : MopubAdResponse{defaultAdUnitId}.GetArguments();
  }
};

struct RewardVideoMopubAdRequestResponse : MopubAdResponse {
  std::string Label;
  std::optional<float> Amount;

  core::AdResponse GetArguments() const {
    using engine::describe::Value;
    return {{"adUnitId", AdUnitId}, {"label", Label}, {"amount", Amount ? Value(*Amount) : Value()}};
  }
};

}  // namespace analytics::ads
