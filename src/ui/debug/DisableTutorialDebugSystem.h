/*
 * Cancels the start of the tutorial when the settings turn it off: the entities that ask for the
 * start are marked destroyed, and a CompleteTutorial is created in their stead.
 */
#pragma once

#include "core/settings/IDebugSettingsBase.h"
#include "ecs/model/TutorialContext.h"
#include "ecs/model/TutorialMatcher.h"
#include "ecs/model/tutorial/CompleteTutorial.h"
#include "engine/entities/ReactiveSystem.h"

namespace ui::debug {

// Switches the tutorial off when the debug settings say so.
class DisableTutorialDebugSystem : public engine::entities::ReactiveSystem<ecs::TutorialEntity> {
 public:
  DisableTutorialDebugSystem(ecs::TutorialContext& tutorial,
                             const core::settings::IDebugSettingsBase& settings)
      : ReactiveSystem(tutorial, {ecs::TutorialMatcher::InitTutorial().Added()}),
        _tutorial(tutorial),
        _settings(settings) {}

 protected:
  bool Filter(ecs::TutorialEntity& entity) override {
    // Beginnings already marked destroyed are left out, so they do not cause another
    // CompleteTutorial.
    return entity.isInitTutorial() && !entity.isDestroyed();
  }
  void React(engine::entities::EntitySpan<ecs::TutorialEntity> beginnings) override {
    if (_settings.EnableTutorial()) return;
    for (ecs::TutorialEntity& beginning : beginnings) beginning.isDestroyed(true);
    // Stands after the loop, so two beginnings in one batch still give a single CompleteTutorial.
    _tutorial.CreateEntity().AddCompleteTutorial(false);
  }

 private:
  ecs::TutorialContext& _tutorial;
  const core::settings::IDebugSettingsBase& _settings;
};

}  // namespace ui::debug
