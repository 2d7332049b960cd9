/*
 * Each helper makes a new entity in the action context and puts a single request component or flag
 * on it. The helpers themselves change no health, slot or container: that is left to the system
 * that reacts to the component. They return nothing, so a caller can't learn the outcome here.
 */
#pragma once

#include "ecs/model/ActionContext.h"
#include "ecs/model/action/AddItemToContainer.h"
#include "ecs/model/action/ChangeDurability.h"
#include "ecs/model/action/ChangeHealth.h"
#include "ecs/model/action/ChangeHunger.h"
#include "ecs/model/action/ChangeThirst.h"
#include "ecs/model/action/DragSlot.h"
#include "ecs/model/action/DropSlot.h"
#include "ecs/model/action/PlayerLook.h"
#include "ecs/model/action/RemoveInteractingFromItem.h"
#include "ecs/model/action/SelectSlot.h"
#include "ecs/model/action/UnselectSlot.h"

// Creates the most common requests. A request is carried out in the same frame, or in the next one when its
// system has already run.
namespace game::items {

// Two calls for one target in the same frame make two entities; the later delta doesn't replace
// the earlier one.
inline void CreateChangeHealth(ecs::ActionContext& action, ecs::Uid target, float delta) {
  action.CreateEntity().AddChangeHealth(target, delta);
}
inline void CreateChangeHunger(ecs::ActionContext& action, ecs::Uid target, float delta) {
  action.CreateEntity().AddChangeHunger(target, delta);
}
inline void CreateChangeThirst(ecs::ActionContext& action, ecs::Uid target, float delta) {
  action.CreateEntity().AddChangeThirst(target, delta);
}
inline void CreateChangeDurability(ecs::ActionContext& action, ecs::Uid target, float delta) {
  action.CreateEntity().AddChangeDurability(target, delta);
}

inline void CreateRemoveInteracting(ecs::ActionContext& action, ecs::Uid item) {
  action.CreateEntity().AddRemoveInteractingFromItem(item);
}
inline void CreatePlayerLook(ecs::ActionContext& action, engine::Quaternion rotation) {
  action.CreateEntity().AddPlayerLook(rotation);
}

// The data comes by value and is moved into the request, so a caller that no longer needs its own
// can move it in.
inline void CreateAddItemInContainer(ecs::ActionContext& action, ecs::AddItemToContainerData data) {
  action.CreateEntity().AddAddItemToContainer(std::move(data));
}

inline void CreateSelectSlot(ecs::ActionContext& action, ecs::Uid item) {
  action.CreateEntity().AddSelectSlot(item);
}
inline void CreateUnselectSlot(ecs::ActionContext& action, ecs::Uid item) {
  action.CreateEntity().AddUnselectSlot(item);
}

inline void CreateDragSlot(ecs::ActionContext& action, ecs::Uid item, engine::Vector3 screenPosition) {
  action.CreateEntity().AddDragSlot(item, screenPosition);
}
// The end of a drag carries no data, so a flag is enough. A drop on a slot is a request of its
// own, made by CreateDropContainerSlot.
inline void CreateEndDragContainerSlot(ecs::ActionContext& action) {
  action.CreateEntity().isEndDragSlot(true);
}
// The request outlives this call, and the shared pointer keeps the strategy alive until it is
// carried out.
inline void CreateDropContainerSlot(ecs::ActionContext& action, ecs::Uid container, ecs::Uid item,
                                    int slotIndex, std::shared_ptr<IDropSlotStrategy> strategy) {
  action.CreateEntity().AddDropSlot(container, item, slotIndex, std::move(strategy));
}

}  // namespace game::items
