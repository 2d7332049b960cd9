#include "game/world/survival/EnvironmentSystem.h"

#include "ecs/model/ActionContext.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/action/ChangeHealth.h"
#include "ecs/model/action/ChangeHunger.h"
#include "ecs/model/action/ChangeThirst.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/game/Hunger.h"
#include "ecs/model/game/Thirst.h"

namespace game::world {

void EnvironmentSystem::UpdateInterval() {
  const ecs::GameEntity* const player = _game.playerEntity();
  if (!player || _tutorial.IsTutorial) return;
  const ecs::Uid uid = player->uid().Value;
  _action.CreateEntity().AddChangeHunger(uid, -_settings.DecreaseHungerPerSec());
  _action.CreateEntity().AddChangeThirst(uid, -_settings.DecreaseThirstPerSec());
  if (player->hunger().Value <= 0)
    _action.CreateEntity().AddChangeHealth(uid, -_settings.DecreaseHealthPerSecFromHunger());
  if (player->thirst().Value <= 0)
    _action.CreateEntity().AddChangeHealth(uid, -_settings.DecreaseHealthPerSecFromThirst());
}

}  // namespace game::world
