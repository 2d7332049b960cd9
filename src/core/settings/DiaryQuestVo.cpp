/*
 * Picks, out of settings that all quest types share, the one number that belongs to this quest's
 * type. A PlaceObject quest with ExpectedPlaceCount 3 gives 3, whatever the other members hold.
 */
#include "core/settings/DiaryQuestVo.h"

namespace core::settings {

int DiaryQuestVo::Target() const {
  switch (CompleteConditionType) {
    case EQuestConditionType::CollectItems:
    case EQuestConditionType::CraftObject:
    case EQuestConditionType::Tutorial:
      return CompleteConditionSettings.ExpectedTotalAmount;
    case EQuestConditionType::EnterLocations:
    case EQuestConditionType::FindSpecificLocation:
      return CompleteConditionSettings.TotalTimes;
    case EQuestConditionType::OpenDropContainer:
      return CompleteConditionSettings.ExpectedOpenTimes;
    case EQuestConditionType::PlaceObject:
      return CompleteConditionSettings.ExpectedPlaceCount;
    case EQuestConditionType::InventoryExpand:
      return CompleteConditionSettings.ExpectedOpenSlotAmount;
    // FlyDistance, for one, ends up here, as do types added to the enum without a case above.
    default:
      return 0;
  }
}

}  // namespace core::settings
