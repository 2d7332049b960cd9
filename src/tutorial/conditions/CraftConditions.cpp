/*
 * Lets a tutorial step wait until one craft slot starts or finishes a given thing. Both conditions
 * look the slot's entity up once, when they begin to watch, and then react to component events on
 * that entity. A start is made of two events, a new object type and the begin of processing; each
 * sets its own flag and runs the same check, so their order doesn't matter.
 */
#include "tutorial/conditions/CraftConditions.h"

#include "ecs/model/GameContext.h"
#include "ecs/model/common/Index.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/game/InContainer.h"
#include "engine/base/Errors.h"
#include "tutorial/conditions/TutorialUtils.h"

namespace tutorial {
namespace {

ecs::GameEntity& Find(const CraftSlot& wanted, ecs::GameContext& game) {
  if (const ecs::GameEntity* station = GetStation(wanted.StationType, game))
    for (ecs::GameEntity& slot : game.GetEntitiesWithInContainer(station->uid().Value))
      if (slot.hasIndex() && slot.index().Value == wanted.SlotIndex) return slot;
  throw engine::ArgumentError("CraftingItemInProcessCondition: no craft slot with index " +
                              std::to_string(wanted.SlotIndex));
}

bool Holds(const ecs::GameEntity& slot, ecs::ObjectType type) {
  return slot.hasObjectType() && slot.objectType().Value == type;
}

}  // namespace

void StartCraftItemCondition::Watch() {
  ecs::GameEntity& slot = Find(_slot, _game);
  // Forgets what an earlier watch may have seen, so that only events from now on count.
  _hasNewType = _hasBegun = false;
  Hear(slot.SubscribeObjectTypeListener(*this));
  Hear(slot.SubscribeInProcessingListener(*this));
}

void StartCraftItemCondition::OnObjectType(ecs::GameEntity& slot, ecs::ObjectType) {
  _hasNewType = true;
  Check(slot);
}

void StartCraftItemCondition::OnInProcessing(ecs::GameEntity& slot) {
  _hasBegun = true;
  Check(slot);
}

void StartCraftItemCondition::Check(const ecs::GameEntity& slot) {
  if (_hasNewType && _hasBegun && slot.isInProcessing() && Holds(slot, _craftingObject)) Satisfy();
}

void SpeedUpCraftItemCondition::Watch() {
  ecs::GameEntity& slot = Find(_slot, _game);
  // A craft that has finished before the watch is tested at once, instead of waiting for an event
  // that has already passed.
  if (slot.isCompleted())
    OnInProcessingRemoved(slot);
  else
    Hear(slot.SubscribeInProcessingRemovedListener(*this));
}

void SpeedUpCraftItemCondition::OnInProcessingRemoved(ecs::GameEntity& slot) {
  if (Holds(slot, _craftingObject)) Satisfy();
}

}  // namespace tutorial
