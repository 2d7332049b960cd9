#pragma once

#include "ecs/model/ActionContext.h"
#include "ecs/model/GameContext.h"
#include "engine/entities/ReactiveSystem.h"
#include "game/TutorialState.h"

namespace ecs {
class QuestContext;
}

namespace quests {

// Shows or hides the markers of notes. In an oasis where a quest runs, the quest's own markers are enough.
// When a quest starts, only the notes beside it lose theirs; in the lessons all do.
class SetNotesMarkersSystem : public engine::entities::ReactiveSystem<ecs::ActionEntity> {
 public:
  SetNotesMarkersSystem(ecs::ActionContext& action, ecs::GameContext& game, ecs::QuestContext& quest,
                        const game::TutorialState& tutorial);

 protected:
  bool Filter(ecs::ActionEntity& request) override {
    return request.hasSetNotesMarkers() && !request.isDestroyed();
  }
  void React(engine::entities::EntitySpan<ecs::ActionEntity> requests) override;

 private:
  void Mark();
  void Unmark();
  bool IsQuestAt(const ecs::GameEntity& note) const;

  ecs::QuestContext& _quest;
  const game::TutorialState& _tutorial;
  ecs::EntitySet<ecs::GameEntity> _notes;
};

}  // namespace quests
