/*
 * Checks that missions can be begun and finished: quests start one another by Id, oases hold the
 * notes that start missions, and crates, enemies and loot suffice for what the quests ask.
 * ForEachQuest hands out references into MissionBase itself, and rules rely on that when they
 * compare addresses to find the first quest or mission. QuestsFollowEachOther reports unknown
 * locations, so QuestsCanBeDone skips such quests in silence.
 */
#include "content/Oases.h"
#include "content/Rules.h"
#include "content/Things.h"
#include "core/settings/IOasisBase.h"
#include "core/settings/IOasisSpawnEnemyBase.h"
#include "core/settings/MissionBase.h"
#include "core/settings/MissionVo.h"
#include "core/settings/OasisBaseScriptable.h"
#include "core/settings/OasisSpawnEnemyBase.h"

namespace content {

using namespace core::settings;

namespace {

bool NeedsCrates(const MissionQuestVo& quest) {
  return quest.ObtainItemFromDropContainerQb || !quest.ObtainMultipleItemsFromDropContainerQb.empty() ||
         quest.OpenDropContainerQb;
}

std::string PathOf(const MissionVo& mission, const MissionQuestVo& quest) {
  return mission.Name + ".Quests." + quest.Name;
}

template <class Visit>
void ForEachQuest(const Content& all, Visit visit) {
  for (const MissionVo& mission : all.Get<MissionBase>().Data)
    for (const MissionQuestVo& quest : mission.Quests) visit(mission, quest);
}

// The one member of a NoteModel's settings that is read here. Settings that do not fit give an
// empty Note, with the MissionId 0.
struct Note {
  std::int64_t MissionId = 0;
};
DESCRIBE(Note, MissionId)

// Every kind of condition and action must be used by at least one quest.
void CheckUses(Content& all) {
  // member points to a field of the action, and the cast asks whether that field is set.
  const auto any = [](const auto& actions, auto member) {
    return std::ranges::any_of(actions,
                               [&](const auto& action) { return static_cast<bool>(action.*member); });
  };
  // |= creates an entry as false before it adds to it, so a name that no quest uses is still in
  // the map to be reported.
  std::map<std::string_view, bool> uses;
  ForEachQuest(all, [&](const MissionVo&, const MissionQuestVo& quest) {
    uses["CollectLootQb"] |= quest.CollectLootQb.has_value();
    uses["EnterLocationQb"] |= quest.EnterLocationQb;
    uses["KillAllHostilesInLocationQb"] |= quest.KillAllHostilesInLocationQb;
    uses["ObtainItemFromDropContainerQb"] |= quest.ObtainItemFromDropContainerQb.has_value();
    uses["ObtainMultipleItemsFromDropContainerQb"] |= !quest.ObtainMultipleItemsFromDropContainerQb.empty();
    uses["OpenDropContainerQb"] |= quest.OpenDropContainerQb.has_value();
    uses["AddItemInDropContainerCa"] |=
        any(quest.CompleteActions, &CompleteActionVo::AddItemInDropContainerCa);
    uses["AddRecordToNotesDiaryCa"] |= any(quest.CompleteActions, &CompleteActionVo::AddRecordToNotesDiaryCa);
    uses["AddItemInNearestDropContainerPsa"] |=
        any(quest.PreStartActions, &PreStartActionVo::AddItemInNearestDropContainerPsa);
    uses["AddNoteInNearestDropContainerPsa"] |=
        any(quest.PreStartActions, &PreStartActionVo::AddNoteInNearestDropContainerPsa);
  });
  for (const auto& [name, isUsed] : uses)
    if (!isUsed) all.Blame<MissionBase>("", "no quest uses {0}", name);
}

}  // namespace

void QuestsFollowEachOther(Content& all) {
  CheckUses(all);
  const std::vector<MissionVo>& missions = all.Get<MissionBase>().Data;
  // started keeps repeats, because the number of times an Id stands in it is what gets checked.
  std::vector<std::int64_t> ids, started;
  ForEachQuest(all, [&](const MissionVo& mission, const MissionQuestVo& quest) {
    // Looked up before it is added, or each quest would find itself.
    if (std::ranges::count(ids, quest.Id))
      all.Blame<MissionBase>(PathOf(mission, quest), "another quest has the Id {0}", quest.Id);
    ids.push_back(quest.Id);
    if (!IsInQueue(all, quest.LocationName))
      all.Blame<MissionBase>(PathOf(mission, quest), "LocationName must be an oasis of the queue, found {0}",
                             quest.LocationName);
    if (quest.LetterOfMission && !FindFirst(missions, &MissionVo::Id, quest.LetterOfMission))
      all.Blame<MissionBase>(PathOf(mission, quest), "there is no mission {0}", quest.LetterOfMission);
    for (const CompleteActionVo& action : quest.CompleteActions)
      if (action.StartOtherQuestCa) started.push_back(*action.StartOtherQuestCa);
  });
  // The lookup gives one mission for an Id, so another with the same Id gets a different address
  // back and is told.
  for (const MissionVo& mission : missions)
    if (&all.Get<MissionBase>().GetMissionModelById(mission.Id) != &mission)
      all.Blame<MissionBase>(mission.Name, "another mission has the Id {0}", mission.Id);
  // A second pass, since a quest may be started by one that comes after it, and started is
  // complete only now.
  ForEachQuest(all, [&](const MissionVo& mission, const MissionQuestVo& quest) {
    const auto starts = std::ranges::count(started, quest.Id);
    const bool isFirst = &quest == &mission.Quests.front();
    // !isFirst counts as 0 or 1, which is the number of starts wanted: 0 for the first quest of a
    // mission and 1 for the others. A later quest that is started twice gives 2 != 1.
    if (starts != !isFirst)
      all.Blame<MissionBase>(PathOf(mission, quest), "{0} must start it (StartOtherQuestCa); found {1}",
                             isFirst ? "it begins with the mission, so no quest" : "exactly one other quest",
                             starts);
  });
  for (const std::int64_t id : started)
    if (!std::ranges::count(ids, id)) all.Blame<MissionBase>("", "there is no quest {0} to be started", id);
}

void EveryMissionHasANote(Content& all) {
  std::vector<std::int64_t> inQueue;
  for (const OasisVo& oasis : all.Get<OasisBaseScriptable>().Data.Oasises) {
    const std::string file = "Templates/" + oasis.Name + ".json";
    const auto notes = all.FindScripts(oasis.Name, "NoteModel");
    for (const ScriptAt& script : notes) {
      const std::int64_t mission = script.As<Note>().MissionId;
      if (!FindFirst(all.Get<MissionBase>().Data, &MissionVo::Id, mission))
        all.BlameFile(file, "", "a NoteModel starts the mission {0}, which does not exist", mission);
      // Notes in modules are checked as well, but they do not make up for a mission that has none
      // in the queue.
      if (!IsModule(all, oasis)) inQueue.push_back(mission);
    }
    // Compares the numbers alone: 2 notes with 1 PlayerLevelGainedNct are a fault.
    if (all.FindScripts(oasis.Name, "PlayerLevelGainedNct").size() < notes.size())
      all.BlameFile(file, "", "each NoteModel needs a PlayerLevelGainedNct, or its note never appears");
  }
  if (inQueue.empty()) return;  // no oasis of the queue has notes yet
  for (const MissionVo& mission : all.Get<MissionBase>().Data)
    if (!std::ranges::count(inQueue, mission.Id))
      all.Blame<MissionBase>(mission.Name, "no oasis of the queue has a NoteModel for it");
}

void QuestsCanBeDone(Content& all) {
  ForEachQuest(all, [&](const MissionVo& mission, const MissionQuestVo& quest) {
    const auto tell = [&](std::string_view what, ObjectType type = {}) {
      all.Blame<MissionBase>(PathOf(mission, quest), what, type);
    };
    const OasisVo* oasis = FindOasis(all, quest.LocationName);
    if (!oasis) return;
    // The first mission is the one that stands first in the data, whatever its Id.
    if (NeedsCrates(quest) && &mission == &all.Get<MissionBase>().Data.front())
      tell("the first mission must do without crates: one may be locked");
    if (NeedsCrates(quest) && CountCertain(*oasis, ObjectType::DropContainer) < 2)
      tell("its oasis needs at least two crates (DropContainer)");
    const OasisSpawnEnemyVo* enemies = all.Get<OasisSpawnEnemyBase>().Get(quest.LocationName);
    // With an EnemyCount of 5 a StartEnemyCount of 4 passes and 5 does not. An oasis without a
    // record is a fault as well.
    if (quest.KillAllHostilesInLocationQb && (!enemies || enemies->EnemyCount <= enemies->StartEnemyCount))
      tell("its oasis needs more enemies than come at once");
    if (quest.CollectLootQb && quest.CollectLootQb->Count != 1)
      tell("one piece ends it, so it can only ask for 1");
    if (quest.CollectLootQb && !CountCertain(*oasis, quest.CollectLootQb->Type))
      tell("one point of its oasis must hold nothing but {0}", quest.CollectLootQb->Type);
  });
}

void MissionRecordsHaveTexts(Content& all) {
  ForEachQuest(all, [&](const MissionVo& mission, const MissionQuestVo& quest) {
    // The index is looked up in the mission's own Texts, so the blame goes to the file of texts
    // and names the quest.
    for (const CompleteActionVo& action : quest.CompleteActions)
      if (action.AddRecordToNotesDiaryCa &&
          !mission.Texts.GetRecordByIndex(action.AddRecordToNotesDiaryCa->RecordIndex))
        all.BlameFile("Texts/" + mission.Name + ".json", "AdditionalRecords", "the quest {0} adds record {1}",
                      quest.Name, action.AddRecordToNotesDiaryCa->RecordIndex);
  });
}

}  // namespace content
