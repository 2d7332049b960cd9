#include "quests/diary/DiaryPersistence.h"

#include <algorithm>

#include "core/settings/FindFirst.h"

namespace quests {

DiaryFile& DiaryPersistence::File() {
  if (_file) return *_file;
  _file = _dao.Load();
  if (!_file) _file = std::make_unique<DiaryFile>();
  if (const std::string fault = Mend(*_file); !fault.empty()) {
    _dao.SetAside(fault);
    _dao.Save(*_file);
  }
  return *_file;
}

PersistenceDiaryQuest* DiaryPersistence::Find(int questIndex) {
  for (PersistenceDiaryQuest& quest : File().Quests)
    if (quest.DiaryQuestVo.Index == questIndex) return &quest;
  return nullptr;
}

PersistenceDiaryQuest& DiaryPersistence::Get(int questIndex, std::string_view asker) {
  if (PersistenceDiaryQuest* const quest = Find(questIndex)) return *quest;
  throw engine::ArgumentError(
      engine::Format("{0} -> Quest with index {1} has not been stored", asker, questIndex));
}

void DiaryPersistence::SaveQuests(const std::vector<core::settings::DiaryQuestVo>& quests) {
  for (const core::settings::DiaryQuestVo& quest : quests) File().Quests.push_back(ToStored(quest));
  _dao.Save(File());
}

int DiaryPersistence::SetQuestCompleted(int questIndex, int addedPoints) {
  Get(questIndex, "SetQuestCompleted").Completed = true;
  File().Points += addedPoints;
  _dao.Save(File());
  return File().Points;
}

QuestCount DiaryPersistence::LoadCount(int questIndex, core::settings::EQuestConditionType type) {
  const PersistenceDiaryQuest* const quest = Find(questIndex);
  return quest ? CountOf(quest->ParamsStr, type) : QuestCount{};
}

void DiaryPersistence::SaveCount(int questIndex, core::settings::EQuestConditionType type,
                                 const QuestCount& count) {
  Get(questIndex, "Save").ParamsStr = ToText(count, type);
  _dao.Save(File());
}

void DiaryPersistence::SaveDiaryType(ecs::EDiaryType diaryType) {
  File().DiaryType = diaryType;
  _dao.Save(File());
}

void DiaryPersistence::UnlockAllQuests() {
  for (PersistenceDiaryQuest& quest : File().Quests) quest.Locked = false;
  _dao.Save(File());
}

const PersistenceDiaryLevelReward* DiaryPersistence::GetPersistenceLevelRewardByLevel(int level) {
  return core::settings::FindFirst(File().LevelRewards, &PersistenceDiaryLevelReward::Level, level);
}

void DiaryPersistence::SaveCollectedLevelReward(const PersistenceDiaryLevelReward& reward) {
  std::vector<PersistenceDiaryLevelReward>& rewards = File().LevelRewards;
  std::erase_if(rewards, [&](const auto& stored) { return stored.Level == reward.Level; });
  rewards.push_back(reward);
  _dao.Save(File());
}

}  // namespace quests
