/*
 * Checks what each service is told when a signal is fired or a marked call returns. The fixture's
 * bus carries the signal to an AbstractAnalytic, whose RecordingHandler turns it into a line of
 * text in the shared Lines, and the tests compare that line with the one expected. Signals must be
 * declared on the bus before a dispatcher is started and the signal fired. The last two tests need
 * no bus: they build small event tables and question them directly.
 */
#include "analytics/events/AEventHandler.h"

#include <gtest/gtest.h>

#include "analytics/events/AbstractAnalytic.h"
#include "analytics/events/RecordingHandler.h"
#include "core/proxies/MarksOfCalls.h"
#include "core/signals/SpinnerSignals.h"
#include "core/signals/TutorialSignals.h"
#include "engine/base/Errors.h"
#include "engine/base/Log.h"
#include "game/building/DoPlacementResponse.h"
#include "game/items/CraftResponse.h"
#include "game/items/CraftSignals.h"
#include "game/world/GameSignals.h"
#include "quests/DailyQuestSignals.h"

namespace analytics::events {
namespace {

using namespace signals;
using engine::describe::Operation;
using engine::describe::Value;
using enum Services;

struct AEventHandlerTest : testing::Test {
  AEventHandlerTest() {
    Bus.Declare<SignalProxyBefore>();
    Bus.Declare<SignalProxyAfter>();
    // The signals come from the event table itself, so one that is added there for the game is
    // declared here too.
    for (const auto* signal : GameEvents().SignalsOf(ReportedIn::Game)) Bus.Declare(*signal, {});
  }

  // What the service is told of it; nothing for no event.
  std::string Hear(Services service, const auto& signal) {
    // Without this, an event that the service does not hear would return the line of the call
    // before.
    Lines.clear();
    AbstractAnalytic dispatcher({}, Bus, ReportedIn::Game);
    dispatcher.AddHandler(std::make_unique<RecordingHandler>(service, Tutorial, Lines)).Init();
    Bus.Fire(signal);
    // The first line alone is returned, so a second event from the same signal would not show
    // here.
    return Lines.empty() ? "" : Lines.front();
  }
  // Plays the end of a marked call: the event becomes the key of the ReportEvent mark, the
  // arguments and result are wrapped in a message, and Hear fires it as SignalProxyAfter.
  std::string HearCall(Services service, std::string_view event, std::vector<Value> arguments, Value result) {
    const Operation operation{"Call", {}, {{.For = core::proxies::marks::ReportEvent, .Key = event}}};
    const core::proxies::ReturnMessage message{{operation, std::move(arguments)}, std::move(result)};
    return Hear(service, SignalProxyAfter{message});
  }

