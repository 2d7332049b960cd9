/*
 * Remembers which container was opened, shows its stacks and offers to take them once or doubled.
 * The buttons are set after Open and again whenever the contents change. Closing the panel also
 * sends the request that clears away emptied remains.
 */
#include "ui/containers/DropContainerViewController.h"

#include "game/items/CraftSignals.h"
#include "game/items/containers/Stacks.h"

namespace ui::containers {

void DropContainerViewController::Initialize() {
  // Just notes the uid; OnShow uses it.
  _opening = _signals.On<signals::SignalOpenDropContainer>(
      [this](const auto& opened) { _shown = opened.DropContainerUid; });
}

void DropContainerViewController::OnShow() {
  _takeAll.Configure(_shown);
  _takeDouble.Configure(_shown);
  Open(_shown);
  ShowButtons();
}

// Each button is shown only while it would do something.
void DropContainerViewController::ShowButtons() {
  const auto stacks = Game.GetEntitiesWithInContainer(_shown);
  bool canDouble = false;
  // One stack with a count above 0 is enough: counts of 0, 3 and 0 allow doubling.
  for (const ecs::GameEntity& stack : stacks) canDouble |= game::items::CountBrought(stack) > 0;
  _view.TakeAllItemsButton->Owner().SetActive(stacks.Count() > 0);
  _view.TakeDoubleItemsButton->Owner().SetActive(canDouble);
}

void DropContainerViewController::OnHide() {
  Close();
  Action.CreateEntity().isDestroyAllEnemyEmptyDropContainer(true);
}

}  // namespace ui::containers
