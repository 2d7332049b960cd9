#pragma once

#include "ecs/model/GameContext.h"
#include "engine/entities/ReactiveSystem.h"

namespace quests {

// Puts a note on its place in the oasis.
class SetNotePositionSystem : public engine::entities::ReactiveSystem<ecs::GameEntity> {
 public:
  explicit SetNotePositionSystem(ecs::GameContext& game);

 protected:
  bool Filter(ecs::GameEntity& entity) override {
    return entity.hasParentTransform() && entity.hasNote() && entity.hasParent() && !entity.isDestroyed();
  }
  void React(engine::entities::EntitySpan<ecs::GameEntity> notes) override;
};

}  // namespace quests
