/*
 * Extends the container world with stations, the craft service and its systems, and turns what
 * comes out of them into text that tests can compare. Requests are entities made by Ask, Craft and
 * Take and handled when a frame runs. Signals come back as words in Heard and payment offers in
 * Others.Offers, while offers that wait as signal entities are answered by Accept.
 */
#pragma once

#include "core/proxies/BindToProxy.h"
#include "core/proxies/MarksOfCalls.h"
#include "core/services/DateTimeService.h"
#include "core/signals/MessageSignals.h"
#include "core/signals/WindowSignals.h"
#include "ecs/model/ContainerSettings.h"
#include "ecs/model/SignalMatcher.h"
#include "ecs/model/action/Craft.h"
#include "ecs/model/action/TakeCraftedItem.h"
#include "ecs/model/game/ContainerSettings.h"
#include "ecs/model/game/Count.h"
#include "ecs/model/game/Countdown.h"
#include "ecs/model/game/ObjectType.h"
#include "ecs/model/game/Station.h"
#include "ecs/model/signal/SignalExecuteActionForAdsOrCoins.h"
#include "engine/base/NumberText.h"
#include "game/AddSystems.h"
#include "game/items/changes/CountdownSystem.h"
#include "game/items/containers/ContainersWorld.h"
#include "game/items/crafting/CraftService.h"
#include "game/items/receipts/ReceiptService.h"
#include "proxies/CraftServiceProxy.h"

namespace game::items {

// What the player is offered, and which calls are reported.
struct CraftingTestOutside {
  struct Outside : core::proxies::INotifier {
    void Before(const core::proxies::MethodMessage&) override {}
    // A call is noted when it returns, and only if its method carries the ReportEvent mark.
    void After(const core::proxies::ReturnMessage& message) override {
      if (const auto* mark = message.MethodInfo.FindMark(core::proxies::marks::ReportEvent))
        Reported.emplace_back(mark->Key);
    }
    std::vector<ecs::FrictionlessCraftRequest> Offers;
    std::vector<std::string> Reported;
  } Others;
};

// A player with a bag of four slots and a workbench. Recipes and prices are those of the game: a rope takes
// four fibers and ten seconds.
struct CraftingTest : CraftingTestOutside, ContainersWorld {
  using ObjectType = ecs::ObjectType;
  using StationType = ecs::StationType;
  using CompleteActionSourceType = ecs::CompleteActionSourceType;

  // The lambda runs inside the ContainersWorld constructor, before the members of CraftingTest
  // exist. It may use Others because CraftingTestOutside is the earlier base, so the order of the
  // bases matters.
  CraftingTest()
      : ContainersWorld([this](ContainersWorld& world) {
          world.Signals.Declare<signals::SignalTakeCraftedItem>();
          world.Signals.Declare<signals::SignalUnlockCraftSlot>();
          world.Signals.Declare<signals::SpeedUpCraftingItemResponse>();
          world.Signals.Declare<signals::SignalFrictionlessCraft>();
          world.Scene.Instance<core::proxies::INotifier>(Others);
          world.Scene.Single<core::DateTimeService>().As<core::IDateTimeService>();
          world.Scene.Single<ReceiptService>().As<IReceiptService>();
          core::proxies::BindToProxyAsSingle<ICraftService, CraftService, CraftServiceProxy>(world.Scene);
          world.Systems.Add<CountdownSystem>();
          AddCraftingSystems(world.Systems);
          AddCraftSignalSystems(world.Systems);
        }) {
    Game.GetEntityWithUid(Bag)->AddContainerSettings(
        ecs::ContainerSettings{.StartCapacity = 4, .MaxSlotsForAd = 2, .AddSlotsForCoinsPrice = 5});
    Body = MakeContainer(4);
    Game.GetEntityWithUid(Body)->isEquipment(true);
    Hands = game::CreateStation(Game, Uids, Player->uid().Value, StationType::Regular).uid().Value;
    ecs::GameEntity& workbench = game::CreateStation(Game, Uids, {}, StationType::Workbench);
    workbench.AddObjectType(ObjectType::Workbench);
    Workbench = workbench.uid().Value;

    using namespace signals;
    _heard.Add(Signals.On<SignalFrictionlessCraft>(
        [this](const SignalFrictionlessCraft& craft) { Others.Offers.push_back(craft.Offer); }));
    Listen<SignalAlert>([](const auto& alert) { return alert.Message; });
    Listen<SignalOpenWindow>([](const auto&) { return "a window"; });
    Listen<SignalTakeCraftedItem>([](const auto& taken) {
      return "took " + engine::ToText(taken.ItemCount) + " " + std::string(engine::NameOf(taken.ItemType));
    });
    Listen<SignalUnlockCraftSlot>([](const auto& slot) {
      return "unlocked " + engine::ToText(slot.CraftSlotIndex) + " for " + engine::ToText(slot.CoinPrice);
    });
    Listen<SpeedUpCraftingItemResponse>(
        [](const auto& hurried) { return "hurried for " + engine::ToText(hurried.CoinPrice); });
  }

