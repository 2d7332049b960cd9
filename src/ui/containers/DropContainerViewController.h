/*
 * Declares the controller for a container of dropped things, built on the base that links stacks
 * to slots. Two handlers get the same uid as the base in OnShow, so the buttons and the slots
 * refer to one container. Changes of the contents lead back to ShowButtons.
 */
#pragma once

#include "engine/compose/Driven.h"
#include "engine/compose/SignalBus.h"
#include "ui/containers/ALinkableContainerViewController.h"
#include "ui/containers/DropContainerView.h"
#include "ui/containers/TakeAllItemsContainerHandler.h"
#include "ui/containers/TakeDoubleItemsContainerHandler.h"

namespace ui::containers {

// Shows what lies in a crate or beside the remains of an enemy. When the window closes, emptied remains are
// taken away.
class DropContainerViewController : public ALinkableContainerViewController,
                                    public engine::compose::IInitializable,
                                    public engine::compose::IDisposable {
 public:
  // Both button links are dereferenced here, so the view must have them filled before the
  // controller is built.
  DropContainerViewController(DropContainerView& view, ecs::GameContext& game, ecs::ActionContext& action,
                              const game::items::IDropSlotStrategies& rules,
                              std::unique_ptr<ItemNameInfoViewHandler> itemName,
                              engine::compose::SignalBus& signals, core::IRewardVideoService& adsService)
      : ALinkableContainerViewController(view, game, action, rules, std::move(itemName)),
        _view(view),
        _signals(signals),
        _takeAll(*view.TakeAllItemsButton, action),
        _takeDouble(*view.TakeDoubleItemsButton, action, adsService) {}

  void Initialize() override;
  void Dispose() override { _opening.End(); }

 protected:
  void OnShow() override;
  void OnHide() override;
  void OnContentsChanged() override { ShowButtons(); }

 private:
  void ShowButtons();

  // The same view as in the base, which knows it just as an ILinkableContainerView and cannot
  // reach the buttons.
  DropContainerView& _view;
  engine::compose::SignalBus& _signals;
  TakeAllItemsContainerHandler _takeAll;
  TakeDoubleItemsContainerHandler _takeDouble;
  // Keeps the uid of the last signal, also after the panel is hidden.
  ecs::Uid _shown = ecs::Uid::Empty;
  engine::Subscription _opening;
};

}  // namespace ui::containers
