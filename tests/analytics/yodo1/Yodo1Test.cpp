/*
 * Checks the two advert managers, the shared start of the advert library and the consent dialog
 * against a recording SDK. The fixture plays the connection checker and the location service, both
 * answering at once, so tests steer them by IsConnected and InEu. SDK events pass through a
 * manager and come back as text in States, which Reported() hands over. Repeated checks need Wait,
 * which moves the clock and the scheduler together.
 */
#include <gmock/gmock.h>
#include <gtest/gtest.h>

#include "analytics/yodo1/Yodo1ConsentDialog.h"
#include "analytics/yodo1/Yodo1InterstitialManager.h"
#include "analytics/yodo1/Yodo1RewardVideoManager.h"
#include "core/signals/WindowSignals.h"
#include "core/storage/InMemoryPlayerPrefsManager.h"
#include "engine/base/Errors.h"

namespace analytics::yodo1 {
namespace {

using core::EAdState;
using engine::device::AdEvent;
using engine::device::AdvertKind;
using testing::ElementsAre;
using testing::IsEmpty;

struct Yodo1Test : testing::Test, engine::web::IConnectionChecker, core::web::IGeoLocationService {
  Yodo1Test() {
    Signals.Declare<signals::SignalDisplayConsent>();
    Signals.Declare<signals::SignalOpenWindow>(engine::compose::Listeners::Optional);
  }

  void Check(std::function<void()> success, std::function<void()> fail) override {
    ++Checks;
    (IsConnected ? success : fail)();
  }
  void RetrieveLocation(Callback callback) override { callback({.InEu = InEu}); }

  void Start(AbstractYodo1Manager& manager) {
    manager.Configure();
    // The name of the state and the error are joined without a space: a failed showing with the
    // error "!" is noted as "FailToPlay!".
    manager.ListenState([this](EAdState state, const std::string& error, const core::AdResponse&) {
      States.push_back(std::string(engine::NameOf(state)) + error);
    });
  }
  void Wait(float seconds) {
    // The small allowance keeps rounding in the sum of steps from adding one step too many.
    for (float t = 0; t < seconds - 0.01f; t += engine::Clock::FixedStep) {
      Clock.Advance(engine::Clock::FixedStep);
      Scheduler.Update();
    }
  }
  // Empties the list as well, so each check sees only what came since the last one.
  std::vector<std::string> Reported() { return std::exchange(States, {}); }

  engine::Clock Clock;
  engine::streams::Scheduler Scheduler{Clock};
  engine::compose::SignalBus Signals;
  core::InMemoryPlayerPrefsManager Prefs;
  engine::device::RecordingAdvertSdk Sdk;
  core::Yodo1Settings Settings{.LogEnable = true};
  bool IsConnected = true;
  int Checks = 0;
  int InEu = 0;
  std::vector<std::string> States;

