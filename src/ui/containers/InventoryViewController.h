/*
 * Combines the expandable panel, the entity of the bag and the handlers of the buttons. Showing
 * opens the container with one callback for selecting and one for unselecting, and hiding closes
 * it. Initialize hands this controller to the handlers, which those callbacks then switch.
 */
#pragma once

#include "engine/compose/Driven.h"
#include "ui/containers/AExpandableViewController.h"
#include "ui/containers/AItemContainerHandler.h"
#include "ui/containers/IInventoryViewController.h"
#include "ui/containers/InventoryView.h"

namespace ui::containers {

// Shows the player's bag.
class InventoryViewController : public AExpandableViewController,
                                public IInventoryViewController,
                                public engine::compose::IInitializable {
 public:
  InventoryViewController(InventoryView& view, ecs::GameContext& game, ecs::ActionContext& action,
                          const game::items::IDropSlotStrategies& rules,
                          std::unique_ptr<ItemNameInfoViewHandler> itemName,
                          std::vector<AItemContainerHandler*> handlers)
      : AExpandableViewController(view, game, action, rules, std::move(itemName)),
        _handlers(std::move(handlers)) {}

  void Initialize() override;

 protected:
  ecs::Uid GetContainerUid() const override;
  void OnShow() override;
  void OnHide() override { Close(); }

 private:
  void OnUnselect();

  // Plain pointers that are not deleted here, so their owner has to keep the handlers alive as
  // long as this controller.
  const std::vector<AItemContainerHandler*> _handlers;
};

}  // namespace ui::containers
