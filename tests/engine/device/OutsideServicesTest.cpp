/*
 * Checks the two recording classes that take the place of outside services in tests: one plays an
 * advert network and reports to delegates, the other keeps the events it is given. The tests act
 * as the game would and then read what was recorded.
 */
#include <gmock/gmock.h>
#include <gtest/gtest.h>

#include "engine/device/AdvertSdk.h"
#include "engine/device/EventReporter.h"

namespace engine::device {
namespace {

using testing::ElementsAre;

TEST(RecordingAdvertSdk, PlaysTheNetworkFromItsStartOn) {
  RecordingAdvertSdk sdk;
  std::vector<std::string> heard;
  // Makes a delegate that writes its kind before each event. The kind is captured by value, since
  // the parameter is gone once this call returns.
  const auto listen = [&](const char* kind) {
    return [&heard, kind](AdEvent event, const std::string& error) {
      heard.push_back(std::string(kind) + " " + std::string(NameOf(event)) + error);
    };
  };
  sdk.SetRewardVideoDelegate(listen("video"));
  sdk.SetInterstitialAdDelegate(listen("interstitial"));
  // A load before InitializeSdk tells the delegate nothing.
  sdk.Load(AdvertKind::Video);
  EXPECT_TRUE(heard.empty());

  sdk.SetUserConsent(true);
  sdk.InitializeSdk();
  sdk.FailToLoad(AdvertKind::Interstitial, ": no fill");
  EXPECT_TRUE(sdk.VideoIsReady());
  EXPECT_FALSE(sdk.InterstitialIsReady());
  sdk.ShowVideo();
  EXPECT_FALSE(sdk.VideoIsReady());
  sdk.Raise(AdvertKind::Video, AdEvent::AdEventFinish);
  // An empty delegate takes the former one away, so the load after it adds nothing to what was
  // heard.
  sdk.SetRewardVideoDelegate({});
  sdk.Load(AdvertKind::Video);

  EXPECT_THAT(heard, ElementsAre("interstitial AdEventLoadFail: no fill", "video AdEventFinish"));
  EXPECT_THAT(sdk.Calls, ElementsAre("SetUserConsent True", "InitializeSdk", "ShowVideo"));
}

TEST(RecordingReporter, KeepsACopySinceCallersReuseTheirParameters) {
  RecordingReporter reporter;
  IEventReporter& service = reporter;
  IEventReporter::Parameters parameters{{"tutorial", true}};
  service.ReportEvent("ad", &parameters);
  parameters.clear();
  service.ReportEvent("plain");
  ASSERT_EQ(reporter.Events.size(), 2u);
  // The caller's map was cleared after the report, so the value can only be found in a copy.
  EXPECT_EQ(*reporter.Events[0].With.Find("tutorial"), describe::Value(true));
  EXPECT_FALSE(reporter.Events[1].HasParameters);
}

}  // namespace
}  // namespace engine::device
