/*
 * Loads the missions, joins each with its texts, checks its quests and finds missions by Id. Read
 * replaces the whole list first, because the names in it tell which text files to open.
 */
#include "core/settings/MissionBase.h"

#include "core/settings/FindFirst.h"

namespace core::settings {
namespace {

// Adds up truth values as 0 or 1. A quest with EnterLocationQb and a crate to open gives 2, one
// with nothing to do gives 0, and only 1 passes in Read. The list of items counts once however
// long it is. LetterOfMission is left out, as it is no goal of its own. A new Qb member has to be
// added here, or quests that use it alone are reported as faults.
int CountGoals(const MissionQuestVo& quest) {
  return quest.CollectLootQb.has_value() + quest.EnterLocationQb + quest.KillAllHostilesInLocationQb +
         quest.ObtainItemFromDropContainerQb.has_value() +
         !quest.ObtainMultipleItemsFromDropContainerQb.empty() + quest.OpenDropContainerQb.has_value();
}

}  // namespace

const MissionRecordVo* MissionTexts::GetRecordByIndex(int index) const {
  return FindFirst(AdditionalRecords, &MissionRecordVo::Index, index);
}

void MissionBase::Read(engine::describe::ContentFile& file) {
  Data = file.Read<std::vector<MissionVo>>();
  for (MissionVo& mission : Data) {
    // Texts is marked Hidden in MissionVo and stands in its own file, so it is filled in here,
    // after the missions themselves are read.
    mission.Texts = file.Open("Texts/" + mission.Name + ".json").Read<MissionTexts>();
    for (const MissionQuestVo& quest : mission.Quests)
      if (CountGoals(quest) != 1)
        file.AddFault(mission.Name + ".Quests." + quest.Name,
                      "a quest has one thing to do, so exactly one member whose name ends with Qb");
  }
}

const MissionVo& MissionBase::GetMissionModelById(std::int64_t missionId) const {
  return GetFirst(Data, &MissionVo::Id, missionId, "[NoteBase] No model for mission with index: {0}");
}

}  // namespace core::settings
