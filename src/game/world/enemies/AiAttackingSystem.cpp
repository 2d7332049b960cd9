/*
 * Turns the attack flag of an enemy into damage. React lowers the flag and passes on attackers
 * that have both a weapon and a target. Strike then looks up the target, tests the reach, and
 * creates a health change and a damage signal with the same amount.
 */
#include "game/world/enemies/AiAttackingSystem.h"

#include "core/settings/WeaponVo.h"
#include "ecs/model/ActionContext.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/GameMatcher.h"
#include "ecs/model/SignalContext.h"
#include "ecs/model/game/LookDirection.h"
#include "ecs/model/game/LookHeight.h"
#include "ecs/model/game/Position.h"
#include "ecs/model/game/Target.h"
#include "ecs/model/game/Uid.h"
#include "ecs/model/game/Weapon.h"
#include "ecs/model/signal/SignalDamage.h"
#include "game/items/ActionExtensions.h"
#include "game/world/enemies/tasks/Others.h"

namespace game::world {

AiAttackingSystem::AiAttackingSystem(ecs::GameContext& game, ecs::ActionContext& action,
                                     ecs::SignalContext& signal, IRayCastProvider& rayCastProvider,
                                     const engine::scene::World& world)
    : ReactiveSystem(game, {ecs::GameMatcher::AiAttacking().Added()}),
      _game(game),
      _action(action),
      _signal(signal),
      _rayCastProvider(rayCastProvider),
      _player(core::LayerMasks(world.Layers()).Player) {}

void AiAttackingSystem::React(engine::entities::EntitySpan<ecs::GameEntity> attackers) {
  for (ecs::GameEntity& attacker : attackers) {
    // Lowered even if no blow follows, so that raising it again counts as a new attack.
    attacker.isAiAttacking(false);
    if (attacker.hasWeapon() && attacker.hasTarget()) Strike(attacker);
  }
}

void AiAttackingSystem::Strike(const ecs::GameEntity& attacker) {
  const ecs::GameEntity* target = _game.GetEntityWithUid(attacker.target().Uid);
  // The target is held by uid, and its entity may be gone by now.
  if (!target) return;
  const core::settings::WeaponVo& weapon = *attacker.weapon().Value;
  const engine::Vector3 head = attacker.position().Value + engine::Vector3{0, attacker.lookHeight().Value, 0};
  // The way starts at eye height and leads to the target's position; the weapon's reach limits its
  // length.
  const engine::physics::Ray way{
      .From = head, .Direction = target->position().Value - head, .Length = weapon.MaxAttackDistance};
  // Touching is enough by itself, and the cast is then skipped. The cast looks at the player's
  // layer only and passes over triggers.
  if (!AreTouching(attacker, *target) &&
      !_rayCastProvider.SphereCast(Radius, way,
                                   {.Layers = _player, .Triggers = engine::physics::Triggers::Ignore}))
    return;

  const ecs::Uid uid = target->uid().Value;
  // Health takes the change with its sign, the signal takes the plain amount: a weapon with damage
  // 10 gives -10 here and 10 below.
  items::CreateChangeHealth(_action, uid, -weapon.Damage);
  _signal.CreateEntity().AddSignalDamage(attacker.uid().Value, uid, attacker.lookDirection().Value,
                                         weapon.Damage);
}

}  // namespace game::world
