/*
 * Mirrors one stack in a slot. Listen subscribes to its components and draws their present values,
 * later changes arrive through the listener methods, Unlisten ends the subscriptions and Reset
 * empties the picture. Touches are passed on to whoever subscribes to select, drag, end of drag or
 * drop. The long press for the description is stopped by a drag and armed again after it.
 */
#include "ui/containers/slots/LinkableItemSlot.h"

#include <cmath>

#include "ecs/model/common/Uid.h"
#include "ecs/model/game/MaxDurability.h"
#include "engine/base/NumberText.h"
#include "ui/containers/slots/ShowInfoOnLongPress.h"

namespace ui::containers {

using engine::canvas::Gesture;
using engine::canvas::PointerTarget;

void LinkableItemSlot::Listen(ecs::GameEntity& stack) {
  _changes.Add(stack.SubscribeCountListener(*this));
  _changes.Add(stack.SubscribeFuelListener(*this));
  _changes.Add(stack.SubscribeObjectTypeListener(*this));
  _changes.Add(stack.SubscribeSelectedItemListener(*this));
  _changes.Add(stack.SubscribeSelectedItemRemovedListener(*this));
  _changes.Add(stack.SubscribeDurabilityListener(*this));

  _entityUid = stack.uid().Value;
  // The type comes first, because SetFuel does nothing while the slot has none and the long press
  // below is armed with it.
  if (stack.hasObjectType()) SetObjectType(stack.objectType().Value);
  if (stack.hasCount()) SetCount(stack.count().Value);
  if (stack.hasFuel()) SetFuel(stack.fuel().Value);
  SetDurability(stack, stack.hasDurability() ? stack.durability().Value : 0);
  ArmLongPress();
}

void LinkableItemSlot::Unlisten(ecs::GameEntity&) {
  // Only the link to the stack ends here. Picture, count and uid stay until Reset.
  _changes.Clear();
  SetSelect(false);
  _longPress.End();
}

void LinkableItemSlot::Reset() {
  // After Unlisten the mark is already off, and the test keeps the deselected event from firing a
  // second time.
  if (ImageSelect->IsActiveItself()) SetSelect(false);  // a destroyed stack does not
  _entityUid = ecs::Uid::Empty;
  _objectType = ecs::ObjectType::None;
  _count = 0;
  _isFuel = false;
  ImageIcon->Owner().SetActive(false);
  TextCount->Owner().SetActive(false);
  ImageDurability->Owner().SetActive(false);
  // Hides the fuel, since the flag above is now false, but keeps the wish to show it for the next
  // stack.
  SetShowFuel(_showsFuel);
  _longPress.End();
}

void LinkableItemSlot::OnCount(ecs::GameEntity&, int value) {
  SetCount(value);
  // Repeats the event for a slot that stays selected, so that listeners judge the stack anew: one
  // that went from 2 to 1 can no longer be split.
  if (ImageSelect->IsActiveItself()) _selected.Fire();
}

void LinkableItemSlot::SetObjectType(ecs::ObjectType type) {
  _objectType = type;
  ImageIcon->Sprite = _icons.Get(type);
  ImageIcon->Owner().SetActive(true);
}

void LinkableItemSlot::SetCount(int count) {
  _count = count;
  TextCount->SetText(engine::ToText(count));
  TextCount->Owner().SetActive(true);
}

void LinkableItemSlot::SetFuel(float fuel) {
  if (_objectType == ecs::ObjectType::None) return;
  _isFuel = true;
  // Rounds to the nearest whole number, and in the default mode halves go to the even one: 2.5
  // shows 2 and 3.5 shows 4.
  TextFuelCount->SetText(engine::ToText(static_cast<int>(std::nearbyint(fuel))));
  SetShowFuel(_showsFuel);
}

void LinkableItemSlot::SetShowFuel(bool isShown) {
  _showsFuel = isShown;
  // Needs both the wish to show fuel and a stack that has it, so the two can change in either
  // order.
  FuelFrame->SetActive(_showsFuel && _isFuel);
  TextFuelCount->Owner().SetActive(_showsFuel && _isFuel);
}

void LinkableItemSlot::SetDurability(const ecs::GameEntity& stack, float durability) {
  ImageDurability->Owner().SetActive(stack.hasMaxDurability());
  // The filled share of the bar: 30 of 120 gives 0.25.
  if (stack.hasMaxDurability()) ImageDurability->Amount = durability / stack.maxDurability().Value;
}

// Fires at each call, even when the state stays the same, so callers test first where a repeat
// would matter.
void LinkableItemSlot::SetSelect(bool isSelected) {
  ImageSelect->SetActive(isSelected);
  (isSelected ? _selected : _deselected).Fire();
}

engine::Subscription LinkableItemSlot::SubscribeSelect(Call onSelect) {
  return On(Gesture::Down, std::move(onSelect));
}

engine::Subscription LinkableItemSlot::SubscribeDrag(std::function<void(engine::Vector3)> onDrag) {
  return PointerTarget::Of(Owner()).On(
      Gesture::Drag, [this, onDrag = std::move(onDrag)](const engine::canvas::PointerEvent& event) {
        // A finger that drags is no longer holding still, so the description must not pop up on
        // the way.
        _longPress.End();
        onDrag({event.HitPosition.X, event.HitPosition.Y, 0});
      });
}

engine::Subscription LinkableItemSlot::SubscribeEndDrag(Call onEndDrag) {
  return On(Gesture::EndDrag, [this, onEndDrag = std::move(onEndDrag)] {
    ArmLongPress();
    onEndDrag();
  });
}

engine::Subscription LinkableItemSlot::SubscribeDrop(Call onDrop) {
  return PointerTarget::Of(Owner()).On(
      Gesture::Drop, [this, onDrop = std::move(onDrop)](const engine::canvas::PointerEvent& drop) {
        // Done before the test, so the long press works again even when the drop is ignored.
        ArmLongPress();
        if (IsStackDropped(drop)) onDrop();
      });
}

void LinkableItemSlot::ArmLongPress() {
  _longPress = ShowInfoOnLongPress(Owner(), _scheduler, _signals, _objectType);
}

engine::Subscription LinkableItemSlot::On(Gesture gesture, Call call) {
  return PointerTarget::Of(Owner()).On(gesture, [call = std::move(call)](const auto&) { call(); });
}

bool IsStackDropped(const engine::canvas::PointerEvent& drop) {
  // False when nothing was dragged, when the dragged object is no slot, and when that slot is not
  // bound, so pulling an empty slot onto another has no effect.
  const auto* from = drop.Dragged ? drop.Dragged->Get<LinkableItemSlot>() : nullptr;
  return from && from->IsBound();
}

}  // namespace ui::containers
