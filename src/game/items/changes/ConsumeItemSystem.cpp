/*
 * Turns the use of an item into separate requests to change health, hunger and thirst. CarryOut
 * finds the type of the item by its uid, and Consume looks up the effects of that type and issues
 * a request for each one that is large enough.
 */
#include "game/items/changes/ConsumeItemSystem.h"

#include <cmath>

#include "ecs/model/ActionMatcher.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/game/ObjectType.h"
#include "game/items/ActionExtensions.h"

namespace game::items {
namespace {

// Works on the absolute value, so losses count too: -5 is felt, while 0.05 and 0 are not.
bool IsFelt(float change) {
  return std::abs(change) > 0.1f;
}

}  // namespace

ConsumeItemSystem::ConsumeItemSystem(ecs::ActionContext& action, ecs::GameContext& game,
                                     const core::settings::IConsumableObjectsBase& consumableObjectsBase)
    : RequestSystem(action, ecs::ActionMatcher::ConsumeItem()),
      _action(action),
      _game(game),
      _consumableObjectsBase(consumableObjectsBase) {}

void ConsumeItemSystem::CarryOut(const Request& request) {
  const ecs::GameEntity* item = _game.GetEntityWithUid(request.ItemUid);
  // The type is read from the entity, so an item that no longer exists has no effect.
  if (item) Consume(item->objectType().Value, request.ConsumerUid);
}

void ConsumeItemSystem::Consume(ecs::ObjectType type, ecs::Uid consumer) {
  const core::settings::ConsumableObjectVo& effect = _consumableObjectsBase.GetConsumable(type);
  if (IsFelt(effect.Health)) CreateChangeHealth(_action, consumer, effect.Health);
  if (IsFelt(effect.Hunger)) CreateChangeHunger(_action, consumer, effect.Hunger);
  if (IsFelt(effect.Thirst)) CreateChangeThirst(_action, consumer, effect.Thirst);
}

}  // namespace game::items
