/*
 * Starts a timer on show that creates an entity with Revive when it runs out.
 */
#include "ui/hud/GameEndedOnlyLabelViewController.h"

#include "ecs/model/ActionContext.h"
#include "ecs/model/common/Revive.h"

namespace ui::hud {

void GameEndedOnlyLabelViewController::OnShow() {
  _revival = _scheduler.After(ShowSec, [this] { _action.CreateEntity().AddRevive(true); });
}

}  // namespace ui::hud
