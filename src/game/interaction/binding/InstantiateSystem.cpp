/*
 * Gives marked entities their views: SpawnService supplies one, and Instantiate ties it to the
 * entity and enters it in the repository.
 */
#include "game/interaction/binding/InstantiateSystem.h"

#include "ecs/model/GameMatcher.h"
#include "ecs/model/game/Link.h"
#include "ecs/model/game/ViewInstanceId.h"
#include "engine/base/Guard.h"
#include "game/interaction/ILinkable.h"
#include "game/interaction/ILinkedEntityRepository.h"
#include "game/interaction/ISpawnService.h"

namespace game::interaction {

InstantiateSystem::InstantiateSystem(ecs::GameContext& game, ISpawnService& spawnService,
                                     ILinkedEntityRepository& linkedEntityRepository)
    : ReactiveSystem(game, {ecs::GameMatcher::Instantiate().Added()}),
      _game(game),
      _spawnService(spawnService),
      _linkedEntityRepository(linkedEntityRepository) {}

// An entity that can't be shown does not stop the others.
void InstantiateSystem::React(engine::entities::EntitySpan<ecs::GameEntity> entities) {
  for (ecs::GameEntity& entity : entities)
    engine::RunGuarded("InstantiateSystem", [&] { Instantiate(entity); });
}

void InstantiateSystem::Instantiate(ecs::GameEntity& entity) {
  ILinkable* const view = _spawnService.Spawn(entity);
  // A null view means there is nothing to show, so the entity stays without a link.
  if (!view) return;
  view->Link(entity, _game);
  // LinkedEntityRepository throws if the hash is taken, and then the two components below are not
  // set.
  _linkedEntityRepository.Add(view->Hash(), entity);
  entity.ReplaceLink(view);
  // With this id AttackSystem finds the entity whose object was struck by a ray.
  entity.ReplaceViewInstanceId(view->ViewInstanceId());
}

}  // namespace game::interaction
