/*
 * Turns the passing of time into requests for change: food and water go down in each step, and
 * health as well while either is used up. The player is only read here. A missing player, the
 * tutorial or a pause skips the whole step.
 */
#include "game/world/survival/EnvironmentSystem.h"

#include "ecs/model/ActionContext.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/game/Hunger.h"
#include "ecs/model/game/Thirst.h"
#include "game/items/ActionExtensions.h"

namespace game::world {

void EnvironmentSystem::UpdateInterval() {
  const ecs::GameEntity* const player = _game.playerEntity();
  if (!player || _tutorial.IsTutorial || _game.isGamePaused()) return;
  const ecs::Uid uid = player->uid().Value;
  items::CreateChangeHunger(_action, uid, -_settings.DecreaseHungerPerSec());
  items::CreateChangeThirst(_action, uid, -_settings.DecreaseThirstPerSec());
  // The two losses are independent, so with both at 0 the player loses the sum of the two rates.
  if (player->hunger().Value <= 0)
    items::CreateChangeHealth(_action, uid, -_settings.DecreaseHealthPerSecFromHunger());
  if (player->thirst().Value <= 0)
    items::CreateChangeHealth(_action, uid, -_settings.DecreaseHealthPerSecFromThirst());
}

}  // namespace game::world
