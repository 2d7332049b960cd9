/*
 * Checks the diary's file from both sides: what DiaryPersistence writes, and what it makes of a
 * file that is damaged. Both tests go through a LocalStorageDao on the test's own folder, where
 * the content is JSON in Base64. A fresh DiaryPersistence on the same Dao stands for the next
 * start of the game.
 */
#include "core/storage/LocalStorageDao.h"
#include "engine/files/FilesTest.h"
#include "quests/diary/DiaryPersistence.h"

namespace quests {
namespace {

using core::settings::DiaryQuestVo;
using core::settings::EQuestConditionType;
using engine::describe::ToJson;

constexpr auto CollectItems = EQuestConditionType::CollectItems;

// Everything but the index is fixed, so a quest read back from the file can be compared as a whole
// with Logs(11).
DiaryQuestVo Logs(int index) {
  return {
      .Index = index,
      .Description = "Bring in 4 logs.",
      .Reward = {ecs::ERewardType::DiaryPoints, ecs::ObjectType::None, 10},
      .CompleteConditionType = CollectItems,
      .CompleteConditionSettings = {.ExpectedObjectType = ecs::ObjectType::Wood, .ExpectedTotalAmount = 4},
      .RecordDay = 1};
}

struct DiaryFileTest : engine::files::FilesTest {
  core::LocalStorageDao<DiaryFile> Dao{Folder, "/diarydata"};
};

// Players have files of this form.
TEST_F(DiaryFileTest, HasFixedNamesAndNumbers) {
  DiaryPersistence diary(Dao);
  EXPECT_EQ(diary.GetDiaryType(), ecs::EDiaryType::Regular);
  // Opening an empty diary writes nothing; the first save makes the file.
  EXPECT_EQ(CountFiles(), 0);
  diary.SaveQuests({Logs(11)});
  // The count 3 ends up as ParamsStr "3" in the text below. Completing the quest then returns the
  // new total of points, 0 + 10.
  diary.SaveCount(11, CollectItems, {3, {}});
  EXPECT_EQ(diary.SetQuestCompleted(11, 10), 10);
  diary.SaveCollectedLevelReward({1, true, false});
  // The second save for level 1 replaces the first, so LevelRewards has one entry with both flags
  // set.
  diary.SaveCollectedLevelReward({1, true, true});
  Folder.Finish();
  // The whole text is compared, since a renamed field or a renumbered enum would make the players'
  // files unreadable while a round trip would still pass.
  EXPECT_EQ(
      *engine::Base64Decode(Content("diarydata")),
      R"({"DiaryType":0,"Points":10,"Quests":[{"DiaryQuestVo":{"Index":11,"Title":"","Description":"Bring in 4 logs.",)"
      R"("Reward":{"RewardType":4,"ObjectType":0,"Amount":10},"CompleteConditionType":1,"RecordDay":1,)"
      R"("RequiredFullDiary":false},"CompleteConditionSettingsStr":"{\"ExpectedObjectType\":\"Wood\",)"
      R"(\"ExpectedTotalAmount\":4,\"Params\":4}","Completed":true,"Locked":false,"ParamsStr":"3"}],)"
      R"("LevelRewards":[{"Level":1,"RegularRewardCollected":true,"FullRewardCollected":true}]})");

  DiaryPersistence again(Dao);
  EXPECT_EQ(FromStored(again.GetAllPersistenceDiaryQuests()[0]), Logs(11));
  EXPECT_EQ(again.LoadCount(11, CollectItems).Value, 3);
  // Index 12 was not saved, so both calls are refused, and the points stay at 10.
  EXPECT_THROW(again.SaveCount(12, CollectItems, {}), engine::ArgumentError);
  EXPECT_THROW(again.SetQuestCompleted(12, 10), engine::ArgumentError);
  EXPECT_EQ(again.GetPoints(), 10);
}

TEST_F(DiaryFileTest, KeepsTheValidPartOfADamagedFile) {
  // Starts from a sound file with 10 points, quest 11 at a count of 3 and quest 12 completed, and
  // lets each case spoil it. Without a change it would give 2 quests, 10 points and a count of 3.
  const auto with = [](auto change) {
    DiaryFile file{.DiaryType = ecs::EDiaryType::FullExtended,
                   .Points = 10,
                   .Quests = {ToStored(Logs(11)), ToStored(Logs(12))}};
    file.Quests[1].Completed = true;
    file.Quests[0].ParamsStr = "3";
    change(file);
    return ToJson(file);
  };
  // The numbers are what is left after loading; Count belongs to quest 11 and is 0 when that quest
  // is dropped. A bad quest costs only itself, a bad count only the count. For too many points the
  // result is 10, the reward of the one completed quest.
  const struct {
    const char* What;
    std::string Json;
    std::size_t Quests;
    int Points;
    int Count;
  } cases[] = {
      {"no file of ours", "Good morning", 0, 0, 0},
      {"cut off", with([](DiaryFile&) {}).substr(0, 200), 0, 0, 0},
      {"a task of no kind", with([](DiaryFile& file) {
         // FlyDistance is a kind for which QuestCondition throws, so the quest has to be dropped
         // on loading.
         file.Quests[0].DiaryQuestVo.CompleteConditionType = EQuestConditionType::FlyDistance;
       }),
       1, 10, 0},
      {"a task without an end",
       with([](DiaryFile& file) { file.Quests[0].CompleteConditionSettingsStr = "{}"; }), 1, 10, 0},
      {"a task of no words",
       with([](DiaryFile& file) { file.Quests[0].CompleteConditionSettingsStr = "[7"; }), 1, 10, 0},
      {"one task twice", with([](DiaryFile& file) { file.Quests.push_back(file.Quests[0]); }), 2, 10, 3},
      {"a count of nothing", with([](DiaryFile& file) { file.Quests[0].ParamsStr = "\"many\""; }), 2, 10, 0},
      {"a count below nothing", with([](DiaryFile& file) { file.Quests[0].ParamsStr = "-2000000000"; }), 2,
       10, 0},
      {"too many points", with([](DiaryFile& file) { file.Points = 2147483647; }), 2, 10, 3},
  };
  for (const auto& damaged : cases) {
    SCOPED_TRACE(damaged.What);
    Logged.clear();
    const int files = CountFiles();
    Put("diarydata", engine::Base64Encode(damaged.Json));
    // The same numbers must come out at the second start, when the file has already been mended.
    for (const char* start : {"first", "second"}) {
      SCOPED_TRACE(start);
      DiaryPersistence diary(Dao);
      EXPECT_EQ(diary.GetAllPersistenceDiaryQuests().size(), damaged.Quests);
      EXPECT_EQ(diary.GetPoints(), damaged.Points);
      EXPECT_EQ(diary.LoadCount(11, CollectItems).Value, damaged.Count);
    }
    // One entry for two starts: the first reports the damage, and the second finds nothing more to
    // report.
    EXPECT_EQ(Logged.size(), 1u);
    EXPECT_GT(CountFiles(), files);  // the damaged one is still there
  }
}

}  // namespace
}  // namespace quests
