/*
 * Takes away crates without stacks when a request asks for it. The two derived systems differ in
 * the request they wait for and in the choice of Sweeps, while Filter, React and Sweep are shared.
 */
#include "game/items/drops/SweepSystems.h"

#include "ecs/model/GameMatcher.h"
#include "ecs/model/common/Owner.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/game/Parent.h"

namespace game::items {

using ecs::GameMatcher;

ASweepSystem::ASweepSystem(ecs::ActionContext& action, ecs::GameContext& game,
                           const engine::entities::Matcher& request, Sweeps sweeps)
    : ReactiveSystem(action, {request.Added()}),
      _game(game),
      _request(request),
      _sweeps(sweeps),
      _containers(game.GetGroup(GameMatcher::AllOf(GameMatcher::DropContainer(), GameMatcher::Uid())
                                    .NoneOf(GameMatcher::Destroyed()))) {}

bool ASweepSystem::Filter(ecs::ActionEntity& request) {
  return _request.Matches(request.Kinds()) && !request.isDestroyed();
}

void ASweepSystem::React(engine::entities::EntitySpan<ecs::ActionEntity> requests) {
  // One pass over the crates answers the whole batch, however many requests came together.
  for (ecs::ActionEntity& request : requests) request.isDestroyed(true);
  // A crate is empty when no stack names it in InContainer. DestroyItemInContainerSystem removes
  // that component from used-up stacks at once, so they do not count here.
  for (ecs::GameEntity& container : _containers)
    if (_game.GetEntitiesWithInContainer(container.uid().Value).Count() == 0) Sweep(container);
}

void ASweepSystem::Sweep(ecs::GameEntity& container) {
  ecs::GameEntity* owner = container.hasOwner() ? _game.GetEntityWithUid(container.owner().Uid) : nullptr;
  const bool isOfEnemy = owner && owner->hasEnemyType();
  if (isOfEnemy) owner->isInteracting(false);
  // An enemy's crate goes in both modes, even with a parent. Any other crate goes only with
  // Sweeps::All and without a parent.
  if (isOfEnemy || (_sweeps == Sweeps::All && !container.hasParent())) container.isDestroyed(true);
}

}  // namespace game::items
