/*
 * Keeps the widgets of one station slot in step with its entity. Listen subscribes to the slot's
 * changes and then replays its present state through the setters and handlers that later changes
 * use too. Reset goes the other way: it forgets the uid, drops the subscriptions and hides the
 * widgets. Several setters switch the same widgets, so the order of calls decides what is seen.
 */
#include "ui/crafting/LinkableCraftSlotItemView.h"

#include "ecs/model/common/Uid.h"
#include "engine/base/Durations.h"
#include "engine/base/NumberText.h"

namespace ui::crafting {

void LinkableCraftSlotItemView::Listen(ecs::GameEntity& slot) {
  _changes.Add(slot.SubscribeObjectTypeListener(*this));
  _changes.Add(slot.SubscribeCountListener(*this));
  _changes.Add(slot.SubscribeCountRemovedListener(*this));
  _changes.Add(slot.SubscribeCountdownListener(*this));
  _changes.Add(slot.SubscribeCountdownRemovedListener(*this));
  _changes.Add(slot.SubscribeInProcessingListener(*this));
  _changes.Add(slot.SubscribeInProcessingRemovedListener(*this));
  _changes.Add(slot.SubscribeCompletedListener(*this));
  _changes.Add(slot.SubscribeCompletedRemovedListener(*this));
  _changes.Add(slot.SubscribeAvailableListener(*this));
  _changes.Add(slot.SubscribeAvailableRemovedListener(*this));

  _entityUid = slot.uid().Value;
  // The order matters: SetProcessing may show the speed-up button, which SetCompleted then hides
  // for a finished slot, and OnCountdown comes last to correct the timer that SetProcessing
  // switched on or off.
  SetAvailable(slot.isAvailable());
  SetProcessing(slot.isInProcessing());
  SetCompleted(slot.isCompleted());
  // A missing type or count leaves the icon or the number as it was, so leftovers of an earlier
  // slot have to be hidden by Reset or ShowNothing.
  if (slot.hasObjectType()) OnObjectType(slot, slot.objectType().Value);
  if (slot.hasCount()) OnCount(slot, slot.count().Value);
  if (slot.hasCountdown()) OnCountdown(slot, slot.countdown().CurrentTimeS);
}

void LinkableCraftSlotItemView::Reset() {
  _entityUid = ecs::Uid::Empty;
  _changes.Clear();
  ShowNothing();
  ButtonUnlock->Owner().SetActive(false);
}

void LinkableCraftSlotItemView::ShowNothing() {
  _objectType = ecs::ObjectType::None;
  Plus->SetActive(false);
  ShowTimer(false);
  ImageIcon->Owner().SetActive(false);
  TextCount->Owner().SetActive(false);
  ButtonSpeedUp->Owner().SetActive(false);
  ButtonTake->Owner().SetActive(false);
}

void LinkableCraftSlotItemView::SetAvailable(bool value) {
  Plus->SetActive(!value);
  ButtonUnlock->Owner().SetActive(!value);
}

void LinkableCraftSlotItemView::SetProcessing(bool value) {
  ShowTimer(value);
  ButtonSpeedUp->Owner().SetActive(value);
}

void LinkableCraftSlotItemView::SetCompleted(bool value) {
  ButtonTake->Owner().SetActive(value);
  if (value) ButtonSpeedUp->Owner().SetActive(false);
}

void LinkableCraftSlotItemView::OnObjectType(ecs::GameEntity&, ecs::ObjectType value) {
  _objectType = value;
  ImageIcon->Sprite = _icons.Get(value);
  ImageIcon->Owner().SetActive(true);
}

void LinkableCraftSlotItemView::OnCount(ecs::GameEntity&, int value) {
  TextCount->SetText(engine::ToText(value));
  TextCount->Owner().SetActive(true);
}

void LinkableCraftSlotItemView::OnCountdown(ecs::GameEntity&, float seconds) {
  constexpr float Endless = 20'000'000;
  // Zero or less changes nothing, so the last text stays. 90.7 seconds shows the timer and passes
  // 90 to the text, while 20,000,000 or more hides the timer, though the slot may still be in
  // processing.
  if (seconds <= 0) return;
  ShowTimer(seconds < Endless);
  if (seconds < Endless) TextTimer->SetText(engine::SecondsToString(static_cast<std::int64_t>(seconds)));
}

void LinkableCraftSlotItemView::OnCountdownRemoved(ecs::GameEntity&) {
  ButtonSpeedUp->Owner().SetActive(false);
}

void LinkableCraftSlotItemView::ShowTimer(bool value) {
  ImageTimerIcon->SetActive(value);
  TextTimer->Owner().SetActive(value);
}

}  // namespace ui::crafting
