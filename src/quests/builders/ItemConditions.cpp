#include "quests/builders/ItemConditions.h"

#include "game/items/ContainerSignals.h"

namespace quests {

engine::Subscription AnItemCondition::Listen() {
  return World.Signals.On<signals::SignalAddItemInContainer>(
      [this](const signals::SignalAddItemInContainer& added) {
        if (added.IsInventory && added.Source == _source && !Completed()) OnObtained(added.ObjectType);
      });
}

void ObtainItemCondition::OnObtained(ecs::ObjectType objectType) {
  if (objectType == _objectType) Complete();
}

void ObtainMultipleItemsCondition::OnObtained(ecs::ObjectType objectType) {
  if (std::erase(_missing, objectType) && _missing.empty()) Complete();
}

}  // namespace quests
