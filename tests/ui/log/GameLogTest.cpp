/*
 * Fires game signals and checks the words that GameLog and GameNotifications make of them. Both
 * send their result on as further signals, which the fixture hears and collects in Said. Tell ties
 * the two ends together: it empties Said, fires one signal and returns what was collected
 * meanwhile, so the answer has to arrive before Fire returns. GameLog speaks between Configure and
 * Dispose and is silent before and after.
 */
#include <gmock/gmock.h>
#include <gtest/gtest.h>

#include "core/settings/SteadySettings.h"
#include "core/signals/MessageSignals.h"
#include "ecs/model/ContainerSignals.h"
#include "engine/compose/Container.h"
#include "game/world/GameSignals.h"
#include "ui/log/GameLog.h"
#include "ui/log/GameNotifications.h"

namespace ui::log {
namespace {

using namespace signals;
using ecs::ObjectType;

struct GameLogTest : testing::Test {
  GameLogTest() {
    Signals.Declare<SignalAddItemInContainer>();
    Signals.Declare<SignalRemoveItemFromContainer>();
    Signals.Declare<SignalFailAddItemToContainer>();
    Signals.Declare<SignalToolRequired>();
    Signals.Declare<SignalContainerExpand>();
    Signals.Declare<SignalNoFuelInBalloon>();
    Signals.Declare<SignalDealDamageEnemy>();
    Signals.Declare<SignalEnterLocation>();
    Signals.Declare<SignalDisplayLog>();
    Signals.Declare<SignalShowNotification>();
    core::settings::SteadySettings().BindTo(Scene);
    Scene.Instance(Signals);
    Scene.Single<GameLog>().As<GameLog, engine::compose::IDisposable>();
    Scene.Single<GameNotifications>().As<GameNotifications, engine::compose::IDisposable>();
    // Text is appended, not replaced, so a line sent twice for one signal shows up as doubled
    // text.
    _heard.Add(Signals.On<SignalDisplayLog>([this](const auto& line) {
      Said += line.Message + (line.Icon.empty() ? "" : " (" + line.Icon + ")");
    }));
    _heard.Add(Signals.On<SignalShowNotification>([this](const auto& news) { Said += news.Message; }));
  }
  template <class Signal>
  std::string Tell(const Signal& signal) {
    Said.clear();
    Signals.Fire(signal);
    return Said;
  }

  engine::compose::SignalBus Signals;
  engine::compose::Container Scene{"a test"};
  std::string Said;

 private:
  // Declared last and so destroyed first: the subscriptions are gone before Said, to which the
  // listeners write, and before the bus.
  engine::streams::Subscriptions _heard;
};

TEST_F(GameLogTest, TellsWhatConcernsThePlayer) {
  const SignalAddItemInContainer apples{
      .ObjectType = ObjectType::Apple, .AddedCount = 3, .IsInventory = true};
  EXPECT_EQ(Tell(apples), "") << "not before it is asked to";
  Scene.Get<GameLog>().Configure();
  Scene.Get<GameLog>().Configure();  // as a new game does; there is still one line for each signal
  EXPECT_EQ(Tell(apples), "+3 Apple (Apple)");

  // The two copies differ from apples in one field, so each silence has a single cause.
  SignalAddItemInContainer other = apples;
  other.IsInventory = false;
  EXPECT_EQ(Tell(other), "");
  other = apples;
  other.Source = ecs::ItemToContainerSource::DiaryReward;
  EXPECT_EQ(Tell(other), "");

  SignalRemoveItemFromContainer planks{
      .ObjectType = ObjectType::Plank, .RemovedCount = 2, .IsInventory = true};
  EXPECT_EQ(Tell(planks), "-2 Plank (Plank)");
  planks.Source = ecs::ItemFromContainerSource::Placement;
  EXPECT_EQ(Tell(planks), "");

  EXPECT_THAT(Tell(SignalFailAddItemToContainer{.IsInventory = true}), testing::HasSubstr("bag is full"));
  // Without the inventory flag the same signal gives no line.
  EXPECT_EQ(Tell(SignalFailAddItemToContainer{}), "");
  EXPECT_EQ(Tell(SignalToolRequired{ObjectType::Axe}), "You need this: Axe (Axe)");
  EXPECT_EQ(Tell(SignalContainerExpand{.AddedSlots = 1, .IsInventory = true}), "Bag slots: +1");
  EXPECT_EQ(Tell(SignalContainerExpand{.AddedSlots = 1}), "");
  EXPECT_EQ(Tell(SignalNoFuelInBalloon{}), "The burner has no fuel. Burn logs from the sand.");
  // 12.7 is rounded to 13, not cut to 12.
  EXPECT_EQ(Tell(SignalDealDamageEnemy{.Damage = 12.7f}), "Hit: 13");

  Scene.Get<GameLog>().Dispose();
  EXPECT_EQ(Tell(apples), "");
}

TEST_F(GameLogTest, AnnouncesPlacesThatHaveSomethingToSay) {
  Scene.Get<GameNotifications>().Configure();
  const SignalEnterLocation hollow{ecs::Uid(1), "Oasis_first", "Palm Hollow."};
  EXPECT_EQ(Tell(hollow), "Palm Hollow.");
  EXPECT_EQ(Tell(hollow), "") << "the player was only at his balloon";
  // This place brings no message, yet it counts as the last one entered, so the hollow is
  // announced again afterwards.
  EXPECT_EQ(Tell(SignalEnterLocation{ecs::Uid(2), "Oasis_module_1"}), "");
  EXPECT_EQ(Tell(hollow), "Palm Hollow.");
}

}  // namespace
}  // namespace ui::log
