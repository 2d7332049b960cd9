#pragma once

#include "ecs/model/GameEntity.h"
#include "engine/entities/ReactiveSystem.h"
#include "game/interaction/ILinkedEntityRepository.h"

namespace ecs {
class GameContext;
}

namespace game::world {

// An object with parts to use gets them when it comes into the scene. From a saved game they are there
// already, and are only linked to it again.
class CreateUsableSystem : public engine::entities::ReactiveSystem<ecs::GameEntity> {
 public:
  CreateUsableSystem(ecs::GameContext& game, interaction::ILinkedEntityRepository& linkedEntityRepository);

 protected:
  bool Filter(ecs::GameEntity& entity) override { return entity.hasUsableOwner() && !entity.isDestroyed(); }
  void React(engine::entities::EntitySpan<ecs::GameEntity> owners) override;

 private:
  ecs::GameContext& _game;
  interaction::ILinkedEntityRepository& _linkedEntityRepository;
};

}  // namespace game::world
