#pragma once

#include "core/storage/IDao.h"
#include "quests/diary/IConditionParamsPersistence.h"

namespace quests {

// Remembers the diary for good, also when a new game begins. Each change is stored. Of a damaged file, what
// can be used stays, and the file itself is set aside.
class DiaryPersistence : public IConditionParamsPersistence {
 public:
  explicit DiaryPersistence(core::IDao<DiaryFile>& dao) : _dao(dao) {}

  const std::vector<PersistenceDiaryQuest>& GetAllPersistenceDiaryQuests() { return File().Quests; }
  void SaveQuests(const std::vector<core::settings::DiaryQuestVo>& quests);  // new ones
  // Adds the points, and answers how many there are now. Throws when there is no such task.
  int SetQuestCompleted(int questIndex, int addedPoints);

  QuestCount LoadCount(int questIndex, core::settings::EQuestConditionType type) override;
  // Throws when there is no such task.
  void SaveCount(int questIndex, core::settings::EQuestConditionType type, const QuestCount& count) override;

  ecs::EDiaryType GetDiaryType() { return File().DiaryType; }
  void SaveDiaryType(ecs::EDiaryType diaryType);
  void UnlockAllQuests();
  int GetPoints() { return File().Points; }

  int GetTotalCollectedRewardsPerLevel() { return static_cast<int>(File().LevelRewards.size()); }
  const PersistenceDiaryLevelReward* GetPersistenceLevelRewardByLevel(int level);  // null when not collected
  void SaveCollectedLevelReward(const PersistenceDiaryLevelReward& reward);  // in place of an earlier one

 private:
  DiaryFile& File();
  PersistenceDiaryQuest* Find(int questIndex);
  PersistenceDiaryQuest& Get(int questIndex, std::string_view asker);

  core::IDao<DiaryFile>& _dao;
  std::unique_ptr<DiaryFile> _file;
};

}  // namespace quests
