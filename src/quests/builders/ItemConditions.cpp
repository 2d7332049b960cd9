#include "quests/builders/ItemConditions.h"

#include <algorithm>

#include "ecs/model/ContainerSignals.h"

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
  if (!std::ranges::count(_wanted, objectType) || World.Records.HasObtained(QuestId(), objectType)) return;
  World.Records.AddObtained(QuestId(), objectType);
  World.Action.CreateEntity().isSaveGame(true);  // the quest does not give it again
  if (AlreadyCompleted()) Complete();
}

// Also true at the start of a game that was ended in the frame in which he took the last of them.
bool ObtainMultipleItemsCondition::AlreadyCompleted() const {
  return std::ranges::all_of(
      _wanted, [this](ecs::ObjectType type) { return World.Records.HasObtained(QuestId(), type); });
}

}  // namespace quests
