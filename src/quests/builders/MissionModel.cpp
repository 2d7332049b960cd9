/*
 * Turns the settings of a mission into quests that can be played. Each quest record gives one
 * builder, chosen by the member that is filled; the actions for before the start and after
 * completion are then added to it, and the model keeps it. Quests and actions stay in the order of
 * the settings.
 */
#include "quests/builders/MissionModel.h"

#include "quests/builders/CollectLootQb.h"
#include "quests/builders/CompleteActions.h"
#include "quests/builders/DropContainerQuests.h"
#include "quests/builders/LocationQuests.h"
#include "quests/builders/PreStartActions.h"

namespace quests {

using namespace core::settings;

namespace {

// Each of these records has exactly one member; reading the settings checks that.
std::unique_ptr<AQuestBuilder> MakeBuilder(const MissionQuestVo& quest, const QuestWorld& world) {
  if (quest.CollectLootQb) return std::make_unique<CollectLootQb>(quest, world);
  if (quest.EnterLocationQb) return std::make_unique<EnterLocationQb>(quest, world);
  if (quest.KillAllHostilesInLocationQb) return std::make_unique<KillAllHostilesInLocationQb>(quest, world);
  if (quest.ObtainItemFromDropContainerQb)
    return std::make_unique<ObtainItemFromDropContainerQb>(quest, world);
  if (quest.OpenDropContainerQb) return std::make_unique<OpenDropContainerQb>(quest, world);
  // The last kind is taken without a test. A new kind needs its own line above, or its records
  // would end up here as quests for multiple items.
  return std::make_unique<ObtainMultipleItemsFromDropContainerQb>(quest, world);
}

// The tests inside the loops are independent, so each filled member of an action record adds an
// action of its own. Some actions need more than their record: the item for a crate gets the
// quest's location, and the diary record gets the mission's id.
void AddActions(AQuestBuilder& builder, const MissionQuestVo& quest, std::int64_t missionId,
                const QuestWorld& world) {
  for (const PreStartActionVo& action : quest.PreStartActions) {
    if (action.AddItemInNearestDropContainerPsa)
      builder.Add(std::make_unique<AddItemInNearestDropContainerPsa>(*action.AddItemInNearestDropContainerPsa,
                                                                     quest.Id, world));
    if (action.AddNoteInNearestDropContainerPsa)
      builder.Add(std::make_unique<AddNoteInNearestDropContainerPsa>(quest.Id, world));
  }
  for (const CompleteActionVo& action : quest.CompleteActions) {
    if (action.StartOtherQuestCa)
      builder.Add(std::make_unique<StartOtherQuestCa>(*action.StartOtherQuestCa, world));
    if (action.AddItemInDropContainerCa)
      builder.Add(std::make_unique<AddItemInDropContainerCa>(*action.AddItemInDropContainerCa,
                                                             quest.LocationName, world));
    if (action.AddRecordToNotesDiaryCa)
      builder.Add(
          std::make_unique<AddRecordToNotesDiaryCa>(*action.AddRecordToNotesDiaryCa, missionId, world));
  }
}

}  // namespace

MissionModel::MissionModel(const MissionVo& mission, const QuestWorld& world) : _mission(mission) {
  for (const MissionQuestVo& quest : mission.Quests) {
    auto builder = MakeBuilder(quest, world);
    AddActions(*builder, quest, mission.Id, world);
    // The plain pointer has to be taken before the move, which leaves builder empty. It stays good
    // when _quests grows, since only the owning pointers are moved and not the builders.
    _questBuilders.push_back(builder.get());
    _quests.push_back(std::move(builder));
  }
}
MissionModel::~MissionModel() = default;

}  // namespace quests
