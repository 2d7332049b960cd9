/*
 * Carries out the steps of an attack: turn to the target, stop and aim, then begin the blow. Each
 * step looks the target up again and fails if it is gone. The blow itself is only recorded on the
 * enemy as a component.
 */
#include "game/world/enemies/tasks/AttackTasks.h"

#include "core/settings/WeaponVo.h"
#include "ecs/model/game/AiAttack.h"
#include "ecs/model/game/AiDesiredPosition.h"
#include "ecs/model/game/AiState.h"
#include "ecs/model/game/LookHeight.h"
#include "ecs/model/game/Uid.h"
#include "ecs/model/game/Weapon.h"
#include "engine/physics/Collider.h"
#include "game/world/enemies/tasks/Wait.h"

namespace game::world {

Status LookToTargetActionBuilder::Act(ecs::GameEntity& enemy) {
  const ecs::GameEntity* target = TargetOf(enemy, _game);
  if (!target) return Status::Failure;
  _aiService.LookToTarget(enemy, *target);
  return Status::Success;
}

Status AimingActionBuilder::Act(ecs::GameEntity& enemy) {
  const ecs::GameEntity* target = TargetOf(enemy, _game);
  if (!target) return Status::Failure;
  // Done before the angle is tested, so the enemy stops even when the aiming fails.
  if (enemy.hasAiDesiredPosition()) enemy.RemoveAiDesiredPosition();
  return _aiService.IsTargetInAttackAngle(enemy, WayTo(*target, enemy)) ? Status::Success : Status::Failure;
}

Status AttackActionBuilder::Act(ecs::GameEntity& enemy) {
  // A blow is still under way, so the node keeps running. This also ensures that AddAiAttack below
  // is reached only when there is no such component.
  if (enemy.hasAiAttack()) return Status::Continue;
  const ecs::GameEntity* target = TargetOf(enemy, _game);
  if (!target || !enemy.hasWeapon()) return Status::Failure;

  // The cast is needed only when the two are apart. Touching is tested first because the cast
  // would miss a collider that it starts in.
  if (!AreTouching(enemy, *target) && !Sees(enemy, *target)) return Status::Failure;
  enemy.ReplaceAiState(ecs::EAiState::Attack);
  // Keeps the uid, not the pointer, so the target has to be looked up again when the blow lands.
  enemy.AddAiAttack(target->uid().Value);
  return Status::Success;
}

bool AttackActionBuilder::Sees(const ecs::GameEntity& enemy, const ecs::GameEntity& target) {
  // Starts at look height but runs parallel to the line between the two positions, and reaches as
  // far as the weapon does.
  const engine::physics::Ray way{
      .From = enemy.position().Value + engine::Vector3{0, enemy.lookHeight().Value, 0},
      .Direction = WayTo(target, enemy),
      .Length = enemy.weapon().Value->MaxAttackDistance};
  const auto hit = _rayCastProvider.SphereCast(
      Radius, way, {.Layers = _masks.All, .Triggers = engine::physics::Triggers::Ignore});
  // The cast covers all layers, so a wall that is struck instead of the player means no sight.
  // Only the layer is compared, not the entity.
  return hit && hit->Struck->Owner().Layer() == _playerLayer;
}

void RemoveDamagedActionBuilder::Fill(TreeBuilder& builder, ecs::GameEntity& enemy) {
  // The wait has to be added before the action: the sequence above then clears the mark only after
  // the wait has succeeded.
  builder.Add(NodeName(), std::make_unique<Wait>(_timeProvider, [] { return 1.0f; }));
  builder.Do(NodeName(), [&enemy] {
    enemy.isAiDamaged(false);
    return Status::Success;
  });
}

}  // namespace game::world
