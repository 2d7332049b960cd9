/*
 * Declares the factory for the tutorial about crafting at a station and paying to speed it up.
 * Create checks that the station can make the product, builds the steps through the private
 * methods and returns the finished flow. The rest of the class is references to services, game
 * state and the views whose buttons get highlighted.
 */
#pragma once

#include "ecs/model/ObjectType.h"
#include "ecs/model/StationType.h"
#include "tutorial/course/TutorialFlows.h"

namespace ecs {
class GameContext;
}
namespace game::items {
class IReceiptService;
}
namespace ui::containers {
class InventoryView;
}
namespace ui::crafting {
class CraftContainerView;
class CraftSlotsView;
class CraftStartView;
}  // namespace ui::crafting
namespace ui::hud {
class CloseView;
class InteractView;
}  // namespace ui::hud
namespace ui::offers {
class VideoAdOrCoinsView;
}

namespace tutorial {

class ItemSteps;
class ScreenSteps;
class WorldSteps;

// The player makes something at a station that he has built, and pays to have it at once.
class CraftItemInStationTutorialFactory {
 public:
  // Keeps references only, so the services, contexts and views must all outlive the factory.
  CraftItemInStationTutorialFactory(TutorialFlows& flows, ScreenSteps& screen, WorldSteps& world,
                                    ItemSteps& items, const game::items::IReceiptService& receipts,
                                    ecs::GameContext& game, engine::streams::Scheduler& scheduler,
                                    engine::compose::SignalBus& signals, ui::hud::InteractView& interact,
                                    ui::hud::CloseView& close, ui::crafting::CraftContainerView& recipes,
                                    ui::crafting::CraftStartView& start, ui::crafting::CraftSlotsView& slots,
                                    ui::offers::VideoAdOrCoinsView& offer, ui::containers::InventoryView& bag)
      : _flows(flows),
        _screen(screen),
        _world(world),
        _items(items),
        _receipts(receipts),
        _game(game),
        _scheduler(scheduler),
        _signals(signals),
        _interact(interact),
        _close(close),
        _recipes(recipes),
        _start(start),
        _slots(slots),
        _offer(offer),
        _bag(bag) {}

  // Null also when the station can't make the thing.
  Flow Create(ecs::StationType stationType, ecs::ObjectType expectedCraftedObject, ETutorialType tutorialType,
              std::unique_ptr<ICondition> startCondition);

 private:
  // The six builders stand in the order of play. Those that take a station use it to find the
  // place, the costs or the craft slot, and the others need the product at most.
  Step OpenStation(ecs::StationType station, ecs::ObjectType product);
  Step StartCraftItem(ecs::StationType station, ecs::ObjectType product);
  Step OpenSpeedUp(ecs::ObjectType product);
  Step MakeSpeedUp(ecs::StationType station, ecs::ObjectType product);
  Step TakeItem(ecs::ObjectType product);
  Step HighlightCraftedItem(ecs::ObjectType product);
  // nextStep is the index of the step to resume, one more than the last completed one. Zero means
  // a fresh start, for which nothing is opened.
  void ReopenStation(ecs::StationType type, int nextStep);

  TutorialFlows& _flows;
  ScreenSteps& _screen;
  WorldSteps& _world;
  ItemSteps& _items;
  // Asked once in Create, before any step is built.
  const game::items::IReceiptService& _receipts;
  ecs::GameContext& _game;
  // Needed only by TakeItem, for the delay of its condition.
  engine::streams::Scheduler& _scheduler;
  engine::compose::SignalBus& _signals;
  ui::hud::InteractView& _interact;
  ui::hud::CloseView& _close;
  ui::crafting::CraftContainerView& _recipes;
  ui::crafting::CraftStartView& _start;
  // The same slots view serves two steps: first for the speed-up button, later for the take
  // button.
  ui::crafting::CraftSlotsView& _slots;
  // The view with the button for paying in coins, highlighted in MakeSpeedUp.
  ui::offers::VideoAdOrCoinsView& _offer;
  ui::containers::InventoryView& _bag;
};

}  // namespace tutorial
