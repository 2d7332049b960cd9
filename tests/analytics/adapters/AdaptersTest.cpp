/*
 * Checks what the analytics services are told when signals pass over the bus. A test picks a
 * service with Tell, which wires a dispatcher to a recording client and keeps it in Service, then
 * fires signals and compares lines of text. Reporter and RecordingCountly keep those lines
 * themselves, while the Zx twin writes to the log, from which ZxTold collects them. One service is
 * alive at a time, so a second Tell in a test replaces the first. A few tests skip the dispatcher
 * and drive a single handler directly.
 */
#include <gmock/gmock.h>

#include "analytics/adapters/AppMetricaInitializer.h"
#include "analytics/adapters/CountlyInitializer.h"
#include "analytics/adapters/EngineAnalyticsInitializer.h"
#include "analytics/adapters/FacebookInitializer.h"
#include "analytics/adapters/FlurryInitializer.h"
#include "analytics/adapters/ZxAnalyticsInitializer.h"
#include "analytics/client/twin/ZxAnalyticsWrapper.h"
#include "core/proxies/MarksOfCalls.h"
#include "ecs/model/ContainerSignals.h"
#include "engine/canvas/Button.h"
#include "engine/canvas/Slider.h"
#include "engine/canvas/Toggle.h"
#include "game/items/CraftSignals.h"
#include "game/world/GameSignals.h"
#include "game/world/MatchSignals.h"

namespace analytics::adapters {
namespace {

using core::EAdState;
using engine::describe::Value;
using testing::ElementsAre;
using testing::IsEmpty;
namespace marks = core::proxies::marks;

// Writes down what it is told, as "ad type: video, state: Complete".
struct Reporter : IFacebook {
  void Init() override {}
  void LogAppEvent(std::string_view logEvent, const Parameters* parameters,
                   std::optional<float> valueToSum) override {
    // The name stands alone when there are no parameters, and a sum is written only if one was
    // passed. An expectation can thus tell a missing value from a zero.
    std::string line(logEvent);
    if (parameters) line += ' ' + Value(*parameters).ToText();
    if (valueToSum) line += " sum " + engine::ToText(*valueToSum);
    Told.push_back(line);
  }
  std::vector<std::string> Told;
};

// A scene with one service that is told of it.
struct AdaptersTest : testing::Test, core::IOpenWindows {
  AdaptersTest() {
    Declare<signals::SignalProxyBefore, signals::SignalProxyAfter, signals::SignalWindowOpened,
            signals::SignalCloseWindow>();
    // The reported signals come from the event table itself, so an event added there for the game
    // needs no line here. The four above are declared by hand as optional.
    for (const auto* signal : events::GameEvents().SignalsOf(events::ReportedIn::Game))
      Bus.Declare(*signal, {});
  }
  template <class... Signals>
  void Declare() {
    (Bus.Declare<Signals>(engine::compose::Listeners::Optional), ...);
  }

  template <class Initializer, class Dispatcher, class Client>
  void Tell(Client&& client) {
    // The list of analyticables is empty, so a service built this way reports only what comes over
    // the bus. Views with controls are handed to their handlers directly in the last test.
    auto dispatcher =
        std::make_unique<Dispatcher>(std::vector<events::IAnalyticable*>(), Bus, events::ReportedIn::Game);
    // The initializer is a temporary and is gone after this statement, so whatever it sets up has
    // to live on in the dispatcher.
    Initializer(*dispatcher, client, *this, Scheduler, Tutorial).Initialize();
    // Moving the pointer leaves the dispatcher at its address, so references taken during
    // Initialize stay valid. The former service is destroyed only here, after the new one has been
    // wired.
    Service = std::move(dispatcher);
  }
  void TellZx() { Tell<ZxAnalyticsInitializer, ZxAnalyticsDispatcher>(Zx); }
  void TellCountly() { Tell<CountlyInitializer, CountlyAnalytics>(Countly); }

  // A call of an operation with one mark.
  void Call(std::string_view mark, std::string_view key, std::vector<Value> arguments, Value result = {}) {
    // Only the signal after a call is fired, with the arguments and the result side by side. A
    // result left out arrives as an empty Value, which the handlers can tell from a number.
    const engine::describe::Operation operation{"Call", {}, {{.For = mark, .Key = key}}};
    Bus.Fire(signals::SignalProxyAfter{{{operation, std::move(arguments)}, std::move(result)}});
  }
  // The test of settings reads these names back as ":Hud:Bag", the last one first and each after a
  // colon.
  std::vector<std::string> WindowNames() const override { return {"Bag", "Hud"}; }

