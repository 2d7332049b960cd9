#include "core/settings/MissionBase.h"

#include <algorithm>

#include "core/settings/FindFirst.h"

namespace core::settings {
namespace {

// Each member whose name ends with Qb is a flag, a list or optional.
auto CountGoals(const MissionQuestVo& quest) {
  return std::ranges::count_if(
      engine::describe::About<MissionQuestVo>(), [&quest](const engine::describe::Member& member) {
        const void* const place = reinterpret_cast<const char*>(&quest) + member.Offset;
        if (!member.Name.ends_with("Qb")) return false;
        return member.Is->Count ? member.Is->Count(place) > 0 : *static_cast<const bool*>(place);
      });
}

}  // namespace

const MissionRecordVo* MissionTexts::GetRecordByIndex(int index) const {
  return FindFirst(AdditionalRecords, &MissionRecordVo::Index, index);
}

void MissionBase::Read(engine::describe::ContentFile& file) {
  Data = file.Read<std::vector<MissionVo>>();
  for (MissionVo& mission : Data) {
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
