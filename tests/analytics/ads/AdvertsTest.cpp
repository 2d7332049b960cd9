/*
 * Follows an advert from the request to its outcome, as the listener and the player's screen see
 * it. AdvertsTest plays the listener, the waiting window and the connection check at once, and
 * notes all of it in one row, so the order between them is tested too. One fixture puts the
 * emulator behind the wrapper, the other a network whose reports the test sends by hand. A test
 * asks, lets time pass with Wait or reports states with Tell, then reads and empties the row with
 * Seen.
 */
#include <gmock/gmock.h>
#include <gtest/gtest.h>

#include "analytics/ads/AbstractAdsService.h"
#include "analytics/ads/AdManagerEmulator.h"
#include "core/settings/AdManagerEmulatorSettings.h"
#include "engine/base/Log.h"

namespace analytics::ads {
namespace {

using testing::ElementsAre;

// Notes what it hears and what the player sees, in one row.
struct AdvertsTest : testing::Test,
                     core::IStateListener,
                     core::ILoadAdController,
                     engine::web::IConnectionChecker {
  AdvertsTest() {
    Signals.Declare<signals::SignalAd>(engine::compose::Listeners::Optional);
    Signals.Declare<signals::SignalLeaveAd>(engine::compose::Listeners::Optional);
    Clock.SetTimeScale(0);  // adverts take real time
  }

  void OnAdFail(bool networkOrHttpError) override { Note(networkOrHttpError ? "no network" : "fail"); }
  void OnAdLoaded() override { Note("loaded"); }
  void OnAdOpen() override { Note("open"); }
  void OnAdClose() override { Note("left"); }
  void OnAdComplete() override {
    Note("complete");
    // The callback is taken out before it runs, because it may ask for a new advert and that one's
    // completion would otherwise run it again.
    if (const auto then = std::exchange(Then, nullptr)) then();
  }

  void Open(std::optional<float> seconds) override {
    IsOpen = true;
    // The emulator announces its delay, which gives "[wait 2", while the played network has none
    // to announce and gives a plain "[wait".
    Note(seconds ? "[wait " + std::to_string(std::lround(*seconds)) : "[wait");
  }
  bool IsWaiting() const override { return IsOpen; }
  void Close() override {
    // A closing mark is noted only for an open window, so repeated calls leave no trace in the
    // row.
    if (IsOpen) Note("]");
    IsOpen = false;
  }
  void ShowAdAlert() override { Note("alert"); }
  // It clears the flag itself and does not call Close, which is why the rows after leaving show
  // "left" without a "]".
  void Leave() {  // as the button of that window does
    IsOpen = false;
    Signals.Fire(signals::SignalLeaveAd{});
  }

  void Check(std::function<void()> success, std::function<void()> fail) override {
    if (IsSlow)
      Checks.push_back([=](bool isConnected) { (isConnected ? success : fail)(); });
    else
      (IsConnected ? success : fail)();
  }

  void Note(std::string what) { Heard.push_back(std::move(what)); }
  void Wait(float seconds) {
    // The scheduler runs after each small step, as it would in frames. The 0.01 taken off keeps
    // rounding errors in the sum from adding one step too many.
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
  bool IsSlow = false;  // checks of the connection wait in Checks until the test answers
  std::vector<std::function<void(bool isConnected)>> Checks;
  bool IsOpen = false;
  std::vector<std::string> Heard;
  std::function<void()> Then;  // done once, when an advert is complete
};

struct EmulatedAdvertsTest : AdvertsTest {
  EmulatedAdvertsTest() {
    Service.Initialize();
    Wrapper.Configure();
  }
  void Ask() { Service.Show(core::AdRequest::Create("Hint", this)); }

  // Tests change these settings after the emulator is built and expect it to follow, so it has to
  // look at them when an advert is asked for.
  core::settings::AdManagerEmulatorSettings Settings = [] {
    core::settings::AdManagerEmulatorSettings settings;
    settings.Data = {.AdState = core::EAdState::Complete,
                     .AdType = core::EAdType::Video,
                     .DelayTimeS = 2,
                     .LoadFailsInRow = 0};
    return settings;
  }();
  RewardVideoWrapper Wrapper{std::make_unique<AdManagerEmulator>(Settings, Scheduler), Signals, *this,
                             Scheduler, Clock};
  // The last argument is the limit of waiting in seconds: WaitingEndsAtTheLimit sees no alert at
  // 19.9 and has one at 20.1.
  RewardVideoService Service{Wrapper, *this, *this, Signals, Scheduler, 20};
};

TEST_F(EmulatedAdvertsTest, EveryRewardTakesABreakOfItsOwn) {
  for (int i = 0; i < 2; ++i) {
    Ask();
    // Just short of the delay of 2 seconds only the window is there, and 0.2 later the whole rest
    // follows. The second round must take as long, so no advert is held in store from the first.
    Wait(1.9f);
    EXPECT_THAT(Seen(), ElementsAre("[wait 2"));
    Wait(0.2f);
    EXPECT_THAT(Seen(), ElementsAre("loaded", "open", "]", "complete"));
  }
  Wait(30);
  EXPECT_THAT(Seen(), ElementsAre());
}

TEST_F(EmulatedAdvertsTest, TheBreakGoesOnWhileTheWindowIsMinimised) {
  Ask();
  // At the one update that follows, the delay of 2 seconds and the limit of 20 have both long
  // passed. The advert must win over the alert.
  Clock.Advance(3600);  // no frame runs meanwhile
  Scheduler.Update();
  EXPECT_THAT(Seen(), ElementsAre("[wait 2", "loaded", "open", "]", "complete"));
}

TEST_F(EmulatedAdvertsTest, TheNextMayBeAskedForAsSoonAsOneIsComplete) {
  // The new request is made from inside the listener's OnAdComplete, so the service must be done
  // with the old one before it tells of the completion.
  Then = [this] { Ask(); };
  Ask();
  Wait(2.1f);
  // The last entry belongs to the second request, whose own 2 seconds begin only now.
  EXPECT_THAT(Seen(), ElementsAre("[wait 2", "loaded", "open", "]", "complete", "[wait 2"));
  Wait(2.1f);
  EXPECT_THAT(Seen(), ElementsAre("loaded", "open", "]", "complete"));
}

TEST_F(EmulatedAdvertsTest, LeavingEarlyGivesNoRewardAndAllowsANewTry) {
  Ask();
  Wait(2.1f);
  Seen();
  // Each round leaves at 1.5 of 2 seconds and then waits far beyond them, to show that the
  // abandoned advert does not turn up later. The second round proves that leaving blocks nothing.
  for (int i = 0; i < 2; ++i) {
    Ask();
    Wait(1.5f);
    Leave();
    EXPECT_THAT(Seen(), ElementsAre("[wait 2", "left"));
    Wait(30);
    EXPECT_THAT(Seen(), ElementsAre());
  }
  Ask();
  Wait(2.1f);
  EXPECT_THAT(Seen(), ElementsAre("[wait 2", "loaded", "open", "]", "complete"));
}

TEST_F(EmulatedAdvertsTest, SomeFailBeforeOneLoadsIfASettingSaysSo) {
  Settings.Data.LoadFailsInRow = 2;
  // Two failures and then a success, twice over, which shows that the row of failures starts again
  // after an advert has loaded.
  for (int round = 0; round < 2; ++round)
    for (const char* outcome : {"fail", "fail", "loaded"}) {
      Ask();
      Wait(2.1f);
      // Entry 0 is the opening of the window, so the outcome of loading is entry 1.
      EXPECT_EQ(Seen()[1], outcome);
    }
  Settings.Data.LoadFailsInRow = 0;
  Settings.Data.AdState = core::EAdState::Forbidden;
  Ask();
  Wait(2.1f);
  EXPECT_THAT(Seen(), ElementsAre("[wait 2", "fail", "]", "alert"));
}

TEST_F(EmulatedAdvertsTest, WithoutAConnectionThePlayerIsToldAtOnce) {
  IsConnected = false;
  Ask();
  // No time passes before this check, so the alert must not wait for the emulator's delay. The
  // window still opens and closes again first.
  EXPECT_THAT(Seen(), ElementsAre("[wait 2", "]", "alert"));
  Wait(30);
  EXPECT_THAT(Seen(), ElementsAre());
}

TEST_F(EmulatedAdvertsTest, WaitingEndsAtTheLimit) {
  // The delay is longer than the limit, so the advert would be ready 10 seconds after the player
  // has been told there is none.
  Settings.Data.DelayTimeS = 30;
  Ask();
  Wait(19.9f);
  EXPECT_THAT(Seen(), ElementsAre("[wait 30"));
  Wait(0.2f);
  EXPECT_THAT(Seen(), ElementsAre("]", "alert"));
  Wait(60);
  EXPECT_THAT(Seen(), ElementsAre()) << "an advert must not come out of nowhere";
}

// A network that the test plays.
struct NetworkAdvertsTest : AdvertsTest {
  using State = core::EAdState;

  // Decides nothing itself: it answers from the flags of the test and keeps the callbacks there,
  // so that a test can play the network's part at the moment it chooses.
  struct Network : IAdManager {
    explicit Network(NetworkAdvertsTest& test) : Test(test) {}
    void Configure() override {}
    void ListenState(StateCallback callback) override { Test.Report = std::move(callback); }
    core::ESdkType GetSdkType() const override { return core::ESdkType::AdMob; }
    core::EAdType GetAdType() const override { return core::EAdType::Video; }
    bool IsAdsForbidden() const override { return Test.IsForbidden; }
    void RequestAllow(const core::AdRequest&, std::function<void()> success,
                      std::function<void()> refuse) override {
      Test.Allow = success;
      Test.Refuse = refuse;
    }
    bool PreloadAutomatically() const override { return Test.IsAutomatic; }
    bool IsLoaded(const core::AdRequest&) override { return Test.IsReady; }
    void Preload(const core::AdRequest&) override { Test.Note("preload"); }
    void Show(const core::AdRequest&) override {
      // Showing uses the advert up. IsReady is not tied to the reported states, so a test that
      // wants an advert in store sets it by hand.
      Test.IsReady = false;
      Test.Note("show");
    }
    NetworkAdvertsTest& Test;
  };

  NetworkAdvertsTest() {
    Service.Initialize();
    Wrapper.Configure();
  }
  void Ask() { Service.Show(core::AdRequest::Create("Hint", this)); }
  void Tell(const std::vector<State>& states) {
    // The text "why" goes along with successes too. The test of analytics shows that it is passed
    // on only with a failure.
    for (const State state : states) Report(state, "why", {});
  }

  // These members stand above Wrapper, so they exist before the network inside it can register a
  // callback or ask for a flag.
  IAdManager::StateCallback Report;
  std::function<void()> Allow, Refuse;
  bool IsForbidden = false;
  bool IsReady = false;
  bool IsAutomatic = false;
  RewardVideoWrapper Wrapper{std::make_unique<Network>(*this), Signals, *this, Scheduler, Clock};
  RewardVideoService Service{Wrapper, *this, *this, Signals, Scheduler, 20};
};

// Each case begins when the advert is loaded and shown. A minute later the network fails to load the next
// one.
TEST_F(NetworkAdvertsTest, ARequestHasOneOutcome) {
  // The first outcome counts and later ones are ignored: Complete followed by FailToPlay stays a
  // reward, while Close followed by Complete stays "left". A Fail after Open decides nothing, as
  // the advert on the screen can still be completed.
  const std::vector<std::pair<std::vector<State>, std::vector<std::string>>> cases = {
      {{State::Open, State::Complete, State::Close}, {"open", "]", "complete"}},
      {{State::Open, State::Complete, State::Complete, State::Close, State::Close},
       {"open", "]", "complete"}},
      {{State::Open, State::Complete, State::FailToPlay, State::Forbidden, State::Close},
       {"open", "]", "complete"}},
      {{State::Open, State::Clicked, State::Close, State::Complete}, {"open", "]", "left"}},
      {{State::Open, State::Fail, State::Loaded, State::Complete}, {"open", "]", "complete"}},
      {{State::FailToPlay, State::Complete, State::Close}, {"fail", "]", "alert"}},
      {{State::Forbidden, State::Complete}, {"left", "]"}},
  };
  for (const auto& [states, heard] : cases) {
    Ask();
    Tell({State::Preload, State::Loaded});
    EXPECT_THAT(Seen(), ElementsAre("[wait", "preload", "loaded", "show"));
    Tell(states);
    EXPECT_EQ(Seen(), heard);
    // The minute takes the case past the limit of 20 seconds, and what it brings is thrown away.
    // The failure after it finds nobody waiting, so the row must stay empty.
    Wait(60);
    Seen();
    Tell({State::Fail});
    EXPECT_THAT(Seen(), ElementsAre());
  }
}

TEST_F(NetworkAdvertsTest, AnalyticsHearsOfEachStateAlsoOfTheCloseAfterTheReward) {
  std::vector<std::string> events;
  const auto counting = Signals.On<signals::SignalAd>([&](const signals::SignalAd& ad) {
    std::string text = std::string(engine::NameOf(ad.State));
    if (ad.AdPlace) text += " " + ad.AdPlace->Place;
    if (ad.Duration) text += " " + std::to_string(std::lround(*ad.Duration));
    // Without a verdict on the connection neither word is written, so a success ends with its
    // place or its duration.
    if (ad.NetworkOrHttpError) text += *ad.NetworkOrHttpError ? " offline " : " online ";
    events.push_back(text + ad.Error);
  });
  Ask();
  Tell({State::Preload});
  Wait(3);
  Tell({State::Loaded, State::Open});
  Wait(2);
  Tell({State::Complete, State::Clicked, State::Close});
  // Loading took 3 seconds and watching took 2. Close comes at the same moment as Complete and
  // also says 2, so both are measured from Open.
  EXPECT_THAT(std::exchange(events, {}), ElementsAre("Preload Hint", "Loaded Hint 3", "Open Hint",
                                                     "Complete Hint 2", "Clicked Hint", "Close Hint 2"));
  Ask();
  IsConnected = false;
  Tell({State::Fail});
  // The failure comes at once, hence the duration of 0, and the failed check of the connection
  // marks it as offline.
  EXPECT_THAT(events, ElementsAre("Fail Hint 0 offline why"));
}

TEST_F(NetworkAdvertsTest, AFailureIsAnsweredToTheRequestThatFailed) {
  struct Other : core::IStateListener {
    explicit Other(NetworkAdvertsTest& test) : Test(test) {}
    void OnAdFail(bool networkOrHttpError) override {
      Test.Note(networkOrHttpError ? "other: no network" : "other: fail");
    }
    NetworkAdvertsTest& Test;
  } other(*this);
  // The checks stay open, so the second request is made while the first failure still waits for
  // its answer.
  IsSlow = true;
  Wrapper.Preload(core::AdRequest::Create("Hint", this));
  Tell({State::Fail});
  Wrapper.Preload(core::AdRequest::Create("Hint", &other));
  Tell({State::Fail});
  Seen();
  // Answered in reverse order and with different results. If the listener were looked up only at
  // the answer, the later request would receive both.
  Checks.at(1)(false);
  EXPECT_EQ(Seen()[0], "other: no network");
  Checks.at(0)(true);
  EXPECT_EQ(Seen()[0], "fail");
}

TEST_F(NetworkAdvertsTest, AnAdvertThatCameInTheBackgroundIsShownAtOnce) {
  IsAutomatic = true;
  Wrapper.PreloadOnly();
  Tell({State::Fail});
  Wait(1.9f);
  // The single entry is the first request for an advert. The next attempt comes 2 seconds after
  // the failure, and no "fail" is heard, since nobody asked for this advert.
  EXPECT_THAT(Seen(), ElementsAre("preload"));
  Wait(0.2f);
  EXPECT_THAT(Seen(), ElementsAre("preload"));
  Tell({State::Loaded});
  IsReady = true;

  Ask();
  // There is no "preload" or "loaded" between the two, because the advert is in store already. The
  // next one is requested after the close below.
  EXPECT_THAT(Seen(), ElementsAre("[wait", "show"));
  Tell({State::Open, State::Complete, State::Close});
  EXPECT_THAT(Seen(), ElementsAre("open", "]", "complete", "preload"));
}

TEST_F(NetworkAdvertsTest, TheLogTellsOnceThatThereIsNoAdvert) {
  int lines = 0;
  const auto listening = engine::OnLog([&](const engine::LogLine&) { ++lines; });
  Tell({State::Fail});
  // The first failure must be logged, and resetting the count here lets the loop prove that the
  // repeated ones are not.
  EXPECT_GT(std::exchange(lines, 0), 0);
  for (int i = 0; i < 5; ++i) {
    // Slightly more than the pause of 2 seconds between attempts, so each round brings exactly one
    // new request.
    Wait(2.1f);
    Tell({State::Preload, State::Fail});
  }
  EXPECT_EQ(Seen().size(), 5u) << "it is asked again and again";
  EXPECT_EQ(lines, 0);
  Tell({State::Loaded});
  // The change for the better is news again and has to be logged.
  EXPECT_GT(lines, 0);
}

TEST_F(NetworkAdvertsTest, AnAdvertThatComesWhileTheConnectionIsCheckedIsShown) {
  IsSlow = true;
  Ask();
  Tell({State::Loaded});
  // The advert arrives between the request and the answer of the check, so the wrapper has to look
  // again after the answer. Otherwise it would request a second one.
  IsReady = true;
  Checks.at(0)(true);
  EXPECT_THAT(Seen(), ElementsAre("[wait", "show"));
}

TEST_F(NetworkAdvertsTest, AnAdvertThatNeverOpensEndsTheWaiting) {
  Ask();
  Wait(15);
  Tell({State::Loaded});
  // The limit runs from the request and not from the loading: 15 and 4.9 make 19.9 seconds, still
  // without an alert, and 0.2 more bring it.
  Wait(4.9f);
  EXPECT_THAT(Seen(), ElementsAre("[wait", "preload", "loaded", "show"));
  Wait(0.2f);
  EXPECT_THAT(Seen(), ElementsAre("]", "alert"));

  Ask();  // and the time begins anew
  Wait(15);
  Seen();
  // Asking again while the first request still waits restarts the limit. After another 15 seconds
  // the first would be at 30, yet no alert may come.
  Ask();
  Wait(15);
  EXPECT_THAT(Seen(), ElementsAre("[wait"));
}

TEST_F(NetworkAdvertsTest, NothingComesAfterThePlayerHasLeft) {
  IsSlow = true;
  Ask();
  Leave();
  EXPECT_THAT(Seen(), ElementsAre("[wait", "left"));
  // The check answers after the player has gone, so it must start neither a loading nor an alert.
  Checks.at(0)(true);
  Wait(30);
  EXPECT_THAT(Seen(), ElementsAre());

  IsSlow = false;
  Ask();
  Tell({State::Loaded});
  Seen();
  Leave();  // too late: the network shows it already
  Tell({State::Open, State::Complete});
  // The request to leave is ignored at this point, so there is no "left" and the reward is still
  // given.
  EXPECT_THAT(Seen(), ElementsAre("open", "complete"));
}

TEST_F(NetworkAdvertsTest, ThePlayerIsAskedForConsentFirst) {
  IsForbidden = true;
  Ask();
  // Until the player answers, not even the waiting window opens. A refusal is then told as
  // leaving, without an alert.
  EXPECT_THAT(Seen(), ElementsAre());
  Refuse();
  EXPECT_THAT(Seen(), ElementsAre("left"));
  Ask();
  // IsForbidden is still true here, so the consent itself must carry the request on without asking
  // a second time.
  Allow();
  EXPECT_THAT(Seen(), ElementsAre("[wait", "preload"));
}

}  // namespace
}  // namespace analytics::ads
