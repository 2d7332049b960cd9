#include "ui/diary/DiaryMissionsViewController.h"

#include <algorithm>

#include "core/signals/WindowSignals.h"
#include "ecs/model/QuestEntity.h"
#include "ecs/model/common/IdLong.h"
#include "quests/MissionSignals.h"

namespace ui::diary {

void DiaryMissionsViewController::Initialize() {
  _closing = View.AreaClose->Clicked().On([this] { _signals.Fire(signals::SignalBackWindow{}); });
  _showing = _signals.On<signals::SignalShowQuest>([this](const signals::SignalShowQuest& shown) {
    _shownQuest = shown.Quest ? shown.Quest->idLong().Value : 0;
  });
  // The page opens by itself when a quest is done, and the next one begins after that.
  _starting = _signals.On<signals::SignalMissionQuestStarted>([this](const auto&) {
    if (View.Root->IsActive()) ShowQuests();
  });
}

void DiaryMissionsViewController::Show() {
  Show(FindMission());
}

void DiaryMissionsViewController::ShowWhatIsNew() {
  const auto& missions = _missions.GetPersistenceMissions();
  Show(missions.empty() ? nullptr : &missions.back());
}

void DiaryMissionsViewController::Show(const ::quests::PersistenceMission* mission) {
  if (!mission) return;
  const core::settings::MissionTexts& texts = _missionBase.GetMissionModelById(mission->Id).Texts;
  View.Root->SetActive(true);
  View.Title->SetText(texts.Title);
  ShowRecords(*mission, texts);
  _shownMission = mission->Id;
  ShowQuests();
}

// That of the quest on the screen, or else one that is not done yet.
const ::quests::PersistenceMission* DiaryMissionsViewController::FindMission() {
  if (const auto* shown = _quests.GetPersistenceQuest(_shownQuest);
      shown && shown->Status != ecs::EQuestStatus::Completed)
    return _missions.GetPersistenceMission(shown->MissionId);
  return _missions.GetRunningOrLastMission();
}

// The newest record first; the beginning of the mission comes last.
void DiaryMissionsViewController::ShowRecords(const ::quests::PersistenceMission& mission,
                                              const core::settings::MissionTexts& texts) {
  std::vector<const std::string*> records;
  for (auto index = mission.RecordIndexes.rbegin(); index != mission.RecordIndexes.rend(); ++index)
    if (const auto* record = texts.GetRecordByIndex(*index)) records.push_back(&record->Description);
  records.push_back(&texts.Description);
  FillRows(View.MissionRecords, records,
           [](MissionRecordElement& row, const std::string* record) { row.Description->SetText(*record); });
}

void DiaryMissionsViewController::ShowQuests() {
  std::vector<::quests::PersistenceQuest> begun = _quests.GetPersistenceQuestsByMissionId(_shownMission);
  std::erase_if(begun, [](const auto& quest) { return quest.Status == ecs::EQuestStatus::Created; });
  FillRows(View.Quests, begun, [](InGameQuestElement& row, const ::quests::PersistenceQuest& quest) {
    const bool isCompleted = quest.Status == ecs::EQuestStatus::Completed;
    row.ShowQuest(quest.Description, quest.Progress(), isCompleted);
    // The stored progress does not count the last step, so a completed quest shows only its tick.
    row.TextProgress->Owner().SetActive(quest.TotalProgress > 0 && !isCompleted);
  });
}

}  // namespace ui::diary
