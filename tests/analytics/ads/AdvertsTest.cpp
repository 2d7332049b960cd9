#include <gmock/gmock.h>
#include <gtest/gtest.h>

#include "analytics/ads/AbstractAdsService.h"
#include "analytics/ads/AdManagerEmulator.h"
#include "core/settings/AdManagerEmulatorSettings.h"

namespace analytics::ads {
namespace {

using testing::ElementsAre;

// Notes what it hears and what the player sees, in one row.
struct AdvertsTest : testing::Test,
                     core::IStateListener,
                     core::ILoadAdController,
                     engine::web::IConnectionChecker {
  void OnAdFail(bool networkOrHttpError) override { Note(networkOrHttpError ? "no network" : "fail"); }
  void OnAdLoaded() override { Note("loaded"); }
  void OnAdOpen() override { Note("open"); }
  void OnAdClose() override { Note("left"); }
  void OnAdComplete() override { Note("complete"); }

  void Open() override {
    IsOpen = true;
    Note("[wait");
  }
  bool IsWaiting() const override { return IsOpen; }
  void Close() override {
    if (IsOpen) Note("]");
    IsOpen = false;
  }
  void ShowAdAlert() override { Note("alert"); }

  void Check(std::function<void()> success, std::function<void()> fail) override {
    (IsConnected ? success : fail)();
  }

  void Note(std::string what) { Heard.push_back(std::move(what)); }
  void Wait(float seconds) {
    for (float t = 0; t < seconds - 0.01f; t += engine::Clock::FixedStep) {
      Clock.Advance(engine::Clock::FixedStep);
      Scheduler.Update();
    }
  }
  std::vector<std::string> Seen() { return std::exchange(Heard, {}); }

  engine::Clock Clock;
  engine::streams::Scheduler Scheduler{Clock};
  engine::compose::SignalBus Signals;
  bool IsConnected = true;
  bool IsOpen = false;
  std::vector<std::string> Heard;

  const bool IsDeclared = [this] {
    Signals.Declare<signals::SignalAd>(engine::compose::Listeners::Optional);
    Signals.Declare<signals::SignalLeaveAd>(engine::compose::Listeners::Optional);
    return true;
  }();
};

struct EmulatedAdvertsTest : AdvertsTest {
  EmulatedAdvertsTest() {
    Service.Initialize();
    Wrapper.Configure();
  }
  void Ask() { Service.Show(core::AdRequest::Create("Hint", this)); }

  core::settings::AdManagerEmulatorSettings Settings = [] {
    core::settings::AdManagerEmulatorSettings settings;
    settings.Data = {.AdState = core::EAdState::Complete,
                     .AdType = core::EAdType::Video,
                     .DelayTimeS = 2,
                     .LoadFailsInRow = 0};
    return settings;
  }();
  RewardVideoWrapper Wrapper{std::make_unique<AdManagerEmulator>(Settings, Scheduler, Signals), Signals,
                             *this, Scheduler, Clock};
  RewardVideoService Service{Wrapper, *this, *this, Scheduler, 20};
};

TEST_F(EmulatedAdvertsTest, EveryRewardTakesABreakOfItsOwn) {
  for (int i = 0; i < 2; ++i) {
    Ask();
    Wait(1.9f);
    EXPECT_THAT(Seen(), ElementsAre("[wait"));
    Wait(0.2f);
    EXPECT_THAT(Seen(), ElementsAre("loaded", "open", "]", "complete"));
  }
  Wait(30);
  EXPECT_THAT(Seen(), ElementsAre());
}

TEST_F(EmulatedAdvertsTest, WhoLeavesEarlyGetsNothingAndMayTryAgain) {
  Ask();
  Wait(2.1f);
  Seen();
  for (int i = 0; i < 2; ++i) {
    Ask();
    Wait(1.5f);
    Signals.Fire(signals::SignalLeaveAd{});
    EXPECT_THAT(Seen(), ElementsAre("[wait", "left"));
    Wait(30);
    EXPECT_THAT(Seen(), ElementsAre());
  }
  Ask();
  Wait(2.1f);
  EXPECT_THAT(Seen(), ElementsAre("[wait", "loaded", "open", "]", "complete"));
}

TEST_F(EmulatedAdvertsTest, SomeFailBeforeOneLoadsIfASettingSaysSo) {
  Settings.Data.LoadFailsInRow = 2;
  for (int round = 0; round < 2; ++round)
    for (const char* outcome : {"fail", "fail", "loaded"}) {
      Ask();
      Wait(2.1f);
      EXPECT_EQ(Seen()[1], outcome);
    }
  Settings.Data.LoadFailsInRow = 0;
  Settings.Data.AdState = core::EAdState::Forbidden;
  Ask();
  Wait(2.1f);
  EXPECT_THAT(Seen(), ElementsAre("[wait", "fail", "]", "alert"));
}

TEST_F(EmulatedAdvertsTest, WithoutAConnectionThePlayerIsToldAtOnce) {
  IsConnected = false;
  Ask();
  EXPECT_THAT(Seen(), ElementsAre("[wait", "]", "alert"));
  Wait(30);
  EXPECT_THAT(Seen(), ElementsAre());
}

TEST_F(EmulatedAdvertsTest, NobodyWaitsLongerThanTheLimit) {
  Settings.Data.DelayTimeS = 60;
  Ask();
  Wait(19.9f);
  EXPECT_THAT(Seen(), ElementsAre("[wait"));
  Wait(0.2f);
  EXPECT_THAT(Seen(), ElementsAre("]", "alert"));
}

// A network that the test plays.
struct NetworkAdvertsTest : AdvertsTest {
  struct Network : IAdManager {
    explicit Network(NetworkAdvertsTest& test) : Test(test) {}
    void Configure() override {}
    void ListenState(StateCallback callback) override { Test.Report = std::move(callback); }
    core::ESdkType GetSdkType() const override { return core::ESdkType::Emulator; }
    core::EAdType GetAdType() const override { return core::EAdType::Video; }
    bool IsAdsForbidden() const override { return Test.IsForbidden; }
    void RequestAllow(const core::AdRequest&, std::function<void()> success) override {
      Test.Allow = success;
    }
    bool PreloadAutomatically() const override { return true; }
    bool IsLoaded(const core::AdRequest&) override { return Test.IsReady; }
    void Preload(const core::AdRequest&) override { Test.Note("preload"); }
    void Show(const core::AdRequest&) override { Test.Note("show"); }
    NetworkAdvertsTest& Test;
  };

