#include "game/interaction/signals/SignalDamageSystem.h"

#include "ecs/model/SignalContext.h"
#include "ecs/model/SignalMatcher.h"
#include "ecs/model/game/EnemyType.h"
#include "ecs/model/game/ItemInHands.h"
#include "ecs/model/game/LookDirection.h"
#include "ecs/model/game/Uid.h"
#include "ecs/model/signal/SignalDamage.h"
#include "game/world/GameSignals.h"

namespace game::interaction {

SignalDamageSystem::SignalDamageSystem(ecs::SignalContext& signal, ecs::GameContext& game,
                                       ui::hud::IDamageViewController& damageView,
                                       engine::compose::SignalBus& signals)
    : ReactiveSystem(signal, {ecs::SignalMatcher::SignalDamage().Added()}),
      _game(game),
      _damageView(damageView),
      _signals(signals) {}

void SignalDamageSystem::React(engine::entities::EntitySpan<ecs::SignalEntity> hits) {
  const ecs::GameEntity* player = _game.isPlayerDead() ? nullptr : _game.playerEntity();
  for (ecs::SignalEntity& hit : hits) {
    hit.isDestroyed(true);
    if (player) Tell(hit, *player);
  }
}

void SignalDamageSystem::Tell(const ecs::SignalEntity& hit, const ecs::GameEntity& player) {
  const auto& damage = hit.signalDamage();
  if (damage.Target == player.uid().Value)
    _damageView.AddTakeDamage(player.lookDirection().Value, damage.Direction);

  const ecs::GameEntity* target = _game.GetEntityWithUid(damage.Target);
  if (!target || !target->hasEnemyType()) return;
  const ecs::GameEntity* attacker = _game.GetEntityWithUid(damage.Attacker);
  _signals.Fire(signals::SignalDealDamageEnemy{.EnemyUid = damage.Target,
                                               .WeaponType = attacker && attacker->hasItemInHands()
                                                                 ? attacker->itemInHands().ObjectType
                                                                 : ecs::ObjectType::None,
                                               .EnemyType = target->enemyType().Value,
                                               .EnemyKilled = target->isDead(),
                                               .Damage = damage.Damage});
}

}  // namespace game::interaction
