/*
 * Checks the requests that act on containers: adding, splitting, selecting, expanding, taking
 * everything, doubling and giving rewards. A test fills containers through the helpers of
 * ContainersWorld, creates a request in the Action context or calls the service, and runs a frame.
 * It then compares Contents, which prints the slots from left to right with "-" for an empty one,
 * and the texts the listeners gathered in Heard. Offers to pay with an advert or coins wait as
 * signal entities until a test calls their ExecuteAction. The bag starts with four slots, and
 * several expectations depend on that.
 */
#include "core/signals/MessageSignals.h"
#include "core/signals/WindowSignals.h"
#include "ecs/model/ContainerSettings.h"
#include "ecs/model/SignalMatcher.h"
#include "ecs/model/action/AddAllRewardsInContainer.h"
#include "ecs/model/action/ExpandContainer.h"
#include "ecs/model/action/SelectItemInContainer.h"
#include "ecs/model/action/SplitItemInContainer.h"
#include "ecs/model/action/TakeAllItemsFromContainer.h"
#include "ecs/model/action/TakeDoubleItemsFromContainer.h"
#include "ecs/model/game/Capacity.h"
#include "ecs/model/game/Coins.h"
#include "ecs/model/game/ContainerSettings.h"
#include "ecs/model/game/Durability.h"
#include "ecs/model/signal/SignalAddItemInContainer.h"
#include "ecs/model/signal/SignalCompleteContainerExpand.h"
#include "ecs/model/signal/SignalExecuteActionForAdsOrCoins.h"
#include "ecs/model/signal/SignalFailAddItemToContainer.h"
#include "ecs/model/signal/SignalSplitItemInContainer.h"
#include "engine/base/Log.h"
#include "game/items/ActionExtensions.h"
#include "game/items/CraftSignals.h"
#include "game/items/containers/ContainersWorld.h"
#include "game/items/containers/Stacks.h"
#include "game/world/GameSignals.h"

namespace game::items {
namespace {

using ecs::CompleteActionSourceType;
using ecs::ObjectType;
using ecs::SignalMatcher;
using testing::ElementsAre;

struct ContainerRequestsTest : ContainersWorld {
  ContainerRequestsTest() {
    _heard.Add(
        Signals.On<signals::SignalAlert>([this](const auto& alert) { Heard.push_back(alert.Message); }));
    // Received without being recorded, so an opened window leaves no text in Heard.
    _heard.Add(Signals.On<signals::SignalOpenWindow>([](const auto&) {}));
    _heard.Add(Signals.On<signals::SignalTakeAllItemsFromContainer>([this](const auto& taken) {
      // Doubling is tested first, because a doubled crate is a drop container as well and would
      // otherwise read as merely emptied.
      Heard.push_back(taken.RewardX2          ? "took it twice"
                      : taken.IsDropContainer ? "emptied the crate"
                                              : "took all");
    }));
    _heard.Add(Signals.On<signals::SignalChangeVirtualCurrencyBalance>(
        [this](const auto& change) { Heard.push_back(change.Source.Name + " " + change.Source.Argument); }));
  }

  // Runs the frame itself, so the request and its callbacks are finished on return, together with
  // whatever else was waiting.
  void Add(ObjectType type, int count, std::optional<int> slotSize = {}) {
    CreateAddItemInContainer(Action, {.ObjectType = type,
                                      .Count = count,
                                      .ContainerUid = Bag,
                                      .Source = ecs::ItemToContainerSource::Loot,
                                      .SuccessAction = [this](ecs::Uid) { Heard.push_back("added"); },
                                      .FailAction = [this] { Heard.push_back("failed"); },
                                      .MaxItemCountInSlot = slotSize});
    RunFrame();
  }
  // The limit is the sum of both numbers: 20 and 10 allow 30 slots. Each container also gets a
  // price of 30 coins.
  void MakeExpandable(ecs::Uid container, int start, int more) {
    Game.GetEntityWithUid(container)->ReplaceContainerSettings(
        ecs::ContainerSettings{.StartCapacity = start, .MaxSlotsForAd = more, .AddSlotsForCoinsPrice = 30});
  }
  // The offer that waits for the player, or null.
  const signals::SignalVideoAdOrCoins* Offer() {
    // Single() gives null when there is no offer. The result points into the signal entity, so it
    // is fetched anew rather than kept across frames.
    ecs::SignalEntity* offer = Signal.GetGroup(SignalMatcher::SignalExecuteActionForAdsOrCoins()).Single();
    return offer ? &offer->signalExecuteActionForAdsOrCoins().Value : nullptr;
  }
  // Hands over the texts and empties the list, so each expectation covers only what came since the
  // previous call.
  std::vector<std::string> HeardSince() { return std::exchange(Heard, {}); }
  int Coins() { return Player->coins().Value; }

