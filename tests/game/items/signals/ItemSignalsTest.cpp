/*
 * Follows signal entities through the item signal systems to the typed records that windows and
 * hints listen to. Each test creates an entity, runs a frame and compares what the listeners wrote
 * into Heard. The last one also runs the action behind a hint's button.
 */
#include "core/signals/MessageSignals.h"
#include "core/signals/WindowSignals.h"
#include "ecs/model/ActionMatcher.h"
#include "ecs/model/ContainerSettings.h"
#include "ecs/model/action/CompleteExpandContainer.h"
#include "ecs/model/game/Capacity.h"
#include "ecs/model/game/ContainerSettings.h"
#include "ecs/model/signal/SignalAddItemInContainer.h"
#include "ecs/model/signal/SignalExecuteActionForCoins.h"
#include "ecs/model/signal/SignalFailAddItemToContainer.h"
#include "game/AddSystems.h"
#include "game/world/SmallWorld.h"

namespace game::items {
namespace {

using testing::ElementsAre;

struct ItemSignalsTest : world::SmallWorld {
  ItemSignalsTest() {
    using namespace signals;
    Listen<SignalAddItemInContainer>(
        [](const auto& added) { return std::to_string(added.AddedCount) + " added"; });
    Listen<SignalFailAddItemToContainer>([](const auto&) { return "no room"; });
    Listen<SignalActionForCoins>([](const auto& offer) { return offer.Message; });
    Listen<SignalOpenWindow>([](const auto& window) { return window.Type->Name; });
    // Keeps the button's action, so a test can press it later by calling Offer.
    Listen<SignalDisplayHint>([this](const auto& hint) {
      Offer = hint.ExecuteAction;
      return hint.ButtonText;
    });
    // Comes after the listeners, so the record types are declared and heard before the first frame
    // runs.
    AddItemSignalSystems(Systems);
    Begin();
  }

  template <class Record, class Note>
  void Listen(Note note) {
    // A record type is declared before it is subscribed to.
    Signals.Declare<Record>();
    _heard.Add(Signals.On<Record>([this, note](const Record& record) { Heard.emplace_back(note(record)); }));
  }

  std::vector<std::string> Heard;
  std::function<void()> Offer;

 private:
  // Declared last, so it is destroyed before Heard and Offer, which the listeners write to.
  engine::streams::Subscriptions _heard;
};

TEST_F(ItemSignalsTest, EachRecordIsFiredOnce) {
  Signal.CreateEntity().AddSignalAddItemInContainer(signals::SignalAddItemInContainer{.AddedCount = 3});
  RunFrame();
  // The second frame would add another line to Heard if the entity outlived the first.
  RunFrame();
  EXPECT_THAT(Heard, ElementsAre("3 added"));
  EXPECT_EQ(Signal.Count(), 0);
}

TEST_F(ItemSignalsTest, AnOfferIsKnownBeforeItsWindowOpens) {
  Signal.CreateEntity().AddSignalExecuteActionForCoins(
      signals::SignalActionForCoins{{.Message = "Open it?"}});
  RunFrame();
  // The order matters: the window needs the offer's data by the time it opens.
  EXPECT_THAT(Heard, ElementsAre("Open it?", testing::HasSubstr("ActionForCoinsWindow")));
}

TEST_F(ItemSignalsTest, AFullBagMayGrow) {
  // Starts with 4 slots and may gain 2 for adverts, so at 6 no further slot is offered.
  ecs::GameEntity& bag = game::CreateInventory(
      Game, Uids, {}, {.StartCapacity = 4, .MaxSlotsForAd = 2, .AddSlotsForCoinsPrice = 5});
  const auto fail = [&](bool isInventory) {
    Heard.clear();
    Signal.CreateEntity().AddSignalFailAddItemToContainer(
        signals::SignalFailAddItemToContainer{.IsInventory = isInventory});
    RunFrame();
    return Heard;
  };
  EXPECT_THAT(fail(false), ElementsAre("no room"));
  // Expansion is offered for the bag alone; another full container gets just the failure.
  EXPECT_THAT(fail(true), ElementsAre("no room", "EXPAND"));
  bag.ReplaceCapacity(6);
  EXPECT_THAT(fail(true), ElementsAre("no room"));

  // Offer still holds the action from the second call, since the third brought no hint. It asks
  // for one more slot through an action entity.
  Offer();
  const auto& expansion =
      Action.GetGroup(ecs::ActionMatcher::CompleteExpandContainer()).Single()->completeExpandContainer();
  EXPECT_EQ(expansion.ContainerUid, bag.uid().Value);
  EXPECT_EQ(expansion.AddNewSlots, 1);
}

}  // namespace
}  // namespace game::items
