#pragma once

#include "core/settings/IConsumableObjectsBase.h"
#include "ecs/model/ActionEntity.h"
#include "ecs/model/ObjectType.h"
#include "ecs/model/Uid.h"
#include "engine/entities/ReactiveSystem.h"

namespace ecs {
class ActionContext;
class GameContext;
}  // namespace ecs

namespace game::items {

// Turns food, drink and bandages into what they do to the body. Who takes them out of the bag is up to
// whoever asks.
class ConsumeItemSystem : public engine::entities::ReactiveSystem<ecs::ActionEntity> {
 public:
  ConsumeItemSystem(ecs::ActionContext& action, ecs::GameContext& game,
                    const core::settings::IConsumableObjectsBase& consumableObjectsBase);

 protected:
  bool Filter(ecs::ActionEntity& request) override {
    return request.hasConsumeItem() && !request.isDestroyed();
  }
  void React(engine::entities::EntitySpan<ecs::ActionEntity> requests) override;

 private:
  void Consume(ecs::ObjectType type, ecs::Uid consumer);

  ecs::ActionContext& _action;
  ecs::GameContext& _game;
  const core::settings::IConsumableObjectsBase& _consumableObjectsBase;
};

}  // namespace game::items
