/*
 * Checks that the records of missions and quests are written at each change and can be read back
 * by a new service. The services work on stores in memory that count the saves, and a second
 * service on the same store plays the part of a restart. Log lines are collected, since a refused
 * change shows itself only there and in the unchanged data. The last test pins the JSON form of
 * the files.
 */
#include <gmock/gmock.h>

#include "engine/base/Log.h"
#include "engine/describe/Json.h"
#include "quests/records/MissionPersistenceService.h"
#include "quests/records/QuestPersistenceService.h"

namespace quests {
namespace {

using ecs::EMissionStatus;
using ecs::EQuestStatus;
using testing::ElementsAre;

// Copies the file on the way in and on the way out, so a service never shares its object with the
// store. What a second service loads is therefore only what the first has really saved.
template <class File>
struct CountingDao : core::IDao<File> {
  void Save(File& file) override {
    Kept = std::make_unique<File>(file);
    ++Saves;
  }
  // Null stands for a store with no file yet, as on a first start.
  std::unique_ptr<File> Load() override { return Kept ? std::make_unique<File>(*Kept) : nullptr; }
  void Remove() override { Kept.reset(); }

  std::unique_ptr<File> Kept;
  int Saves = 0;
};

struct RecordsTest : testing::Test {
  // The order of the members matters: the stores come before the services built on them, and Told
  // before the subscription that writes to it.
  CountingDao<MissionFile> MissionDao;
  CountingDao<QuestFile> QuestDao;
  MissionPersistenceService Missions{MissionDao};
  QuestPersistenceService Quests{QuestDao};
  std::vector<std::string> Told;
  engine::Subscription Log =
      engine::OnLog([this](const engine::LogLine& line) { Told.push_back(line.Text); });
};

TEST_F(RecordsTest, EachChangeIsKeptAtOnce) {
  EXPECT_EQ(Missions.GetRunningOrLastMission(), nullptr);
  EXPECT_EQ(Quests.GetQuestStatus(7), std::nullopt);
  EXPECT_EQ(MissionDao.Saves, 0);

  Missions.SaveMission({.Id = 1, .Timestamp = 5});
  // Record 2 is added twice but kept once, in the place of its first adding, which gives 2, 1
  // below.
  Missions.AddMissionRecord(1, 2);
  Missions.AddMissionRecord(1, 1);
  Missions.AddMissionRecord(1, 2);
  Missions.SetMissionStatus(1, EMissionStatus::Running);
  // One save for SaveMission, three for the records and one for the status. The repeated record is
  // saved as well.
  EXPECT_EQ(MissionDao.Saves, 5);
  Quests.SaveQuest({.Id = 7, .MissionId = 1, .TotalProgress = 5});
  Quests.SaveQuest({.Id = 8, .MissionId = 2});
  Quests.SetQuestProgress(7, {3, 5});
  Quests.SetQuestStatus(7, EQuestStatus::Stopped);
  Quests.AddObtained(7, ecs::ObjectType::Cloth);
  EXPECT_TRUE(Told.empty());

  MissionPersistenceService missions(MissionDao);  // as after a restart
  QuestPersistenceService quests(QuestDao);
  EXPECT_THAT(missions.GetPersistenceMission(1)->RecordIndexes, ElementsAre(2, 1));
  EXPECT_EQ(missions.GetPersistenceMission(1)->Status, EMissionStatus::Running);
  EXPECT_EQ(quests.GetPersistenceQuest(7)->Progress(), (ecs::QuestProgress{3, 5}));
  EXPECT_EQ(quests.GetQuestStatus(7), EQuestStatus::Stopped);
  EXPECT_TRUE(quests.HasObtained(7, ecs::ObjectType::Cloth));
  EXPECT_FALSE(quests.HasObtained(7, ecs::ObjectType::Gear));
  EXPECT_FALSE(quests.HasObtained(8, ecs::ObjectType::Cloth));
  EXPECT_EQ(quests.GetPersistenceQuestsByMissionId(2).size(), 1u);
}

TEST_F(RecordsTest, TheDiaryOpensAtTheMissionThatRuns) {
  // Ids follow the order of saving, starting at 1. With Completed, Running, Completed the running
  // mission 2 wins over the later 3; when none runs, the last one is taken.
  const auto opensAt = [](std::vector<EMissionStatus> statuses) {
    CountingDao<MissionFile> dao;
    MissionPersistenceService missions(dao);
    for (const EMissionStatus status : statuses)
      missions.SaveMission(
          {.Id = static_cast<int>(missions.GetPersistenceMissions().size()) + 1, .Status = status});
    return missions.GetRunningOrLastMission()->Id;
  };
  using enum EMissionStatus;
  EXPECT_EQ(opensAt({Completed, Running, Completed}), 2);
  EXPECT_EQ(opensAt({Completed, Completed}), 2);
}

TEST_F(RecordsTest, TheMissionThatHeHasReadOfLastComesLast) {
  for (const int id : {1, 2, 3}) Missions.SaveMission({.Id = id});
  // Adding a record moves mission 2 behind 3. The order is read through a new service, so it must
  // be in the file and not just in memory.
  Missions.AddMissionRecord(2, 1);
  MissionPersistenceService afterRestart(MissionDao);
  std::vector<std::int64_t> ids;
  for (const PersistenceMission& mission : afterRestart.GetPersistenceMissions()) ids.push_back(mission.Id);
  EXPECT_THAT(ids, ElementsAre(1, 3, 2));
}

// Six of these eight calls are refused, with one log line each. A second save leaves the first
// data in place, and a change to an unknown id creates nothing.
TEST_F(RecordsTest, SavingTwiceOrChangingAMissingRecordOnlyLogs) {
  Missions.SaveMission({.Id = 1, .Timestamp = 5});
  Missions.SaveMission({.Id = 1, .Timestamp = 6});
  Missions.SetMissionStatus(2, EMissionStatus::Running);
  Missions.AddMissionRecord(2, 1);
  Quests.SaveQuest({.Id = 3, .Description = "first"});
  Quests.SaveQuest({.Id = 3, .Description = "second"});
  Quests.SetQuestStatus(4, EQuestStatus::Running);
  Quests.SetQuestProgress(4, {});
  EXPECT_EQ(Missions.GetPersistenceMissions().size(), 1u);
  EXPECT_EQ(Missions.GetPersistenceMission(1)->Timestamp, 5);
  EXPECT_EQ(Quests.GetPersistenceQuest(3)->Description, "first");
  EXPECT_THAT(
      Told,
      ElementsAre("[MissionPersistenceService] SaveMission -> Mission with id 1 has already been saved.",
                  "[MissionPersistenceService] SetMissionStatus -> No mission with id 2",
                  "[MissionPersistenceService] AddMissionRecord -> No mission with id 2",
                  "[QuestPersistenceService] SaveQuest -> Quest with id 3 has already been saved.",
                  "[QuestPersistenceService] SetQuestStatus -> No quest with id 4",
                  "[QuestPersistenceService] SetQuestProgress -> No quest with id 4"));
}

// Players have files of this form.
TEST(RecordFilesTest, HaveFixedNamesAndNumbers) {
  using engine::describe::ToJson;
  // Field names, their order and the numbers of the statuses are all compared as text. Renaming a
  // field or renumbering a status, such as Running from 2, would make existing files unreadable or
  // change their meaning.
  EXPECT_EQ(ToJson(MissionFile{
                {{.Id = 1, .Timestamp = 9, .RecordIndexes = {2}, .Status = EMissionStatus::Running}}}),
            R"({"Missions":[{"Id":1,"Timestamp":9,"RecordIndexes":[2],"Status":2}]})");
  EXPECT_EQ(ToJson(QuestFile{{{.Id = 101, .MissionId = 1, .Description = "Go", .TotalProgress = 1}}}),
            R"({"Quests":[{"Id":101,"MissionId":1,"Description":"Go","Status":0,"CurrentProgress":0,)"
            R"("TotalProgress":1,"Obtained":[]}]})");
}

}  // namespace
}  // namespace quests
