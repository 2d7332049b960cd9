/*
 * Follows the player's target and shows its name and health. The player's entity tells which
 * target it is, and a second subscription on the target itself brings its health. RemoveTarget
 * takes the panel back to its empty state.
 */
#include "ui/hud/indicators/EnemyParametersView.h"

#include "ecs/model/game/EnemyType.h"
#include "ecs/model/game/MaxHealth.h"
#include "ecs/model/game/Name.h"
#include "ecs/model/game/ObjectType.h"

namespace ui::hud {

void EnemyParametersView::Listen(ecs::GameEntity& player) {
  _changes.Add(player.SubscribeTargetListener(*this));
  _changes.Add(player.SubscribeTargetRemovedListener(*this));
  // Also clears the cached uid, as otherwise OnTarget would take a target shown before for one
  // already on the panel.
  RemoveTarget();
  if (player.hasTarget()) OnTarget(player, player.target().Uid);
}

void EnemyParametersView::OnTarget(ecs::GameEntity&, ecs::Uid targetUid) {
  // The same target announced again needs no new subscription.
  if (targetUid == _cachedTargetUid) return;
  ecs::GameEntity* target = _game.GetEntityWithUid(targetUid);
  if (!target) return;
  // Both are needed, because OnHealth reads the maximum from the target each time.
  if (!target->hasHealth() || !target->hasMaxHealth()) return RemoveTarget();

  SetName(*target);
  Root->SetActive(true);
  _cachedTargetUid = targetUid;
  // The listener tells only of changes, so the first value is set by hand.
  OnHealth(*target, target->health().Value);
  _targetHealth = target->SubscribeHealthListener(*this);
}

void EnemyParametersView::OnHealth(ecs::GameEntity& target, float value) {
  HealthIndicator->SetValue(value, target.maxHealth().Value);
}

void EnemyParametersView::RemoveTarget() {
  Root->SetActive(false);
  _targetHealth.End();
  _cachedTargetUid = ecs::Uid::Empty;
}

void EnemyParametersView::SetName(const ecs::GameEntity& target) {
  // The first match wins: an entity with both an object type and a name shows the object's title.
  if (target.hasObjectType())
    TextEnemyName->SetText(_objects.GetObject(target.objectType().Value).Title);
  else if (target.hasEnemyType())
    TextEnemyName->SetText(std::string(engine::NameOf(target.enemyType().Value)));
  else if (target.hasName())
    TextEnemyName->SetText(target.name().Value);
}

}  // namespace ui::hud
