#include "ui/containers/DropContainerViewController.h"

#include "game/items/CraftSignals.h"

namespace ui::containers {

void DropContainerViewController::Initialize() {
  _opening = _signals.On<signals::SignalOpenDropContainer>(
      [this](const auto& opened) { _shown = opened.DropContainerUid; });
}

void DropContainerViewController::OnShow() {
  _takeAll.Configure(_shown);
  _takeDouble.Configure(_shown);
  Open(_shown);
}

void DropContainerViewController::OnHide() {
  Close();
  Action.CreateEntity().isDestroyAllEnemyEmptyDropContainer(true);
}

}  // namespace ui::containers
