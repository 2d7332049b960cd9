/*
 * Opens the chest window when a chest station is to be shown, and fills it with that chest's
 * stacks. The uid from the signal is the link between the steps: Initialize stores it, OnShow
 * opens the container with it and OnHide resets it. The button for taking everything follows the
 * contents through OnContentsChanged.
 */
#pragma once

#include "core/signals/GameWindows.h"
#include "core/signals/WindowSignals.h"
#include "engine/compose/Driven.h"
#include "engine/compose/SignalBus.h"
#include "game/items/CraftSignals.h"
#include "ui/containers/AExpandableViewController.h"
#include "ui/containers/ChestView.h"
#include "ui/containers/TakeAllItemsContainerHandler.h"

namespace ui::containers {

class ChestViewController : public AExpandableViewController, public engine::compose::IInitializable {
 public:
  ChestViewController(ChestView& view, ecs::GameContext& game, ecs::ActionContext& action,
                      const game::items::IDropSlotStrategies& rules,
                      std::unique_ptr<ItemNameInfoViewHandler> itemName, engine::compose::SignalBus& signals)
      : AExpandableViewController(view, game, action, rules, std::move(itemName)),
        _takeAllButton(*view.ButtonTakeAll),
        _takeAll(_takeAllButton, action),
        _signals(signals) {}

  void Initialize() override {
    _opening = _signals.On<signals::SignalShowStation>([this](const signals::SignalShowStation& station) {
      if (station.StationType != ecs::StationType::Chest) return;
      // Stored before the window is requested, because OnShow reads it.
      _chest = station.StationUid;
      _signals.Fire(signals::SignalOpenWindow::Build<windows::ChestWindow>());
    });
  }

 protected:
  ecs::Uid GetContainerUid() const override { return _chest; }
  void OnShow() override {
    _takeAll.Configure(_chest);
    Open(_chest);
    // Open links the stacks already there without calling OnContentsChanged, so the button needs
    // its first state here.
    ShowTakeAll();
  }
  void OnHide() override {
    Close();
    _chest = ecs::Uid::Empty;
  }
  void OnContentsChanged() override { ShowTakeAll(); }

 private:
  // Only while there is something to take.
  void ShowTakeAll() { _takeAllButton.Owner().SetActive(!Game.GetEntitiesWithInContainer(_chest).IsEmpty()); }

  // Must stay above _takeAll, which is built from it: members are initialized in the order of
  // their declaration.
  engine::canvas::Button& _takeAllButton;
  TakeAllItemsContainerHandler _takeAll;
  engine::compose::SignalBus& _signals;
  ecs::Uid _chest = ecs::Uid::Empty;
  engine::Subscription _opening;
};

}  // namespace ui::containers
