/*
 * Decides whether a press is meant for the weapon, and if so lets its owner strike. Presses on
 * other things are noted in _work, which can later hold back a gun.
 */
#include "game/input/AttackTargetSystem.h"

#include "ecs/model/GameContext.h"
#include "ecs/model/game/GameMode.h"
#include "ecs/model/game/Owner.h"
#include "game/GameExtensions.h"
#include "game/items/EcsEquipmentUtils.h"

namespace game::input {

bool AttackTargetSystem::Concerns(const std::optional<ecs::InteractInfo>& aim) {
  const bool isForWeapon = aim && std::holds_alternative<ecs::WeaponInteractParameters>(aim->Parameters);
  // A side effect even when the answer is false. Without an aim nothing is noted.
  if (aim && !isForWeapon) _work.Press();
  return isForWeapon;
}

void AttackTargetSystem::Answer(const std::optional<ecs::InteractInfo>&) {
  const ecs::GameEntity* player = _game.playerEntity();
  const bool isFight = game::IsEnemyAttacking(_game) || (player && player->hasTarget());
  const bool isChoosing = _game.hasGameMode() && _game.gameMode().Value == ecs::GameMode::PreEditPlacement;
  // Other weapons skip this check, and so does a gun in a fight.
  if (items::HoldsGun(_game) && !isFight && (isChoosing || _work.Takes())) return;
  const ecs::GameEntity* weapon = items::FindItemInHands(_game);
  if (!weapon || weapon->hasCountdown() || !weapon->hasOwner()) return;
  _game.isPlayerStartMove(true);  // who strikes can be struck
  if (ecs::GameEntity* owner = _game.GetEntityWithUid(weapon->owner().Uid)) owner->isInteracting(true);
}

}  // namespace game::input
