/*
 * Keeps the slots of a panel in step with the stacks of one container. Open subscribes to the
 * container, sizes the panel, links the stacks by their index and then listens to the slots.
 * Presses, drags and drops only create requests; the selection kept here changes when a slot
 * itself reports that it was selected or deselected. Close undoes all of this, and has to come
 * between two calls of Open, because subscriptions are added to those already held.
 */
#include "ui/containers/ALinkableContainerViewController.h"

#include <algorithm>

#include "ecs/model/common/Index.h"
#include "ecs/model/common/Uid.h"
#include "engine/base/Format.h"
#include "engine/base/Log.h"
#include "game/items/ActionExtensions.h"

namespace ui::containers {

using namespace game::items;

void ALinkableContainerViewController::Open(ecs::Uid containerUid, Call onSelect, Call onUnselect) {
  ecs::GameEntity* container = Game.GetEntityWithUid(containerUid);
  // Nothing has been stored or subscribed at this point, so an unknown container leaves the
  // controller as it was.
  if (!container) return;
  _containerUid = containerUid;
  _itemName->Configure(*_view.ItemNameInfoView);
  _onSelect = std::move(onSelect);
  _onUnselect = std::move(onUnselect);
  _changes.Add(container->SubscribeCapacityListener(*this));
  _changes.Add(container->SubscribeInContainerListener(*this));
  _changes.Add(container->SubscribeInContainerRemovedListener(*this));
  // The slots must exist before the stacks are linked, since LinkEntityToSlot skips a stack whose
  // index has no slot.
  Resize(*container);
  for (ecs::GameEntity& stack : Game.GetEntitiesWithInContainer(containerUid)) LinkEntityToSlot(stack);
  ListenSlotSelect();
}

void ALinkableContainerViewController::Close() {
  // The container is let go first, so that its changes cannot link stacks again while the slots
  // are being emptied.
  _changes.Clear();
  _containerUid = ecs::Uid::Empty;
  // The selection is forgotten before the slots are unlinked. Should a slot then report that it
  // was deselected, OnSelectedRemoved finds null and does not call _onUnselect.
  if (const LinkableItemSlot* selected = std::exchange(_selectedSlot, nullptr))
    CreateUnselectSlot(Action, selected->EntityUid());
  for (LinkableItemSlot* slot : Slots()) slot->Unlink();
  SlotSubscriptions.Clear();
  _itemName->Clear();
}

void ALinkableContainerViewController::Resize(ecs::GameEntity& container) {
  _view.Resize(container.capacity().Value);
}

void ALinkableContainerViewController::ListenSlotSelect() {
  const std::vector<LinkableItemSlot*> slots = Slots();
  for (int i = 0; i < static_cast<int>(slots.size()); ++i) {
    LinkableItemSlot& slot = *slots[i];
    SlotSubscriptions.Add(slot.SubscribeSelect([this, &slot] { SelectSlot(slot); }));
    SlotSubscriptions.Add(slot.Selected().On([this, &slot] { OnSelected(slot); }));
    SlotSubscriptions.Add(slot.Deselected().On([this] { OnSelectedRemoved(); }));
    // The index is the place of the slot in the panel, which a drop later passes on as the target.
    SubscribeDragAndDrop(slot, i);
  }
}

void ALinkableContainerViewController::SubscribeDragAndDrop(LinkableItemSlot& slot, int index) {
  SlotSubscriptions.Add(slot.SubscribeDrag([this, &slot](engine::Vector3 at) { DragSlot(slot, at); }));
  SlotSubscriptions.Add(slot.SubscribeEndDrag([this] { EndDragSlot(); }));
  SlotSubscriptions.Add(slot.SubscribeDrop([this, &slot, index] { DropSlot(index, slot); }));
}

void ALinkableContainerViewController::SelectSlot(LinkableItemSlot& slot) {
  // This is a request; _selectedSlot is set later, in OnSelected.
  CreateSelectSlot(Action, slot.EntityUid());
}

void ALinkableContainerViewController::DragSlot(const LinkableItemSlot& slot,
                                                engine::Vector3 screenPosition) {
  // An empty slot has no stack to drag.
  if (!slot.IsBound()) return;
  CreateDragSlot(Action, slot.EntityUid(), screenPosition);
  _itemName->Reset();
}

// After a drag that moved nothing, the name of the selected stack is shown again.
void ALinkableContainerViewController::EndDragSlot() {
  CreateEndDragContainerSlot(Action);
  if (_selectedSlot) _itemName->SetObjectType(_selectedSlot->ObjectType());
}

void ALinkableContainerViewController::DropSlot(int index, LinkableItemSlot& slot) {
  // The request describes the target alone: the container, the entity in the slot and the slot's
  // index.
  CreateDropContainerSlot(Action, _containerUid, slot.EntityUid(), index, Rules.ForContainer());
  _itemName->Reset();
}

void ALinkableContainerViewController::OnSelected(LinkableItemSlot& slot) {
  // Set before the callback runs, so that ItemSlot already returns the new slot to it.
  _selectedSlot = &slot;
  if (_onSelect) _onSelect();
  _itemName->SetObjectType(slot.ObjectType());
}

void ALinkableContainerViewController::OnSelectedRemoved() {
  if (!std::exchange(_selectedSlot, nullptr)) return;
  if (_onUnselect) _onUnselect();
  _itemName->Reset();
}

void ALinkableContainerViewController::LinkEntityToSlot(ecs::GameEntity& stack) {
  // A stack that moves from index 2 to index 5 is first taken out of slot 2; otherwise both slots
  // would show it.
  UnlinkSlotByUid(stack.uid().Value);
  const std::vector<LinkableItemSlot*> slots = Slots();
  const int index = stack.index().Value;
  engine::LogInfo(
      engine::Format("[ALinkableContainerViewController] LinkEntityToSlot, slot index: -> {0}, slots: {1}",
                     index, slots.size()));
  // A stack whose index lies outside the panel is shown in no slot.
  if (index < 0 || index >= static_cast<int>(slots.size())) return;
  slots[index]->Unlink();
  slots[index]->LinkTo(stack);
}

void ALinkableContainerViewController::UnlinkSlotByUid(ecs::Uid uid) {
  if (LinkableItemSlot* slot = GetSlot(uid)) slot->Unlink();
}

void ALinkableContainerViewController::OnCapacity(ecs::GameEntity& container, int) {
  Resize(container);
  // Resize may have changed the set of slots. Subscribing without clearing would make the slots
  // that stayed answer twice.
  SlotSubscriptions.Clear();
  ListenSlotSelect();
}

void ALinkableContainerViewController::OnInContainer(ecs::GameEntity& stack, ecs::Uid containerUid) {
  // A stack that now lies in another container has left this one. The call is virtual, so an
  // override of the removal handles this case too.
  if (containerUid != _containerUid) return OnInContainerRemoved(stack);
  LinkEntityToSlot(stack);
  OnContentsChanged();
}

void ALinkableContainerViewController::OnInContainerRemoved(ecs::GameEntity& stack) {
  // A disabled stack is not asked for its uid, but the contents still count as changed.
  if (stack.IsEnabled()) UnlinkSlotByUid(stack.uid().Value);
  OnContentsChanged();
}

LinkableItemSlot* ALinkableContainerViewController::GetSlot(ecs::Uid uid) const {
  for (LinkableItemSlot* slot : Slots())
    if (slot->EntityUid() == uid) return slot;
  return nullptr;
}

// Asks about the whole panel, not one slot: true when no slot holds a stack of this type.
bool ALinkableContainerViewController::IsSlotEmpty(ecs::ObjectType objectType) const {
  return std::ranges::none_of(Slots(),
                              [=](const LinkableItemSlot* slot) { return slot->ObjectType() == objectType; });
}

}  // namespace ui::containers