  // These are declared in the order they need one another: the managers take the initializer and
  // the dialog, so both must exist before them.
  Yodo1Initializer Initializer{Sdk, *this, Scheduler};
  Yodo1ConsentDialog Consent{*this, Prefs, Signals, Sdk};
  Yodo1RewardVideoManager Video{Consent, Settings, Initializer, Sdk, *this};
  Yodo1InterstitialManager Interstitial{Consent, Settings, Initializer, Sdk};
};

TEST_F(Yodo1Test, TheLibraryStartsOnceAsSoonAsThereIsAConnection) {
  IsConnected = false;
  Prefs.SetValue("ConsentPassed", true);
  Start(Video);
  // The second start must add no calls: the four settings appear once in the list.
  Start(Video);
  EXPECT_THAT(Sdk.Calls, ElementsAre("SetLogEnable True", "SetTagForUnderAgeOfConsent False",
                                     "SetDoNotSell False", "SetUserConsent True"));
  // The first check is made at the start and the next ones follow two seconds apart. At 1.9
  // seconds there has been one, at 2.1 two, and the third, soon after 4 seconds, finds the
  // connection and ends the checking.
  Wait(1.9f);
  EXPECT_EQ(Checks, 1);
  Wait(0.2f);
  EXPECT_EQ(Checks, 2);
  IsConnected = true;
  Wait(2.1f);
  Start(Interstitial);
  // Over ten more seconds, with a second manager started, there is neither another check nor
  // another InitializeSdk.
  for (int i = 0; i < 5; ++i) Wait(2.1f);
  EXPECT_EQ(std::ranges::count(Sdk.Calls, "InitializeSdk"), 1);
  EXPECT_EQ(Checks, 3);
}

TEST_F(Yodo1Test, EventsBecomeStates) {
  using enum AdEvent;
  struct Case {
    std::vector<AdEvent> Events;
    std::vector<std::string> Video, Interstitial;
  };
  // For the video, a click followed by a close counts as watched: Click, Close gives Clicked,
  // Complete, Close, and a further Close gives Close alone. Finish gives Complete and Close at
  // once, and a later click in the same case brings no second Complete. The interstitial knows no
  // Complete and passes over Finish. Loaded comes out as Fail because the SDK has nothing ready
  // here, and Purchase gives no state.
  const std::vector<Case> cases = {
      {{AdEventClose}, {"Close"}, {"Close"}},
      {{AdEventClick, AdEventClose, AdEventClose},
       {"Clicked", "Complete", "Close", "Close"},
       {"Clicked", "Close", "Close"}},
      {{AdEventFinish, AdEventClose}, {"Complete", "Close", "Close"}, {"Close"}},
      {{AdEventClick, AdEventFinish, AdEventClick, AdEventClose},
       {"Clicked", "Complete", "Close", "Clicked", "Close"},
       {"Clicked", "Clicked", "Close"}},
      {{AdEventLoaded, AdEventShowSuccess, AdEventPurchase}, {"Fail", "Open"}, {"Fail", "Open"}},
      {{AdEventShowFail, AdEventLoadFail}, {"FailToPlay!", "Fail!"}, {"FailToPlay!", "Fail!"}},
  };
  Start(Video);
  Start(Interstitial);
  for (const Case& each : cases) {
    const auto raise = [&](AdvertKind kind) {
      for (const AdEvent event : each.Events)
        Sdk.Raise(kind, event, event == AdEventShowFail || event == AdEventLoadFail ? "!" : "");
      return Reported();
    };
    // With a connection, Show itself reports no state, so the lists hold only what the events
    // caused.
    Video.Show({});
    EXPECT_EQ(raise(AdvertKind::Video), each.Video);
    EXPECT_EQ(raise(AdvertKind::Interstitial), each.Interstitial);
  }
  EXPECT_THROW(Sdk.Raise(AdvertKind::Video, static_cast<AdEvent>(7)), engine::OutOfRangeError);
}

TEST_F(Yodo1Test, WhatIsReadyIsFoundOutByAsking) {
  IsConnected = false;
  Start(Video);
  Start(Interstitial);
  Video.Show({});
  EXPECT_THAT(Reported(), ElementsAre("FailToPlayNo internet connection"));

  IsConnected = true;
  // Long enough for the next check, which now finds the connection.
  Wait(2.1f);
  EXPECT_FALSE(Video.IsLoaded({}));
  Video.Preload({});
  Interstitial.Preload({});
  EXPECT_THAT(Reported(), ElementsAre("Fail", "Fail"));

  Sdk.Load(AdvertKind::Video);
  Sdk.Load(AdvertKind::Interstitial);
  // Drops the states that loading itself raised, so that the next check sees only those caused by
  // asking.
  Reported();
  // Asking the video manager also reports Preload and Loaded, whereas the interstitial one answers
  // silently and reports only on Preload.
  EXPECT_TRUE(Video.IsLoaded({}));
  EXPECT_THAT(Reported(), ElementsAre("Preload", "Loaded"));
  EXPECT_TRUE(Interstitial.IsLoaded({}));
  EXPECT_THAT(Reported(), IsEmpty());
  Interstitial.Preload({});
  EXPECT_THAT(Reported(), ElementsAre("Loaded"));

  Sdk.Calls.clear();
  IsConnected = false;
  // The interstitial is passed to the SDK without a connection, while the video is refused before
  // it gets there. That is why the calls below hold ShowVideo once.
  Interstitial.Show({});
  Video.Show({});
  EXPECT_THAT(Reported(), ElementsAre("FailToPlayNo internet connection"));
  IsConnected = true;
  Video.Show({});
  EXPECT_THAT(Sdk.Calls, ElementsAre("ShowInterstitial", "ShowVideo"));
}

TEST_F(Yodo1Test, PlayersInTheUnionAreAskedUntilTheyAgree) {
  signals::SignalDisplayConsent question;
  // Keeps a copy of the question, so the test can answer it after the request has returned.
  const auto asking = Signals.On<signals::SignalDisplayConsent>([&](const auto& asked) { question = asked; });
  EXPECT_FALSE(Video.IsAdsForbidden());
  Consent.Initialize();
  EXPECT_FALSE(Video.IsAdsForbidden());
  InEu = 1;
  // The location is read in Initialize, so the change of InEu takes effect only by calling it
  // again.
  Consent.Initialize();
  EXPECT_TRUE(Video.IsAdsForbidden());

  std::vector<std::string> heard;
  const auto ask = [&] {
    Video.RequestAllow(
        {}, [&] { heard.push_back("allowed"); }, [&] { heard.push_back("refused"); });
  };
  ask();
  // A refusal leaves adverts forbidden and the question open to be asked again; it also sends
  // nothing to the SDK, whose only call below comes from the acceptance.
  question.Refuse();
  EXPECT_TRUE(Video.IsAdsForbidden());
  ask();
  question.Accept();
  EXPECT_FALSE(Video.IsAdsForbidden());
  EXPECT_TRUE(Prefs.GetValue("ConsentPassed", false));
  EXPECT_THAT(heard, ElementsAre("refused", "allowed"));
  EXPECT_THAT(Sdk.Calls, ElementsAre("SetUserConsent True"));
}

}  // namespace
}  // namespace analytics::yodo1
