/*
 * Adds up matching portions from the container signals until the expected amount is reached.
 */
#include "tutorial/conditions/AddItemToInventoryCondition.h"

namespace tutorial {

using signals::SignalAddItemInContainer;

void AddItemToInventoryCondition::Watch() {
  Hear(_signals.On<SignalAddItemInContainer>([this](const SignalAddItemInContainer& added) {
    if (!Counts(added)) return;
    if (_delayFrames == 0)
      Add(added.AddedCount);
    else
      Hear(_scheduler->AfterFrames(_delayFrames, [this, count = added.AddedCount] { Add(count); }));
  }));
}

bool AddItemToInventoryCondition::Counts(const SignalAddItemInContainer& added) const {
  return added.IsInventory && added.ObjectType == _expected.ObjectType &&
         (!_expected.Source || added.Source == _expected.Source);
}

void AddItemToInventoryCondition::Add(int count) {
  // With 3 expected, portions of 2 and 2 give 2, then 4, which satisfies it.
  _addedItems += count;
  if (_collectAction) _collectAction(_addedItems);
  if (_addedItems >= _expected.TotalAmount) Satisfy();
}

}  // namespace tutorial
