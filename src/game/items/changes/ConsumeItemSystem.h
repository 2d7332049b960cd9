#pragma once

#include "core/settings/IConsumableObjectsBase.h"
#include "ecs/model/ActionContext.h"
#include "ecs/model/ObjectType.h"
#include "ecs/model/Uid.h"
#include "ecs/model/action/ConsumeItem.h"
#include "ecs/runtime/RequestSystem.h"

namespace ecs {
class GameContext;
}

namespace game::items {

// Applies the effects of food, drink and bandages to the body. It does not take them out of the bag.
class ConsumeItemSystem : public ecs::RequestSystem<&ecs::ActionEntity::consumeItem> {
 public:
  ConsumeItemSystem(ecs::ActionContext& action, ecs::GameContext& game,
                    const core::settings::IConsumableObjectsBase& consumableObjectsBase);

 private:
  void CarryOut(const Request& request) override;
  void Consume(ecs::ObjectType type, ecs::Uid consumer);

  ecs::ActionContext& _action;
  ecs::GameContext& _game;
  const core::settings::IConsumableObjectsBase& _consumableObjectsBase;
};

}  // namespace game::items