  engine::compose::SignalBus Bus;
  game::TutorialState Tutorial;
  std::vector<std::string> Lines;
};

TEST_F(AEventHandlerTest, EachServiceHearsWhatTheTableHasForIt) {
  const SignalTakeAllItemsFromContainer chest{.RewardX2 = true};
  EXPECT_EQ(Hear(AppMetrica, chest), "take_items_drop_con reward_x2: True, tutorial: False numbered");
  EXPECT_EQ(Hear(Engine, chest), "");
  EXPECT_EQ(Hear(Zx, chest), "");

  // A blow that does not kill is no event. Once EnemyKilled is set, both services hear kill_enemy,
  // but only the line for Zx carries enemy_killed.
  SignalDealDamageEnemy blow{.WeaponType = ecs::ObjectType::Axe, .EnemyType = ecs::EEnemyType::Beetle};
  EXPECT_EQ(Hear(Zx, blow), "");
  blow.EnemyKilled = true;
  EXPECT_EQ(Hear(AppMetrica, blow), "kill_enemy weapon_type: Axe, enemy_type: Beetle, tutorial: False");
  EXPECT_EQ(Hear(Zx, blow),
            "kill_enemy weapon_type: Axe, enemy_type: Beetle, enemy_killed: True, tutorial: False");

  const SignalSpinCompleted spin{ecs::ERewardType::Experience, 5, core::SpinType::Ads, 2.5};
  // The first 37 characters end just before the last letter of "Experience", so the rest of this
  // line is left unchecked. The point is the key: reward_type here, rewardType for Countly below.
  EXPECT_EQ(Hear(AppMetrica, spin).substr(0, 37), "spin_completed reward_type: Experienc");
  EXPECT_EQ(Hear(Countly, spin),
            "spin_completed rewardType: Experience, amount: 5, spinType: Ads, duration: 2.5, "
            "tutorial: False duration 2.5");
  EXPECT_EQ(Hear(Zx, spin), "");
}

// The empty second member of the tutorial step leaves no key between type and step_name. The 30
// coins come out both as the field "coins: 30" and as the extra "sum 30".
TEST_F(AEventHandlerTest, AnAbsentMemberIsLeftOutAndASumIsToldTwice) {
  Tutorial.IsTutorial = true;
  EXPECT_EQ(Hear(Zx, SignalTutorialStepComplete{"Land", {}, "Look"}),
            "tutorial_step_complete type: Land, step_name: Look, tutorial: True");
  EXPECT_EQ(Hear(Zx, SignalClaimQuest{.QuestIndex = 2,
                                      .ConditionType = core::settings::EQuestConditionType::CollectItems,
                                      .ClaimType = quests::EDailyQuestClaimType::X2,
                                      .Coins = 30}),
            "quest_claim quest_index: 2, quest_type: VideoAd, condition_type: CollectItems, claim_type: X2, "
            "coins: 30, tutorial: True sum 30 numbered");
}

TEST_F(AEventHandlerTest, CallsAreToldByTheirResultsOrArguments) {
  game::items::CraftResponse craft{.SlotIndex = 1,
                                   .StationType = ecs::StationType::Furnace,
                                   .ItemType = ecs::ObjectType::Plank,
                                   .ItemCount = 2};
  // Holds craft by reference and converts it anew on each call, so the change of Success below
  // reaches the second message.
  const auto hear = [&] { return HearCall(Zx, "craft_item", {}, engine::describe::ToValue(craft)); };
  EXPECT_EQ(hear(), "") << "it has failed";
  craft.Success = true;
  // A zero is not an absent value: the price that was never set is told as "price: 0" and again as
  // "sum 0".
  EXPECT_EQ(hear(),
            "craft_item slot_index: 1, station_type: Furnace, item_type: Plank, item_count: 2, price: 0, "
            "tutorial: False sum 0 numbered");

  const game::building::DoPlacementResponse placement{ecs::ObjectType::Bed, 1, 0, -2, true};
  const Value placed = engine::describe::ToValue(placement);
  // The same result is an event for Engine and nothing for Zx, so the choice lies in the table and
  // not in the message.
  EXPECT_EQ(HearCall(Engine, "place_object", {}, placed),
            "place_object object_type: Bed, placeX: 1, placeY: 0, placeZ: -2, tutorial: False");
  EXPECT_EQ(HearCall(Zx, "place_object", {}, placed), "");

  // The result is empty here, and the spin type is taken from the arguments of the call.
  EXPECT_EQ(HearCall(Countly, "run_spin", {engine::describe::ToValue(core::SpinType::Free)}, {}),
            "run_spin spinType: Free, tutorial: False");
}

TEST_F(AEventHandlerTest, AHandlerThatFailsHarmsNeitherTheGameNorOthers) {
  struct Failing : IAnalyticHandler {
    void HandleSignal(const AnySignal&) override { throw engine::Error("no disk"); }
  };
  AbstractAnalytic dispatcher({}, Bus, ReportedIn::Game);
  // The failing handler is added first, so the recording one is reached only if the error of the
  // first is caught between them.
  dispatcher.AddHandler(std::make_unique<Failing>())
      .AddHandler(std::make_unique<RecordingHandler>(Zx, Tutorial, Lines))
      .Init();
  // Errors may have been logged before this test, so only the growth of the count is compared.
  const int errors = engine::LoggedErrorCount();
  Bus.Fire(SignalGameStart{});
  EXPECT_EQ(engine::LoggedErrorCount(), errors + 1);
  EXPECT_EQ(Lines.size(), 1u);

  dispatcher.Dispose();
  // After Dispose the signal is still fired, but Lines stays at one entry because nobody listens
  // for the dispatcher.
  Bus.Fire(SignalGameStart{});
  EXPECT_EQ(Lines.size(), 1u);
}

TEST(EventTableTest, RefusesAnEventWithAKeyTwice) {
  struct Shot {
    int Hits = 0;
    int Misses = 0;
  };
  EventTable table;
  // Two fields share the key "count", which is allowed because no service receives both: Zx gets
  // the hits and Countly the misses.
  table.Signal<Shot>("shot", Zx | Countly)
      .Field(&Shot::Hits, "count", Zx)
      .Field(&Shot::Misses, "count", Countly);
  EXPECT_NO_THROW(table.Check());

  EventTable faulty;
  // A single field is enough for a clash here, since "tutorial" is the key that ends the
  // parameters of the events above.
  faulty.Signal<Shot>("shot", Zx | Countly).Field(&Shot::Hits, "tutorial", Countly);
  EXPECT_THROW(faulty.Check(), engine::Error);
}

TEST(EventTableTest, MarksASignalOnceAndKnowsTheEventOfEachCall) {
  EventTable table;
  table.Signal<SignalPauseGame>("game_paused", Zx);
  // The signal is already in the table by its event, and marking it must not list it a second
  // time, or it would be followed twice.
  table.Mark<SignalPauseGame>(ReportedIn::Game);
  EXPECT_EQ(table.SignalsOf(ReportedIn::Game).size(), 1u);

  table.Method({{.Event = "ring"}}, Zx);
  // An event that is known but not meant for the service gives an empty answer, while a name that
  // no entry has, such as "rign", throws.
  EXPECT_TRUE(table.FindMethod("ring", Zx));
  EXPECT_FALSE(table.FindMethod("ring", Countly));
  EXPECT_THROW(table.FindMethod("rign", Zx), engine::ArgumentError);
}

}  // namespace
}  // namespace analytics::events
