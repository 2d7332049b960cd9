#pragma once

#include "ecs/model/ActionContext.h"
#include "ecs/model/UidGenerator.h"
#include "engine/entities/ReactiveSystem.h"

namespace ecs {
class GameContext;
class GameEntity;
}  // namespace ecs

namespace quests {

class INoteModel;

// Lays a note into its oasis, for the player to find.
class CreateNoteSystem : public engine::entities::ReactiveSystem<ecs::ActionEntity> {
 public:
  CreateNoteSystem(ecs::ActionContext& action, ecs::GameContext& game, ecs::UidGenerator& uids);

 protected:
  bool Filter(ecs::ActionEntity& request) override {
    return request.hasCreateNote() && !request.isDestroyed();
  }
  void React(engine::entities::EntitySpan<ecs::ActionEntity> requests) override;

 private:
  void CreateNote(INoteModel& model, const ecs::GameEntity& oasis);

  ecs::ActionContext& _action;
  ecs::GameContext& _game;
  ecs::UidGenerator& _uids;
};

}  // namespace quests
