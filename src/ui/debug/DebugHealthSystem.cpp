/*
 * Draws a damage switch and a seeker button, and cancels changes of the player's health while the
 * switch is off. Gui sets the switch and Execute reads it, so a press counts from the next Execute
 * on.
 */
#include "ui/debug/DebugHealthSystem.h"

#include "ecs/model/ActionContext.h"
#include "ecs/model/ActionMatcher.h"
#include "ecs/model/EPlayerAction.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/action/ChangeHealth.h"
#include "ecs/model/action/PlayerAction.h"
#include "ecs/model/common/Uid.h"

namespace ui::debug {

DebugHealthSystem::DebugHealthSystem(engine::canvas::DebugGui& gui, ecs::GameContext& game,
                                     ecs::ActionContext& action)
    : _gui(gui),
      _game(game),
      _action(action),
      _changes(action.GetGroup(ecs::ActionMatcher::ChangeHealth())) {}

void DebugHealthSystem::Gui() {
  const float right = static_cast<float>(_gui.ScreenWidth());
  _isDamageOn = _gui.Toggle({right - 750, 40, 150, 30}, _isDamageOn, "Damage");
  if (_gui.Button({right - 750, 75, 150, 30}, "Appear seeker"))
    _action.CreateEntity().AddPlayerAction(ecs::EPlayerAction::Harvest, 200);
}

void DebugHealthSystem::Execute() {
  const ecs::GameEntity* player = _game.playerEntity();
  if (_isDamageOn || !player) return;
  // The sign of the change is not looked at, so healing is cancelled along with damage. Changes
  // aimed at others go through.
  for (ecs::ActionEntity& change : _changes)
    if (change.changeHealth().Target == player->uid().Value) change.isDestroyed(true);
}

}  // namespace ui::debug
