/*
 * Reports a hit on the signal bus, as a hurt player, as damage to an enemy, or not at all. The
 * damage request holds only uids, so the entities are looked up here, and any of them may be
 * missing.
 */
#include "game/interaction/signals/SignalDamageSystem.h"

#include "ecs/model/game/EnemyType.h"
#include "ecs/model/game/ItemInHands.h"
#include "ecs/model/game/LookDirection.h"
#include "ecs/model/game/Uid.h"
#include "game/HudSignals.h"
#include "game/world/GameSignals.h"

namespace game::interaction {

void SignalDamageSystem::CarryOut(const Request& damage) {
  const ecs::GameEntity* player = _game.playerEntity();
  // Without a living player nothing is reported, not even a hit on an enemy.
  if (!player || _game.isPlayerDead()) return;
  // The look direction goes along with that of the hit, so a listener can tell from which side it
  // came.
  if (damage.Target == player->uid().Value)
    _signals.Fire(signals::SignalPlayerHurt{player->lookDirection().Value, damage.Direction});

  const ecs::GameEntity* target = _game.GetEntityWithUid(damage.Target);
  // Also ends the work for targets that are no enemies, such as plain objects.
  if (!target || !target->hasEnemyType()) return;
  const ecs::GameEntity* attacker = _game.GetEntityWithUid(damage.Attacker);
  // An attacker that is gone or has empty hands still counts, with None as its weapon. EnemyKilled
  // tells whether the target is already marked dead at this moment.
  _signals.Fire(signals::SignalDealDamageEnemy{.EnemyUid = damage.Target,
                                               .WeaponType = attacker && attacker->hasItemInHands()
                                                                 ? attacker->itemInHands().ObjectType
                                                                 : ecs::ObjectType::None,
                                               .EnemyType = target->enemyType().Value,
                                               .EnemyKilled = target->isDead(),
                                               .Damage = damage.Damage});
}

}  // namespace game::interaction
