#pragma once

#include "ui/containers/AExpandableViewController.h"
#include "ui/containers/ChestView.h"
#include "ui/containers/IChestViewController.h"
#include "ui/containers/TakeAllItemsContainerHandler.h"

namespace ui::containers {

class ChestViewController : public AExpandableViewController, public IChestViewController {
 public:
  ChestViewController(ChestView& view, ecs::GameContext& game, ecs::ActionContext& action,
                      const game::items::IDropSlotStrategies& rules,
                      std::unique_ptr<ItemNameInfoViewHandler> itemName)
      : AExpandableViewController(view, game, action, rules, std::move(itemName)),
        _takeAll(*view.ButtonTakeAll, action) {}

  void SetChestUid(ecs::Uid uid) override { _chest = uid; }

 protected:
  ecs::Uid GetContainerUid() const override { return _chest; }
  void OnShow() override {
    _takeAll.Configure(_chest);
    Open(_chest);
  }
  void OnHide() override {
    Close();
    _chest = ecs::Uid::Empty;
  }

 private:
  TakeAllItemsContainerHandler _takeAll;
  ecs::Uid _chest = ecs::Uid::Empty;
};

}  // namespace ui::containers