  NetworkAdvertsTest() {
    Service.Initialize();
    Wrapper.Configure();
  }
  void Tell(core::EAdState state, const std::string& error = {}) { Report(state, error, {}); }

  IAdManager::StateCallback Report;
  std::function<void()> Allow;
  bool IsForbidden = false;
  bool IsReady = false;
  RewardVideoWrapper Wrapper{std::make_unique<Network>(*this), Signals, *this, Scheduler, Clock};
  RewardVideoService Service{Wrapper, *this, *this, Scheduler, 20};
};

TEST_F(NetworkAdvertsTest, AnAdvertThatCameInTheBackgroundIsShownAtOnce) {
  Wrapper.PreloadOnly();
  Tell(core::EAdState::Fail, "no fill");
  EXPECT_THAT(Seen(), ElementsAre("preload"));
  Wait(0.1f);
  EXPECT_THAT(Seen(), ElementsAre("preload")) << "once, and not in the midst of the report";
  Tell(core::EAdState::Loaded);
  IsReady = true;

  Service.Show(core::AdRequest::Create("Hint", this));
  EXPECT_THAT(Seen(), ElementsAre("[wait", "show"));
  Tell(core::EAdState::Open);
  Tell(core::EAdState::Complete);
  Tell(core::EAdState::Close);
  EXPECT_THAT(Seen(), ElementsAre("open", "]", "complete", "preload"));
}

TEST_F(NetworkAdvertsTest, ThePlayerIsAskedForConsentFirst) {
  IsForbidden = true;
  Service.Show(core::AdRequest::Create("Hint", this));
  EXPECT_THAT(Seen(), ElementsAre());
  Allow();
  EXPECT_THAT(Seen(), ElementsAre("[wait", "preload"));
}

TEST_F(NetworkAdvertsTest, EventsSayWhereHowLongAndWhyNot) {
  std::vector<std::string> events;
  const auto counting = Signals.On<signals::SignalAd>([&](const signals::SignalAd& ad) {
    std::string text = std::string(engine::NameOf(ad.State));
    if (ad.AdPlace) text += " " + ad.AdPlace->Place;
    if (ad.Duration) text += " " + std::to_string(std::lround(*ad.Duration));
    if (ad.NetworkOrHttpError) text += *ad.NetworkOrHttpError ? " offline " : " online ";
    events.push_back(text + ad.Error);
  });
  Wrapper.Preload(core::AdRequest::Create("Hint", this));
  Tell(core::EAdState::Preload);
  Wait(3);
  Tell(core::EAdState::Clicked);
  IsConnected = false;
  Tell(core::EAdState::FailToPlay, "broken");
  EXPECT_THAT(events, ElementsAre("Preload Hint", "Clicked Hint", "FailToPlay Hint 3 offline broken"));
}

}  // namespace
}  // namespace analytics::ads
