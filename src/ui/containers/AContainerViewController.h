/*
 * Serves as a base for panels that list items by type alone: a derived class calls Open, and
 * hiding the panel clears the name.
 */
#pragma once

#include <memory>

#include "ecs/model/ItemVo.h"
#include "ui/containers/AContainerView.h"
#include "ui/containers/slots/ItemNameInfoViewHandler.h"
#include "ui/framework/UiController.h"

namespace ui::containers {

// Shows a list of things, of which the player can choose one.
class AContainerViewController : public UiControllerBase {
 public:
  void Open(const std::vector<ecs::ItemVo>& items, int capacity);

 protected:
  AContainerViewController(AContainerView& view, std::unique_ptr<ItemNameInfoViewHandler> itemName)
      : UiControllerBase(view), _view(view), _itemName(std::move(itemName)) {}

  void OnHide() override { _itemName->Clear(); }
  // Runs for a press on a filled cell. An override that still wants the mark and the name must
  // call this one.
  virtual void SlotSelect(ContainerItemView& cell);

 private:
  AContainerView& _view;
  const std::unique_ptr<ItemNameInfoViewHandler> _itemName;
};

}  // namespace ui::containers
