#pragma once

#include "ecs/model/ActionContext.h"
#include "ecs/model/UidGenerator.h"
#include "ecs/model/action/CreateNote.h"
#include "ecs/runtime/RequestSystem.h"
#include "game/TutorialState.h"

namespace ecs {
class GameContext;
class GameEntity;
}  // namespace ecs

namespace game {
class INoteModel;
}

namespace quests {

// Lays a note into its oasis, for the player to find. Of several places that are ready for the same note, as
// after a restart, only the first gets it.
class CreateNoteSystem : public ecs::RequestSystem<&ecs::ActionEntity::createNote> {
 public:
  CreateNoteSystem(ecs::ActionContext& action, ecs::GameContext& game, ecs::UidGenerator& uids,
                   const game::TutorialState& tutorial);

 private:
  void CarryOut(const Request& request) override;
  void CreateNote(game::INoteModel& model, const ecs::GameEntity& oasis);

  ecs::ActionContext& _action;
  ecs::GameContext& _game;
  ecs::UidGenerator& _uids;
  const game::TutorialState& _tutorial;
};

}  // namespace quests
