/*
 * Declares the system that reacts when an entity gets the Instantiate mark and ties a spawned view
 * to it. RemoveLinkSystem is its counterpart for when the mark goes.
 */
#pragma once

#include "ecs/model/GameContext.h"
#include "engine/entities/ReactiveSystem.h"

namespace game::interaction {

class ILinkedEntityRepository;
class ISpawnService;

// Gives entities that want one an object in the scene.
class InstantiateSystem : public engine::entities::ReactiveSystem<ecs::GameEntity> {
 public:
  InstantiateSystem(ecs::GameContext& game, ISpawnService& spawnService,
                    ILinkedEntityRepository& linkedEntityRepository);

 protected:
  // The mark may be gone or the entity destroyed by the time the system runs.
  bool Filter(ecs::GameEntity& entity) override { return entity.isInstantiate() && !entity.isDestroyed(); }
  void React(engine::entities::EntitySpan<ecs::GameEntity> entities) override;

 private:
  void Instantiate(ecs::GameEntity& entity);

  ecs::GameContext& _game;
  ISpawnService& _spawnService;
  ILinkedEntityRepository& _linkedEntityRepository;
};

}  // namespace game::interaction
