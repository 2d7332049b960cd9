#pragma once

#include <vector>

#include "ecs/model/SignalEntity.h"
#include "engine/compose/SignalBus.h"
#include "engine/entities/ReactiveSystem.h"
#include "ui/framework/IUiInitializable.h"

namespace ecs {
class ActionContext;
class SignalContext;
class TutorialContext;
}  // namespace ecs

namespace game::interaction {

// Tells everybody that the game has started, once the world is there.
class SignalGameStartSystem : public engine::entities::ReactiveSystem<ecs::SignalEntity> {
 public:
  SignalGameStartSystem(ecs::SignalContext& signal, ecs::ActionContext& action,
                        ecs::TutorialContext& tutorial, std::vector<ui::IUiInitializable*> uiInitializables,
                        engine::compose::SignalBus& signals);

 protected:
  bool Filter(ecs::SignalEntity& entity) override {
    return entity.hasSignalGameStart() && !entity.isDestroyed();
  }
  void React(engine::entities::EntitySpan<ecs::SignalEntity> starts) override;

 private:
  ecs::ActionContext& _action;
  ecs::TutorialContext& _tutorial;
  const std::vector<ui::IUiInitializable*> _uiInitializables;
  engine::compose::SignalBus& _signals;
};

}  // namespace game::interaction
