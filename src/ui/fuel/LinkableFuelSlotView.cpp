/*
 * Fills the slot's widgets from a slot entity and keeps them in step with it. Listen subscribes to
 * the entity's changes and then copies its present state once; later changes arrive through the
 * listener callbacks, which use the same setters. Reset drops the subscriptions and blanks the
 * slot.
 */
#include "ui/fuel/LinkableFuelSlotView.h"

#include "ecs/model/common/Uid.h"
#include "ecs/model/game/Coins.h"
#include "engine/base/NumberText.h"
#include "engine/canvas/PointerTarget.h"
#include "ui/containers/slots/LinkableItemSlot.h"

namespace ui::fuel {

void LinkableFuelSlotView::Listen(ecs::GameEntity& slot) {
  _changes.Add(slot.SubscribeObjectTypeListener(*this));
  _changes.Add(slot.SubscribeCountListener(*this));
  _changes.Add(slot.SubscribeCountRemovedListener(*this));
  _changes.Add(slot.SubscribeAvailableListener(*this));
  _changes.Add(slot.SubscribeAvailableRemovedListener(*this));

  _entityUid = slot.uid().Value;
  SetPrice(slot.hasCoins() ? slot.coins().Value : 0);
  SetAvailable(slot.isAvailable());
  // Type and count are optional: where the entity lacks one, its widget stays as it was.
  if (slot.hasObjectType()) SetObjectType(slot.objectType().Value);
  if (slot.hasCount()) SetCount(slot.count().Value);
}

void LinkableFuelSlotView::Reset() {
  _entityUid = ecs::Uid::Empty;
  _changes.Clear();
  ShowNothing();
}

void LinkableFuelSlotView::ShowNothing() {
  _objectType = ecs::ObjectType::None;
  ImageIcon->Owner().SetActive(false);
  TextCount->Owner().SetActive(false);
  SetAvailable(true);
}

void LinkableFuelSlotView::SetAvailable(bool isAvailable) {
  Plus->SetActive(!isAvailable);
  ButtonUnlock->Owner().SetActive(!isAvailable);
}

void LinkableFuelSlotView::SetObjectType(ecs::ObjectType type) {
  _objectType = type;
  ImageIcon->Sprite = _icons.Get(type);
  ImageIcon->Owner().SetActive(true);
}

void LinkableFuelSlotView::SetCount(int count) {
  TextCount->SetText(engine::ToText(count));
  TextCount->Owner().SetActive(true);
}

// The price decides which of two marks is seen: 25 turns Price on and Advert off, 0 turns Price
// off and Advert on.
void LinkableFuelSlotView::SetPrice(int coins) {
  TextPrice->SetText(engine::ToText(coins));
  Price->SetActive(coins > 0);
  Advert->SetActive(coins <= 0);
}

engine::Subscription LinkableFuelSlotView::SubscribeDrop(std::function<void()> onDrop) {
  return engine::canvas::PointerTarget::Of(Owner()).On(
      engine::canvas::Gesture::Drop, [onDrop = std::move(onDrop)](const engine::canvas::PointerEvent& drop) {
        // Anything else that is dropped here is ignored.
        if (containers::IsStackDropped(drop)) onDrop();
      });
}

}  // namespace ui::fuel
