/*
 * Turns game signals into the progress of one diary task. The constructor either fills the count
 * of a finished task or loads the stored count and subscribes to the one signal that fits the
 * task's type. The handlers sift the events and pass the rest to Count, directly or through
 * CountOnce, and Count hands over to Complete when the target is reached. Each change is stored
 * before the listeners hear of it.
 */
#include "quests/diary/QuestCondition.h"

#include <algorithm>

#include "ecs/model/ContainerSignals.h"
#include "engine/base/Errors.h"
#include "engine/base/Format.h"
#include "game/items/CraftSignals.h"
#include "game/world/GameSignals.h"

namespace quests {

using namespace signals;
using core::settings::EQuestConditionType;

QuestCondition::QuestCondition(const core::settings::DiaryQuestVo& quest, bool isCompleted,
                               IConditionParamsPersistence& persistence, engine::compose::SignalBus& signals)
    : _questIndex(quest.Index),
      _type(quest.CompleteConditionType),
      _target(quest.Target()),
      _persistence(persistence),
      _isCompleted(isCompleted) {
  // A finished task shows a full count, such as 5 of 5, without reading the store. It subscribes
  // to nothing, so no event can move it.
  if (isCompleted) {
    _count.Value = _target;
    return;
  }
  _count = persistence.LoadCount(quest.Index, quest.CompleteConditionType);
  // Comes after the load, so that events add to the stored count.
  _heard = Listen(quest.CompleteConditionSettings, signals);
}

// The handlers keep their own copy of the type or name, because wanted is a reference that need
// not outlive this call.
engine::Subscription QuestCondition::Listen(const core::settings::ConditionSettings& wanted,
                                            engine::compose::SignalBus& signals) {
  const ecs::ObjectType type = wanted.ExpectedObjectType;
  switch (_type) {
    case EQuestConditionType::CollectItems:
      return signals.On<SignalAddItemInContainer>([this, type](const SignalAddItemInContainer& added) {
        using enum ecs::ItemToContainerSource;
        // An item that enters the inventory from another source adds nothing to the task.
        const bool isFound = added.Source == Loot || added.Source == Harvest;
        if (added.IsInventory && isFound && added.ObjectType == type) Count(added.AddedCount);
      });
    case EQuestConditionType::CraftObject:
      return signals.On<SignalTakeCraftedItem>([this, type](const SignalTakeCraftedItem& taken) {
        if (taken.ItemType == type) Count(taken.ItemCount);
      });
    case EQuestConditionType::EnterLocations:
      return signals.On<SignalEnterLocation>([this](const SignalEnterLocation& entered) {
        if (!entered.LocationName.empty()) CountOnce(static_cast<int>(entered.LocationUid));
      });
    case EQuestConditionType::OpenDropContainer:
      return signals.On<SignalOpenDropContainer>([this](const SignalOpenDropContainer& opened) {
        CountOnce(static_cast<int>(opened.DropContainerUid));
      });
    case EQuestConditionType::PlaceObject:
      return signals.On<SignalPlaceObject>([this, type](const SignalPlaceObject& placed) {
        if (placed.ObjectType == type) Count(1);
      });
    case EQuestConditionType::FindSpecificLocation:
      // Uses Count, not CountOnce, so a repeated visit counts again. An empty name in the settings
      // matches nothing, not even a location without a name.
      return signals.On<SignalEnterLocation>(
          [this, name = wanted.LocationName](const SignalEnterLocation& entered) {
            if (!name.empty() && entered.LocationName == name) Count(1);
          });
    case EQuestConditionType::InventoryExpand:
      return signals.On<SignalContainerExpand>([this](const SignalContainerExpand& expanded) {
        if (expanded.IsInventory) Count(1);
      });
    case EQuestConditionType::Tutorial:
      // Takes loot of any object type, but no harvest, unlike CollectItems.
      return signals.On<SignalAddItemInContainer>([this](const SignalAddItemInContainer& added) {
        if (added.IsInventory && added.Source == ecs::ItemToContainerSource::Loot) Count(added.AddedCount);
      });
    default:
      throw engine::ArgumentError(engine::Format("No task can count {0}", _type));
  }
}

// The uid joins the list before Count runs, so both are stored in the same SaveCount. The list is
// loaded again with the count, so a place already counted stays counted after a restart.
void QuestCondition::CountOnce(int uid) {
  if (std::ranges::count(_count.Counted, uid)) return;
  _count.Counted.push_back(uid);
  Count(1);
}

void QuestCondition::Count(int added) {
  // Compares with what is left instead of adding first, so a large amount can't push the sum past
  // the target. With 7 of 10 counted, 2 more gives 9, while 3 or 50 completes the task.
  if (added >= _target - _count.Value) return Complete(EDailyQuestCompleteType::Progress);
  _count.Value += added;
  _persistence.SaveCount(_questIndex, _type, _count);
  _progress.Fire(GetProgress());
}

// Fills the count whatever was reached, so 3 of 10 becomes 10 of 10. The flag is set before the
// streams fire, so a listener that calls Complete again returns at once.
void QuestCondition::Complete(EDailyQuestCompleteType how) {
  if (_isCompleted) return;
  _heard.End();
  _isCompleted = true;
  _count.Value = _target;
  _persistence.SaveCount(_questIndex, _type, _count);
  _progress.Fire(GetProgress());
  _completed.Fire(how);
}

}  // namespace quests