  std::vector<std::string> Heard;

 private:
  // Declared after Heard, and so destroyed before it, because the callbacks write there.
  engine::streams::Subscriptions _heard;
};

TEST_F(ContainerRequestsTest, AnAddRequestTellsWhetherThereWasRoom) {
  // A request for nothing is consumed without calling either callback.
  Add(ObjectType::Wood, 0);
  EXPECT_THAT(HeardSince(), ElementsAre());

  // Seven pieces at five to a slot need two stacks, yet success is reported once and the signal
  // carries the whole 7.
  Add(ObjectType::Wood, 7, 5);
  EXPECT_EQ(Contents(Bag), "Wood:5 Wood:2 - -");
  EXPECT_THAT(HeardSince(), ElementsAre("added"));
  const signals::SignalAddItemInContainer& added =
      Signal.GetGroup(SignalMatcher::SignalAddItemInContainer()).Single()->signalAddItemInContainer().Value;
  EXPECT_EQ(added.AddedCount, 7);
  EXPECT_EQ(added.Source, ecs::ItemToContainerSource::Loot);
  EXPECT_TRUE(added.IsInventory);

  // One too many: 3 fit on the second stack and 5 in each of the two free slots, 13 in all.
  // Nothing is added, and the failure names the full 14.
  Add(ObjectType::Wood, 14, 5);
  EXPECT_EQ(Contents(Bag), "Wood:5 Wood:2 - -");
  EXPECT_THAT(HeardSince(), ElementsAre("failed"));
  EXPECT_EQ(Signal.GetGroup(SignalMatcher::SignalFailAddItemToContainer())
                .Single()
                ->signalFailAddItemToContainer()
                .Value.Count,
            14);
  EXPECT_EQ(Action.Count(), 0) << "each request counts once";
}

TEST_F(ContainerRequestsTest, ARequestForAMissingContainerIsLogged) {
  const int errors = engine::LoggedErrorCount();
  // Both requests run in the same frame, so the one that fails must not keep the stone from
  // arriving.
  CreateAddItemInContainer(Action,
                           {.ObjectType = ObjectType::Wood, .Count = 1, .ContainerUid = ecs::Uid(999)});
  Add(ObjectType::Stone, 1);
  EXPECT_EQ(Contents(Bag), "Stone:1 - - -");
  EXPECT_EQ(engine::LoggedErrorCount(), errors + 1);
}

TEST_F(ContainerRequestsTest, CoinsGoIntoThePurse) {
  // Coins for the bag become a balance and take no slot. The announcement joins the name of the
  // change and the source of the item.
  Add(ObjectType::Coin, 5);
  EXPECT_EQ(Coins(), 5);
  EXPECT_THAT(HeardSince(), ElementsAre("AddToInventory Loot"));

  const ecs::Uid chest = MakeContainer(1);
  const ecs::Uid box = MakeContainer(1);
  Put(box, 0, ObjectType::Coin, 12);
  // Between two ordinary containers coins travel as a stack; only the bag turns them into a
  // balance.
  Service().MoveItemsFromOneContainerToAnother(box, chest, ecs::ItemToContainerSource::OtherContainer, 1);
  RunFrame();
  EXPECT_EQ(Contents(box) + Contents(chest), "-Coin:12");
  Service().MoveItemsFromOneContainerToAnother(chest, Bag, ecs::ItemToContainerSource::OtherContainer, 1);
  RunFrame();
  // The chest prints "-" and the bag "- - - -", joined without a space. The 12 coins have gone to
  // the 5 already owned.
  EXPECT_EQ(Contents(chest) + Contents(Bag), "-- - - -");
  EXPECT_EQ(Coins(), 17);
  // A single text for both moves: the one from box to chest changed no balance and was not
  // announced.
  EXPECT_THAT(HeardSince(), ElementsAre("MoveToInventory OtherContainer"));
}

TEST_F(ContainerRequestsTest, AStackIsSplitIntoHalves) {
  // The last argument is the limit of the stack, which the half split off must inherit.
  const ecs::Uid stack = Put(Bag, 1, ObjectType::Wood, 7, 9);
  const auto split = [&] {
    Action.CreateEntity().AddSplitItemInContainer(stack, Bag);
    RunFrame();
    return Contents(Bag);
  };
  // The half is rounded down and goes to the first free slot: 7 gives 3 to slot 0 and keeps 4.
  // Next 4 gives 2 to slot 2, and 2 gives 1 to slot 3, which fills the bag.
  EXPECT_EQ(split(), "Wood:3 Wood:4 - -");
  EXPECT_EQ(StackIn(Bag, 0)->capacity().Value, 9);
  EXPECT_EQ(split(), "Wood:3 Wood:2 Wood:2 -");
  EXPECT_EQ(split(), "Wood:3 Wood:1 Wood:2 Wood:1");
  EXPECT_EQ(split(), "Wood:3 Wood:1 Wood:2 Wood:1");
  EXPECT_THAT(HeardSince(), ElementsAre("No free space"));

  // With a slot free again, the single piece left is still not split, and this time there is no
  // talk of space.
  Game.GetEntityWithUid(Bag)->ReplaceCapacity(5);
  EXPECT_EQ(split(), "Wood:3 Wood:1 Wood:2 Wood:1 -") << "half of one is nothing";
  EXPECT_EQ(Signal.GetGroup(SignalMatcher::SignalSplitItemInContainer()).Count(), 4);
}

TEST_F(ContainerRequestsTest, WhatIsTakenInTheSameFrameIsNotSplit) {
  const ecs::Uid stack = Put(Bag, 0, ObjectType::Wood, 4);
  // Three of the four pieces are already promised when the split is handled, so one is left and
  // its half is zero. Counting all four would have opened a second stack.
  Service().RemoveItem(ObjectType::Wood, 3, Bag, ecs::ItemFromContainerSource::Craft);
  Action.CreateEntity().AddSplitItemInContainer(stack, Bag);
  RunFrame();
  EXPECT_EQ(Contents(Bag), "Wood:1 - - -");
}

TEST_F(ContainerRequestsTest, OneStackOfAContainerIsSelected) {
  const ecs::Uid chest = MakeContainer(2);
  const ecs::Uid wood = Put(Bag, 0, ObjectType::Wood, 1);
  const ecs::Uid stone = Put(Bag, 1, ObjectType::Stone, 1);
  const ecs::Uid other = Put(chest, 0, ObjectType::Wood, 1);
  // Runs a frame and returns one letter for each selected stack, in the fixed order wood, stone,
  // other.
  const auto selected = [&] {
    RunFrame();
    std::string names;
    for (const auto& [uid, name] : {std::pair(wood, 'w'), {stone, 's'}, {other, 'o'}})
      if (Game.GetEntityWithUid(uid)->isSelectedItem()) names += name;
    return names;
  };
  CreateSelectSlot(Action, wood);
  CreateSelectSlot(Action, other);
  // Selection is exclusive within a container only, so the stack in the chest stays selected
  // beside the one in the bag.
  EXPECT_EQ(selected(), "wo");
  // An empty uid names no stack and must not clear the selection.
  CreateSelectSlot(Action, ecs::Uid::Empty);
  EXPECT_EQ(selected(), "wo");
  // Selecting by type finds the stack in the given container and replaces the wood there; the
  // chest is not touched.
  Action.CreateEntity().AddSelectItemInContainer(ObjectType::Stone, Bag);
  RunFrame();
  EXPECT_EQ(selected(), "so");
  CreateUnselectSlot(Action, stone);
  EXPECT_EQ(selected(), "o");
}

TEST_F(ContainerRequestsTest, AContainerGrowsToItsLimit) {
  MakeExpandable(Bag, 20, 10);
  struct Case {
    int Slots, More;
    std::string Alert;
  };
  // The limit is 30. With 30 slots there is nothing left to add, 29 + 2 would be 31, and 29 + 1
  // just fits. The case that succeeds must come last, because its offer and its 29 slots are used
  // after the loop.
  for (const Case& test : {Case{30, 1, "Object has max slots."},
                           {29, 2, "Cannot add 2 slots. \nThis object  can contain at most 30 slots"},
                           {29, 1, ""}}) {
    Game.GetEntityWithUid(Bag)->ReplaceCapacity(test.Slots);
    Action.CreateEntity().AddExpandContainer(Bag, test.More, [this] { Heard.push_back("grown"); });
    RunFrame();
    EXPECT_EQ(Offer() != nullptr, test.Alert.empty());
    EXPECT_EQ(HeardSince(), test.Alert.empty() ? std::vector<std::string>{} : std::vector{test.Alert});
  }
  EXPECT_EQ(Offer()->Coins, 30);
  EXPECT_EQ(Offer()->AdPlace, "InventoryExpand");
  EXPECT_EQ(Game.GetEntityWithUid(Bag)->capacity().Value, 29) << "not before he has paid";

  // Calling the action stands for the finished payment. It was made with an advert, so the price
  // reported below is 0 although the offer asked for 30 coins.
  Offer()->ExecuteAction(CompleteActionSourceType::Ads);
  RunFrame();
  EXPECT_EQ(Game.GetEntityWithUid(Bag)->capacity().Value, 30);
  EXPECT_THAT(HeardSince(), ElementsAre("grown"));
  const signals::SignalContainerExpand& grown =
      Signal.GetGroup(SignalMatcher::SignalCompleteContainerExpand())
          .Single()
          ->signalCompleteContainerExpand()
          .Value;
  EXPECT_EQ(grown.TotalSlots, 30);
  EXPECT_EQ(grown.Price, 0);
}

TEST_F(ContainerRequestsTest, WhatDoesNotFitIsTakenWhenThereIsRoom) {
  MakeExpandable(Bag, 4, 2);
  // Two hats with a limit of one leave two free slots for the three stacks in the chest.
  Put(Bag, 0, ObjectType::Hat, 1, 1);
  Put(Bag, 1, ObjectType::Hat, 1, 1);
  const ecs::Uid chest = MakeContainer(3);
  Put(chest, 0, ObjectType::Wood, 3);
  Put(chest, 1, ObjectType::Stone, 3);
  Put(chest, 2, ObjectType::Flint, 3);

  Action.CreateEntity().AddTakeAllItemsFromContainer(chest);
  RunFrame();
  EXPECT_EQ(Contents(Bag), "Hat:1 Hat:1 Wood:3 Stone:3");
  // The move is partial: two stacks go and the flint keeps its slot.
  EXPECT_EQ(Contents(chest), "- - Flint:3");
  RunFrame();
  // The offer is checked after a further frame. The assertion guards the dereference below, and
  // the empty list shows that the taking does not count as finished yet.
  ASSERT_TRUE(Offer());
  EXPECT_THAT(HeardSince(), ElementsAre());

  // Paying opens a fifth slot and also resumes the interrupted move, without a new request to take
  // everything.
  Offer()->ExecuteAction(CompleteActionSourceType::Coins);
  RunFrame();
  EXPECT_EQ(Contents(Bag), "Hat:1 Hat:1 Wood:3 Stone:3 Flint:3");
  EXPECT_EQ(Contents(chest), "- - -");
  EXPECT_THAT(HeardSince(), ElementsAre("took all"));
}

TEST_F(ContainerRequestsTest, AnAdvertDoublesOnceWhatACrateBrought) {
  const ecs::Uid crate = MakeContainer(3);
  const auto takeDouble = [&] {
    Action.CreateEntity().AddTakeDoubleItemsFromContainer(crate);
    RunFrame();
    return Contents(Bag);
  };
  using From = ecs::ItemToContainerSource;
  // The first tuple spells out its type, which the braced ones after it are converted to.
  for (const auto& [type, count, source] : {std::tuple(ObjectType::Wood, 2, From::GenerateContent),
                                            {ObjectType::Wood, 1, From::NoteQuest},
                                            {ObjectType::Note, 3, From::NoteQuest}})
    CreateAddItemInContainer(Action, {.ObjectType = type,
                                      .Count = count,
                                      .ContainerUid = crate,
                                      .Source = source,
                                      .MaxItemCountInSlot = 9});
  RunFrame();
  // The refusal is complete: the bag stays empty and nothing is moved singly instead.
  EXPECT_EQ(takeDouble(), "- - - -") << "a chest is not doubled";

  // The player adds a log and some gold of his own.
  Game.GetEntityWithUid(crate)->isDropContainer(true);
  Service().AddItem(ObjectType::Wood, 1, 20, crate);
  Service().AddItem(ObjectType::GoldBar, 2, 20, crate);
  EXPECT_EQ(Contents(crate), "Wood:4 Note:3 GoldBar:2");
  EXPECT_EQ(CountBrought(*StackIn(crate, 1)), 0) << "nobody is offered to double a letter";
  // Only what the crate brought is doubled: its 2 + 1 logs add 3 to the 4 inside, which makes 7.
  // The player's own log and gold come out as they went in, and so does the note.
  EXPECT_EQ(takeDouble(), "Wood:7 Note:3 GoldBar:2 -");
  EXPECT_EQ(Contents(crate), "- - -");

  // Putting it back and taking it again brings nothing.
  Service().MoveItemsFromOneContainerToAnother(Bag, crate, ecs::ItemToContainerSource::OtherContainer, 1);
  RunFrame();
  // Moving the stacks to the bag has ended their claim to be doubled, so 7 stays 7. The taking
  // itself is still announced.
  EXPECT_EQ(takeDouble(), "Wood:7 Note:3 GoldBar:2 -");
  EXPECT_THAT(HeardSince(), ElementsAre("took it twice", "took it twice"));
}

TEST_F(ContainerRequestsTest, AMovedToolIsAsWornAsBefore) {
  const ecs::Uid chest = MakeContainer(2);
  const auto move = [&](ecs::Uid from, ecs::Uid to) {
    Service().MoveItemsFromOneContainerToAnother(from, to, ecs::ItemToContainerSource::OtherContainer, 1);
    RunFrame();
    return StackIn(to, 0)->durability().Value;
  };
  Service().AddItem(ObjectType::Pickaxe, 1, 1, Bag);
  // A value set by hand, so that a move which created a fresh tool could be noticed.
  StackIn(Bag, 0)->ReplaceDurability(1);
  EXPECT_EQ(move(Bag, chest), 1);
  EXPECT_EQ(move(chest, Bag), 1);
}

TEST_F(ContainerRequestsTest, ThingsThatAreOnTheirWayOutAreNotCountedAgain) {
  Put(Bag, 0, ObjectType::Fiber, 2);
  Put(Bag, 1, ObjectType::Fiber, 3);
  const auto remove = [&](int count) {
    Service().RemoveItem(ObjectType::Fiber, count, Bag, ecs::ItemFromContainerSource::Craft);
    // Counted before a frame has run, so the requests are still waiting and must already be
    // subtracted: 5 - 3 = 2, then 2 - 1 = 1.
    return Service().GetCurrentItemCountInContainerByType(ObjectType::Fiber, Bag);
  };
  EXPECT_EQ(remove(3), 2);
  EXPECT_EQ(remove(1), 1);
  RunFrame();
  // The smaller stack of 2 goes first, then 1 of the 3; the second request takes another from what
  // remains.
  EXPECT_EQ(Contents(Bag), "- Fiber:1 - -");
}

TEST_F(ContainerRequestsTest, TwoPressesInOneFrameTakeTheContentsOnce) {
  const ecs::Uid chest = MakeContainer(1);
  Put(chest, 0, ObjectType::Wood, 3);
  // Both requests exist before the frame runs, so the second one meets a chest whose contents are
  // already being taken.
  for (int press = 0; press < 2; ++press) Action.CreateEntity().AddTakeAllItemsFromContainer(chest);
  RunFrame();
  EXPECT_EQ(Contents(Bag), "Wood:3 - - -");
}

TEST_F(ContainerRequestsTest, RewardsAreGivenTogetherOrNotAtAll) {
  const auto give = [this](std::vector<ecs::RewardVo> rewards) {
    Action.CreateEntity().AddAddAllRewardsInContainer(
        std::move(rewards), Bag, ecs::ItemToContainerSource::DiaryReward,
        ecs::ItemFromContainerSource::DiaryReward,
        [this](bool given) { Heard.push_back(given ? "given" : "no room"); });
  };
  const auto things = [](ObjectType type, int count) {
    return ecs::RewardVo{ecs::ERewardType::Object, type, count};
  };
  const ecs::RewardVo coins{ecs::ERewardType::Coins, ObjectType::None, 10};
  Put(Bag, 0, ObjectType::Wood, 15);
  Put(Bag, 1, ObjectType::Hat, 1, 1);

  // The second comes in the same frame, and must not add to what is taken back.
  give({coins, things(ObjectType::Wood, 10), things(ObjectType::Stone, 1), things(ObjectType::Flint, 1)});
  give({things(ObjectType::Stone, 2), coins});
  RunFrame();
  EXPECT_EQ(Contents(Bag), "Wood:15 Hat:1 Stone:2 -");
  EXPECT_EQ(Coins(), 10);
  // Only the second batch reaches the purse, so there is one announcement, and it follows the
  // callback.
  EXPECT_THAT(HeardSince(), ElementsAre("no room", "given", "AddToInventory DiaryReward"));
}

}  // namespace
}  // namespace game::items
