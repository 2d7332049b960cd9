#pragma once

#include "core/services/ITimeProvider.h"
#include "core/storage/IInGameSettingsService.h"
#include "ecs/model/InputEntity.h"
#include "engine/entities/ReactiveSystem.h"

namespace ecs {
class ActionContext;
class GameContext;
class InputContext;
}  // namespace ecs

namespace game::world {

// Turns movements of finger or mouse into requests to look there. They end the turn towards a marker that he
// has pressed: in flight its thing glides by, and would hold his eyes until it is far behind.
class PlayerLookInputSystem : public engine::entities::ReactiveSystem<ecs::InputEntity> {
 public:
  PlayerLookInputSystem(ecs::InputContext& input, ecs::GameContext& game, ecs::ActionContext& action,
                        core::IInGameSettingsService& inGameSettingsService,
                        core::ITimeProvider& timeProvider);

 protected:
  bool Filter(ecs::InputEntity& entity) override { return entity.hasRotateVelocity(); }
  void React(engine::entities::EntitySpan<ecs::InputEntity> entities) override;

 private:
  ecs::InputContext& _input;
  ecs::GameContext& _game;
  ecs::ActionContext& _action;
  core::IInGameSettingsService& _inGameSettingsService;
  core::ITimeProvider& _timeProvider;
};

}  // namespace game::world