  // Puts the text made from a Record into Heard, so that signals of different kinds stand in one
  // list in the order they came.
  template <class Record, class Note>
  void Listen(Note note) {
    _heard.Add(Signals.On<Record>([this, note](const Record& record) { Heard.emplace_back(note(record)); }));
  }
  // Empties the list as it hands it over, so a check sees what came since the last call. Tests
  // also call it without using the result, to drop earlier notes.
  std::vector<std::string> HeardSince() { return std::exchange(Heard, {}); }

  // Makes the request without running a frame, so that several can meet in the same one; Craft
  // runs the frame at once.
  void Ask(ecs::Uid station, ObjectType product, std::function<void()> then = {}) {
    Action.CreateEntity().AddCraft(ecs::CraftRequest{station, product, std::move(then)});
  }
  void Craft(ecs::Uid station, ObjectType product) {
    Ask(station, product);
    RunFrame();
  }
  // The slot must exist, since the result of StackIn is dereferenced. Tests count the slots of a
  // station from 1, but those of the bag from 0.
  ecs::GameEntity& Slot(ecs::Uid station, int index) { return *StackIn(station, index); }
  void Take(int slot) {
    Action.CreateEntity().AddTakeCraftedItem(Slot(Workbench, slot).uid().Value);
    RunFrame();
  }
  // "Rope:1 in 9 s", "Rope:1 ready", "free" or "locked".
  std::string State(int index, ecs::Uid station) {
    const ecs::GameEntity& slot = Slot(station, index);
    // The order of these checks matters: a slot with a product that is not completed must have a
    // countdown by the time the last line reads it. Seconds are cut to whole ones, so 9.9 reads as
    // 9 and 0.1 as 0.
    if (!slot.isAvailable()) return "locked";
    if (!slot.hasObjectType()) return "free";
    const std::string product =
        std::string(engine::NameOf(slot.objectType().Value)) + ":" + engine::ToText(slot.count().Value);
    if (slot.isCompleted()) return product + " ready";
    return product + " in " + engine::ToText(static_cast<int>(slot.countdown().CurrentTimeS)) + " s";
  }
  std::string State(int index) { return State(index, Workbench); }

  // Takes the offer that waits for the player.
  void Accept(CompleteActionSourceType how) {
    // This frame lets a request made just before raise its offer.
    RunFrame();
    ecs::SignalEntity* offer =
        Signal.GetGroup(ecs::SignalMatcher::SignalExecuteActionForAdsOrCoins()).Single();
    // A failed assertion leaves Accept but not the test that called it, which then goes on.
    ASSERT_TRUE(offer);
    Price = offer->signalExecuteActionForAdsOrCoins().Value.Coins;
    // The action is copied out before its entity is marked as destroyed. It is called directly and
    // nothing is charged here, so a player with no coins can accept too.
    const auto action = offer->signalExecuteActionForAdsOrCoins().Value.ExecuteAction;
    offer->isDestroyed(true);
    action(how);
    RunFrame();
    RunFrame();
  }

  ecs::Uid Body;
  ecs::Uid Hands;
  ecs::Uid Workbench;
  std::vector<std::string> Heard;
  int Price = 0;

 private:
  // Declared last and so destroyed first, before Heard and the base classes that the listeners
  // refer to.
  engine::streams::Subscriptions _heard;
};

}  // namespace game::items
