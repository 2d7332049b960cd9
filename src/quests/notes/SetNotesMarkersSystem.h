#pragma once

#include "ecs/model/ActionContext.h"
#include "ecs/model/GameContext.h"
#include "engine/entities/ReactiveSystem.h"

namespace ecs {
class QuestContext;
}

namespace quests {

// Shows or hides the markers of notes. In an oasis where a quest runs, the quest's own markers are enough.
class SetNotesMarkersSystem : public engine::entities::ReactiveSystem<ecs::ActionEntity> {
 public:
  SetNotesMarkersSystem(ecs::ActionContext& action, ecs::GameContext& game, ecs::QuestContext& quest);

 protected:
  bool Filter(ecs::ActionEntity& request) override {
    return request.hasSetNotesMarkers() && !request.isDestroyed();
  }
  void React(engine::entities::EntitySpan<ecs::ActionEntity> requests) override;

 private:
  void Mark();
  void Unmark();

  ecs::QuestContext& _quest;
  ecs::EntitySet<ecs::GameEntity> _notes;
};

}  // namespace quests
