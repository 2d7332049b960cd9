/*
 * Turns request entities into the start and the end of the lessons. The first system either starts
 * the service or reports an end at once, and both ways lead through Complete to an entity that the
 * second system handles.
 */
#include "tutorial/course/TutorialSystems.h"

#include "ecs/model/ActionContext.h"
#include "ecs/model/action/SetNotesMarkers.h"
#include "ecs/model/tutorial/CompleteTutorial.h"

namespace tutorial {

void InitTutorialSystem::React(engine::entities::EntitySpan<ecs::TutorialEntity> beginnings) {
  for (ecs::TutorialEntity& beginning : beginnings) {
    // Marked first, so that Filter turns the entity down if it comes up again.
    beginning.isDestroyed(true);
    if (!_service.CanStartTutorial()) {
      Complete(false);
      continue;
    }
    _noise.EnableNoiseCreation(false);
    for (ui::ITutorialRelatedObject* object : _relatedObjects) object->HandleStartTutorial();
    // In a saved game the notes are there before the lessons go on.
    _action.CreateEntity().AddSetNotesMarkers(false);
    // The callback may run after this loop has ended, so it captures the system and not the
    // entity.
    _service.Start([this](bool newTutorialStarted) { Complete(newTutorialStarted); });
  }
}

void InitTutorialSystem::Complete(bool tutorialStarted) {
  _tutorial.CreateEntity().AddCompleteTutorial(tutorialStarted);
}

void CompleteTutorialSystem::React(engine::entities::EntitySpan<ecs::TutorialEntity> ends) {
  for (ecs::TutorialEntity& end : ends) {
    end.isDestroyed(true);
    _noise.EnableNoiseCreation(true);
    for (ui::ITutorialRelatedObject* object : _relatedObjects) object->HandleCompleteTutorial();
    _action.CreateEntity().AddSetNotesMarkers(true);
  }
}

}  // namespace tutorial
