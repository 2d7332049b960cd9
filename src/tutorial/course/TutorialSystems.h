/*
 * Two reactive systems that pass control to each other through entities instead of calls. An added
 * InitTutorial wakes the first, which consults the service and sooner or later creates an entity
 * with CompleteTutorial. That entity wakes the second, which switches noise creation on again,
 * informs the related objects and asks for the notes' markers. Both work on the same noise
 * settings, so what the first switches off the second restores.
 */
#pragma once

#include <vector>

#include "core/settings/INoiseSettingsBase.h"
#include "ecs/model/TutorialContext.h"
#include "ecs/model/TutorialMatcher.h"
#include "engine/entities/ReactiveSystem.h"
#include "tutorial/course/ITutorialService.h"
#include "ui/framework/ITutorialRelatedObject.h"

namespace ecs {
// The declaration is enough here, since the systems only hold references to the context.
class ActionContext;
}

// Start the lessons when a game begins, and end them. Without lessons they end at once, so that the related
// objects always hear of an end.
namespace tutorial {

// Its completion callback captures this system, so the system has to live until the service has
// called it.
class InitTutorialSystem : public engine::entities::ReactiveSystem<ecs::TutorialEntity> {
 public:
  InitTutorialSystem(ecs::TutorialContext& tutorial, ecs::ActionContext& action, ITutorialService& service,
                     std::vector<ui::ITutorialRelatedObject*> relatedObjects,
                     core::settings::INoiseSettingsBase& noise)
      : ReactiveSystem(tutorial, {ecs::TutorialMatcher::InitTutorial().Added()}),
        _tutorial(tutorial),
        _action(action),
        _service(service),
        _relatedObjects(std::move(relatedObjects)),
        _noise(noise) {}

 protected:
  // An entity already marked as destroyed is skipped, so a request that was handled once does not
  // start the lessons twice.
  bool Filter(ecs::TutorialEntity& entity) override {
    return entity.isInitTutorial() && !entity.isDestroyed();
  }
  void React(engine::entities::EntitySpan<ecs::TutorialEntity> beginnings) override;

 private:
  void Complete(bool tutorialStarted);

  ecs::TutorialContext& _tutorial;
  ecs::ActionContext& _action;
  ITutorialService& _service;
  // The pointers are not owned. Each system has its own list, so an object that should hear of
  // both start and end must be passed to both constructors.
  const std::vector<ui::ITutorialRelatedObject*> _relatedObjects;
  core::settings::INoiseSettingsBase& _noise;
};

class CompleteTutorialSystem : public engine::entities::ReactiveSystem<ecs::TutorialEntity> {
 public:
  CompleteTutorialSystem(ecs::TutorialContext& tutorial, ecs::ActionContext& action,
                         std::vector<ui::ITutorialRelatedObject*> relatedObjects,
                         core::settings::INoiseSettingsBase& noise)
      : ReactiveSystem(tutorial, {ecs::TutorialMatcher::CompleteTutorial().Added()}),
        _action(action),
        _relatedObjects(std::move(relatedObjects)),
        _noise(noise) {}

 protected:
  bool Filter(ecs::TutorialEntity& entity) override {
    return entity.hasCompleteTutorial() && !entity.isDestroyed();
  }
  void React(engine::entities::EntitySpan<ecs::TutorialEntity> ends) override;

 private:
  ecs::ActionContext& _action;
  const std::vector<ui::ITutorialRelatedObject*> _relatedObjects;
  core::settings::INoiseSettingsBase& _noise;
};

}  // namespace tutorial