  // What the own client's twin has been told since the last look.
  std::vector<std::string> ZxTold() {
    std::vector<std::string> told;
    // Taking the whole log empties it, so a second look shows only what came in between. Lines
    // without the tag belong to others and are dropped, and the 9 skips the length of "Wrapper] "
    // itself.
    for (const std::string& line : std::exchange(Logged, {}))
      if (const auto end = line.find("Wrapper] "); end != line.npos) told.push_back(line.substr(end + 9));
    return told;
  }

  engine::Clock Clock;
  engine::streams::Scheduler Scheduler{Clock};
  engine::compose::SignalBus Bus;
  game::TutorialState Tutorial;
  client::ZxAnalyticsWrapper Zx;
  RecordingCountly Countly;
  std::vector<std::string> Logged;
  // The callback writes to Logged, so it is declared below that vector and is destroyed before it.
  engine::Subscription Listening =
      engine::OnLog([this](const engine::LogLine& line) { Logged.push_back(line.Text); });
  // Declared last and so destroyed first, while the bus, the scheduler, the tutorial state and the
  // two clients above still exist.
  std::unique_ptr<events::AbstractAnalytic> Service;
};

signals::SignalAd Video(EAdState state) {
  // The response holds two traps: a "type" that clashes with the advert's own and an "absent"
  // without a value. The expected texts keep "type: video", leave "absent" out and take over the
  // revenue of 0.5.
  return {.AdPlace = core::AdPlace{"Hint"},
          .AdType = core::EAdType::Video,
          .State = state,
          .SdkType = core::ESdkType::Emulator,
          .AdResponse = {{"type", "own"}, {"absent", {}}, {"revenue", 0.5}},
          .Duration = 2.5};
}

TEST_F(AdaptersTest, EachServiceHearsOfAdvertsInItsOwnWay) {
  const std::string watched = "type: video, state: Complete, sdk: Emulator, place: Hint, revenue: 0.5";
  const std::string failed =
      "type: interstitial, state: FailToPlay, error: broken, networkOrHttpError: False, "
      "sdk: Emulator";
  // Fires one watched video and one interstitial that failed to play, so that a service shows how
  // it treats both. The second has no place, response or duration, and these must not appear as
  // empty entries.
  const auto show = [this] {
    Bus.Fire(Video(EAdState::Complete));
    Bus.Fire(signals::SignalAd{.AdType = core::EAdType::Interstitial,
                               .State = EAdState::FailToPlay,
                               .SdkType = core::ESdkType::Emulator,
                               .Error = "broken",
                               .NetworkOrHttpError = false});
  };
  Reporter bare;
  Tell<AppMetricaInitializer, AppMetricaAnalytics>(
      engine::compose::Named<"AppMetrica", IEventReporter>(bare));
  show();
  // AppMetrica gets the impression by name only, and the details follow in the "ad" event.
  // Facebook, tested next, receives the same details with both events.
  EXPECT_THAT(bare.Told,
              ElementsAre("ad.impression.vast", "ad " + watched + ", duration: 2.5", "ad " + failed));

  Reporter full;
  Tell<FacebookInitializer, FacebookAnalytics>(full);
  show();
  EXPECT_THAT(full.Told, ElementsAre("ad.impression.vast " + watched + ", duration: 2.5",
                                     "ad " + watched + ", duration: 2.5", "ad " + failed));

  TellCountly();
  show();
  // Countly hears of the impression alone: there is no general "ad" event, and the failed
  // interstitial leaves no trace. The duration travels beside the segments and not among them.
  EXPECT_THAT(
      Countly.Calls,
      ElementsAre("Event ad.impression.vast type=video;state=Complete;sdk=Emulator;place=Hint;revenue=0.5, "
                  "numbered: True, count: 1, sum: 0, duration: 2.5"));

  TellZx();
  show();
  // The failure is recorded under a key of its own, made from the impression's key and the state
  // in lower case. With no duration known, the text after "dur: " stays empty.
  EXPECT_THAT(
      ZxTold(),
      ElementsAre("RecordEventAsync, key: ad.impression.vast, segments: "
                  "type=video;state=Complete;sdk=Emulator;place=Hint;revenue=0.5, count: 1, sum: 0, dur: 2.5",
                  "RecordEventAsync, key: ad.impression.vast.failtoplay, segments: "
                  "type=interstitial;state=FailToPlay;error=broken;networkOrHttpError=False;sdk=Emulator, "
                  "count: 1, sum: 0, dur: "));
}

TEST_F(AdaptersTest, AnEventCarriesItsSumToServicesThatAddUp) {
  // The price of 30 is expected twice, as a parameter and as the value to sum.
  const signals::SignalContainerExpand expand{.AddedSlots = 2, .TotalSlots = 12, .Price = 30};
  Reporter reporter;
  Tell<FacebookInitializer, FacebookAnalytics>(reporter);
  Bus.Fire(expand);
  ASSERT_EQ(reporter.Told.size(), 1u);
  // Only the two ends of the line are compared, so parameters between the added slots and the
  // price may change without breaking this test.
  EXPECT_THAT(reporter.Told[0], testing::AllOf(testing::StartsWith("container_expand added_slots: 2"),
                                               testing::EndsWith("price: 30, tutorial: False sum 30")));
  // Four items are a count and not a price, so the line must end after the tutorial flag with no
  // sum behind it.
  Bus.Fire(signals::SignalTakeCraftedItem{.ItemCount = 4});
  EXPECT_THAT(reporter.Told.back(), testing::EndsWith("item_count: 4, tutorial: False"));
  TellZx();
  Bus.Fire(expand);
  Bus.Fire(signals::SignalRevive{});
  // An event without a price leaves the sum empty for this client. It does not turn into 0, which
  // would read as a real amount.
  EXPECT_THAT(ZxTold(), ElementsAre(testing::EndsWith("price=30;tutorial=False, count: 1, sum: 30, dur: "),
                                    testing::EndsWith("tutorial=False, count: 1, sum: , dur: ")));
}

TEST_F(AdaptersTest, CoinsAreCountedWhenTheLessonsAreOverAndTheirSourceHasAName) {
  TellZx();
  // Four combinations of lessons and source are fired, yet one record is expected: that of "Quest"
  // with the lessons over.
  for (const bool isTutorial : {true, false})
    for (const char* source : {"", "Quest"}) {
      Tutorial.IsTutorial = isTutorial;
      Bus.Fire(signals::SignalChangeVirtualCurrencyBalance{"Coins", 5, {source, "Daily"}});
    }
  EXPECT_THAT(ZxTold(), ElementsAre("RecordChangeVirtualCurrencyBalance, virtualCurrency: Coins, delta: 5, "
                                    "source: Quest, sourceArgument: Daily"));
}

// The calls add up through the test, since the list is not cleared. The first revival is
// swallowed, the advert makes one call even during the lessons, and the revival after them makes
// the second.
TEST_F(AdaptersTest, CountlyHearsNoEventsOfTheLessonsButAdverts) {
  TellCountly();
  Tutorial.IsTutorial = true;
  Bus.Fire(signals::SignalRevive{});
  EXPECT_THAT(Countly.Calls, IsEmpty());
  Bus.Fire(Video(EAdState::Complete));
  EXPECT_EQ(Countly.Calls.size(), 1u);
  Tutorial.IsTutorial = false;
  Bus.Fire(signals::SignalRevive{});
  EXPECT_EQ(Countly.Calls.size(), 2u);
}

TEST_F(AdaptersTest, ThePlayersPropertiesFollowTheCallsThatChangeThem) {
  TellZx();
  // The property takes the result of the call and not its argument: 100 goes in, 120 comes back,
  // and 120 is told.
  Call(marks::SetUserProperty, "Coins", {100}, 120);
  EXPECT_THAT(ZxTold(), ElementsAre("Set, key: Coins, value: 120"));
  // Without a result there is no new value to tell, so the property is left alone.
  Call(marks::SetUserProperty, "Coins", {100});
  EXPECT_THAT(ZxTold(), IsEmpty());
  // Here the value comes from the argument. The change is saved at once and is also recorded as an
  // event.
  Call(marks::UpdateUsername, "", {"Nomad"});
  EXPECT_THAT(ZxTold(), ElementsAre("Set, key: Username, value: Nomad", "SaveAsync",
                                    "RecordEventAsync, key: change_username"));
  // A call with a second argument does not count as a change of name, so neither the property nor
  // the event may appear.
  Call(marks::UpdateUsername, "", {"Nomad", 2});
  EXPECT_THAT(ZxTold(), IsEmpty());

  Reporter reporter;
  Tell<AppMetricaInitializer, AppMetricaAnalytics>(
      engine::compose::Named<"AppMetrica", IEventReporter>(reporter));
  // This service has no properties to set, so only the event remains of the same call.
  Call(marks::UpdateUsername, "", {"Nomad"});
  EXPECT_THAT(reporter.Told, ElementsAre("change_username"));
}

// Offers one member for each kind of operand: a whole number, a fraction and a list. The types
// matter, as the Zx handler takes Level for Max but refuses Height.
struct LevelUp {
  std::int64_t Level = 3;
  double Height = 2.5;
  Value Found = Value::List{"Axe", "Map"};
};

TEST_F(AdaptersTest, MembersOfASignalChangeThePlayersPropertiesInTenWays) {
  using enum UserCustomPropertyOperationType;
  const engine::compose::TypeInfo& levelUp = engine::compose::TypeInfoOf<LevelUp>;
  const LevelUp signal;
  UserCustomPropertyUpdaters updaters;
  // Seven operations work on a number and three on a list, so the ten are spread over two members.
  // The expected calls come in the order in which they were added.
  for (const auto operation : {Set, SetOnce, Increment, IncrementBy, Multiply, Max, Min})
    updaters.Add(&LevelUp::Height, "Height", operation);
  for (const auto operation : {Push, PushUnique, Pull}) updaters.Add(&LevelUp::Found, "Found", operation);
  // The signal is passed as a bare pointer with its type description, so the two must belong
  // together. Increment is told without a value, since it has no operand, and a list is joined
  // with commas.
  CountlyUserPropertyUpdateHandler(Countly, updaters).HandleSignal({levelUp, &signal});
  EXPECT_THAT(Countly.Calls,
              ElementsAre("Set Height 2.5", "SetOnce Height 2.5", "Increment Height",
                          "IncrementBy Height 2.5", "Multiply Height 2.5", "Max Height 2.5", "Min Height 2.5",
                          "Push Found Axe,Map", "PushUnique Found Axe,Map", "Pull Found Axe,Map"));

  ZxAnalyticsUserPropertyUpdateHandler(
      Zx, UserCustomPropertyUpdaters().Add(&LevelUp::Level, "Level", Max).Add(&LevelUp::Found, "Found", Push))
      .HandleSignal({levelUp, &signal});
  // Two updaters were given but one line is expected: the push of a list does not reach this
  // client.
  EXPECT_THAT(ZxTold(), ElementsAre("Max, key: Level, value: 3"));
  ZxAnalyticsUserPropertyUpdateHandler refusing(Zx,
                                                UserCustomPropertyUpdaters().Add(&LevelUp::Height, "H", Max));
  // The mistake shows when a signal is handled and not when the updater is added, so building the
  // handler outside the expectation is fine.
  EXPECT_THROW(refusing.HandleSignal({levelUp, &signal}), engine::ArgumentError);
}

TEST_F(AdaptersTest, AFinishedMatchIsToldWithItsRewards) {
  // Most fields are left unset on purpose and must still be written, as zeros. The combat event
  // becomes an entry of its own at the end, "firstBlood=1".
  const signals::SignalGameOver over{
      .GameOverData = {.MapName = "Dunes",
                       .RewardXp = 0,
                       .RewardCoins = 7,
                       .GameResult = core::profile::EGameResult::Win,
                       .CombatEvents = {{core::profile::ECombatEvent::FirstBlood, 1}},
                       .Duration = 60}};
  const std::string segment =
      "map=Dunes;result=Win;eliminations=0;rank=0;score=0;coins=7;xp=0;popLDownCount=0;"
      "popLUpCount=0;popularLevel=0;playerLevel=0;maxFps=0;avgFps=0;roundTime=0;firstBlood=1";
  TellCountly();
  Bus.Fire(over);
  // One signal leads to three calls in this order: the event, the coins added to the player's
  // property, and the report. The reward of 0 xp makes no increment, while the 7 coins do.
  EXPECT_THAT(Countly.Calls,
              ElementsAre("Event game_ended " + segment + ", numbered: True, count: 1, sum: 0, duration: 60",
                          "IncrementBy Coins 7", "ReportAll"));
}

TEST_F(AdaptersTest, WindowsAreToldWithTheirNames) {
  Reporter reporter;
  Tell<AppMetricaInitializer, AppMetricaAnalytics>(
      engine::compose::Named<"AppMetrica", IEventReporter>(reporter));
  Bus.Fire(signals::SignalWindowOpened{"Bag"});
  // There is no window behind the null pointer, so the name in the report must come from the
  // signal.
  Bus.Fire(signals::SignalCloseWindow{nullptr, "Bag"});
  EXPECT_THAT(reporter.Told, ElementsAre("openview view: Bag", "closeview view: Bag"));

  Tell<EngineAnalyticsInitializer, EngineAnalytics>(
      engine::compose::Named<"EngineAnalytics", IEventReporter>(reporter));
  Bus.Fire(signals::SignalWindowOpened{"Bag"});
  // The same reporter is used again, so a count still at 2 proves two things: the new service
  // ignores windows, and the replaced one no longer listens.
  EXPECT_EQ(reporter.Told.size(), 2u) << "the engine's module does not hear of them";

  ZxAnalyticsViewHandler views(Zx);
  const signals::SignalWindowOpened opened{"Bag"};
  views.HandleSignal({engine::compose::TypeInfoOf<signals::SignalWindowOpened>, &opened});
  EXPECT_THAT(ZxTold(), ElementsAre("ReportOpenViewAsync, name: Bag, hasSessionBegunWithView: False"));
}

// A view whose controls the test supplies. It borrows the pointers and hands out those it holds at
// the moment of the call, so they must be set before a handler receives the view.
struct SettingsView : events::IAnalyticable {
  std::string_view ViewName() const override { return "SettingsView"; }
  std::vector<events::AnalyticControl> AnalyticControls() const override {
    // Music is listed twice with different attributes, so one toggle feeds both the settings
    // handler and the UI handler. Volume is a setting only.
    std::vector<events::AnalyticControl> controls{{"Music", Music, events::SettingsAttribute{"music"}},
                                                  {"Volume", Volume, events::SettingsAttribute{"volume"}},
                                                  {"Music", Music, events::UiEventAttribute{"mute"}}};
    if (Broken) controls.push_back({"Play", Broken, events::SettingsAttribute{"play"}});
    return controls;
  }
  engine::canvas::Toggle* Music = nullptr;
  engine::canvas::Slider* Volume = nullptr;
  engine::canvas::Button* Broken = nullptr;
};

TEST_F(AdaptersTest, ChangesOfSettingsAreNumbersAndTogglesAreFlags) {
  engine::canvas::Toggle music;
  engine::canvas::Slider volume;
  SettingsView view;
  view.Music = &music;
  view.Volume = &volume;
  Reporter reporter;
  AppMetricaSaveSettingsHandler settings(reporter);
  AppMetricaUiHandler ui(reporter, *this, Scheduler);
  // The settings handler gets the view before the UI handler does, and the expected lines for the
  // toggle come in that same order.
  settings.HandleAnalyticables({&view});
  ui.HandleAnalyticables({&view});
  music.IsOn.Set(true);
  volume.SetValue(0.5f);
  // A toggle counts as 1 in the settings but as a flag, "True", among the UI events. The slider
  // adds one line only, as it has no UI attribute.
  EXPECT_THAT(reporter.Told, ElementsAre("settings parameter: music, value: 1",
                                         "ui toggle: mute, isOn: True, windows: :Hud:Bag",
                                         "settings parameter: volume, value: 0.5"));
  engine::canvas::Button play;
  // A button has no value to save, so marking it as a setting must be refused as soon as the view
  // is handled.
  view.Broken = &play;
  EXPECT_THROW(CountlySaveSettingsHandler(Countly).HandleAnalyticables({&view}), engine::ArgumentError);
}

}  // namespace
}  // namespace analytics::adapters
