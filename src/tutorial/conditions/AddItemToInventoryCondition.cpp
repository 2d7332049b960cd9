#include "tutorial/conditions/AddItemToInventoryCondition.h"

namespace tutorial {

using signals::SignalAddItemInContainer;

void AddItemToInventoryCondition::Watch() {
  Hear(_signals.On<SignalAddItemInContainer>([this](const SignalAddItemInContainer& added) {
    if (!Counts(added)) return;
    _addedItems += added.AddedCount;
    if (_collectAction) _collectAction(_addedItems);
    if (_addedItems >= _expected.TotalAmount) Satisfy();
  }));
}

bool AddItemToInventoryCondition::Counts(const SignalAddItemInContainer& added) const {
  return added.IsInventory && added.ObjectType == _expected.ObjectType &&
         (!_expected.Source || added.Source == _expected.Source);
}

}  // namespace tutorial
