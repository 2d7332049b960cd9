#include "game/items/changes/ConsumeItemSystem.h"

#include <cmath>

#include "ecs/model/ActionContext.h"
#include "ecs/model/ActionMatcher.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/action/ChangeHealth.h"
#include "ecs/model/action/ChangeHunger.h"
#include "ecs/model/action/ChangeThirst.h"
#include "ecs/model/action/ConsumeItem.h"
#include "ecs/model/game/ObjectType.h"

namespace game::items {
namespace {

bool IsFelt(float change) {
  return std::abs(change) > 0.1f;
}

}  // namespace

ConsumeItemSystem::ConsumeItemSystem(ecs::ActionContext& action, ecs::GameContext& game,
                                     const core::settings::IConsumableObjectsBase& consumableObjectsBase)
    : ReactiveSystem(action, {ecs::ActionMatcher::ConsumeItem().Added()}),
      _action(action),
      _game(game),
      _consumableObjectsBase(consumableObjectsBase) {}

void ConsumeItemSystem::React(engine::entities::EntitySpan<ecs::ActionEntity> requests) {
  for (ecs::ActionEntity& request : requests) {
    request.isDestroyed(true);
    const ecs::GameEntity* item = _game.GetEntityWithUid(request.consumeItem().ItemUid);
    if (item) Consume(item->objectType().Value, request.consumeItem().ConsumerUid);
  }
}

void ConsumeItemSystem::Consume(ecs::ObjectType type, ecs::Uid consumer) {
  const core::settings::ConsumableObjectVo& effect = _consumableObjectsBase.GetConsumable(type);
  if (IsFelt(effect.Health)) _action.CreateEntity().AddChangeHealth(consumer, effect.Health);
  if (IsFelt(effect.Hunger)) _action.CreateEntity().AddChangeHunger(consumer, effect.Hunger);
  if (IsFelt(effect.Thirst)) _action.CreateEntity().AddChangeThirst(consumer, effect.Thirst);
}

}  // namespace game::items
