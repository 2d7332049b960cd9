/*
 * Reads whole sets of settings from disk and checks which faults are told and how entries that
 * refer to each other are joined. A test spoils its own copy of the Settings and Texts folders
 * with Write, then calls Read, which fills All and returns the faults as lines. Files that a test
 * leaves alone keep the game's contents and add no faults, so the expected lists hold just what
 * the test has planted.
 */
#include "core/settings/AiBTreeSettingsBase.h"
#include "core/settings/ChestsBase.h"
#include "core/settings/ConstructionSettingVo.h"
#include "core/settings/ConstructionsBase.h"
#include "core/settings/Databases.h"
#include "core/settings/DiaryDatabase.h"
#include "core/settings/IAiBTreeSettingsBase.h"
#include "core/settings/MapsBase.h"
#include "core/settings/MissionBase.h"
#include "core/settings/OasisBaseScriptable.h"
#include "core/settings/ObjectsSettingBase.h"
#include "core/settings/WeaponBase.h"
#include "ecs/model/LootChanceVo.h"

#include <gmock/gmock.h>

#include <filesystem>
#include <fstream>

#include "engine/base/Assets.h"

namespace core::settings {
namespace {

using ecs::ObjectType;
using testing::ElementsAre;

// A copy of the game's own settings, to be spoilt.
struct SettingsFilesTest : testing::Test {
  // The copying comes before UseAssets: until then AssetPath leads to the game's own files,
  // afterwards it would lead to Folder, the target of the copy.
  SettingsFilesTest() {
    std::filesystem::create_directories(Folder);
    for (const char* part : {"/Settings", "/Texts"})
      std::filesystem::copy(engine::AssetPath("") + part, Folder + part,
                            std::filesystem::copy_options::recursive);
    engine::UseAssets(Folder);
  }
  ~SettingsFilesTest() override {
    // The choice of folder outlasts the fixture, so it is taken back before the folder goes.
    // Otherwise later tests would look for their assets in a removed folder.
    engine::UseAssets("");
    std::filesystem::remove_all(Folder);
  }

  void Write(const std::string& file, std::string_view text) {
    // The stream is a temporary: it replaces the old contents and is closed at the end of the
    // statement, so the text is on disk before Read opens the file.
    std::ofstream(Folder + "/Settings/Game/" + file) << text;
  }
  // The faults start empty at each call while All is kept, so a second call shows whether reading
  // replaces what was there.
  std::vector<std::string> Read() {
    engine::describe::Faults faults;
    All.Read(faults);
    return faults.Lines();
  }

  // The process id keeps test programs that run side by side out of each other's folders.
  const std::string Folder = testing::TempDir() + "settings" + std::to_string(getpid());
  Databases All;
};

TEST_F(SettingsFilesTest, AreReadWithoutAFault) {
  EXPECT_THAT(Read(), testing::IsEmpty());
  // An empty list of faults would also come from reading nothing, so a value from three of the
  // databases is looked up too.
  EXPECT_FALSE(All.Get<ObjectsSettingBase>().GetObject(ObjectType::IronBar).Title.empty());
  EXPECT_EQ(All.Get<MapsBase>().Get("Default").Scene, "Map_1");
  EXPECT_TRUE(
      All.Get<ConstructionsBase>().Get(ObjectType::WoodenFloor).SupportType.Has(ESectionType::Stairs));
}

TEST_F(SettingsFilesTest, TellTheFaultsOfAllAtOnce) {
  std::filesystem::remove(Folder + "/Settings/Game/WeaponBase.json");
  Write("MapsBase.json", "{\"Default\": {\"Scene\": \"Map_1\",\n\"Sky\": 1}}");
  // An unknown key does not end the reading of its record: besides Chst itself, the missing
  // AddSlotsForCoinsPrice is told.
  Write("ChestsBase.json", "{\"Chst\": {\"StartCapacity\": 1, \"MaxSlotsForAd\": 1}}");
  Write("AiBTreeSettingsBase.json", "{\n\"Beetle\": {\"selector\": [\n{\"flee\": 1}]}}");
  // LootGroups is empty, so Planks can be no group, and as an ObjectType it is unknown. It stands
  // in the fourth line of the text.
  Write("OasisBaseScriptable.json", R"({
  "LootGroups": {}, "OasisSpawnQueue": [], "Oasises": {},
  "TutorialOasis": {"Name": "", "Description": "", "NoiseCoeff": 0, "Loot": {
    "Planks": [[1, 2]]
  }}
})");
  const std::string folder = "Settings/Game/";
  EXPECT_THAT(
      Read(),
      testing::UnorderedElementsAre(
          folder + "WeaponBase.json: there is no such file",
          folder + "MapsBase.json:2: Default.Sky: a text expected, found 1",
          folder + "MapsBase.json:1: Default: \"PlayerSpawnPoint\" is missing",
          folder + "MapsBase.json:1: Default: \"PlayerAngleY\" is missing",
          folder + "MapsBase.json:1: Default: \"SafeAreaRadius\" is missing",
          folder + "MapsBase.json:1: Default: \"WaitSecondBeforeDeath\" is missing",
          folder + "ChestsBase.json:1: Chst: \"Chst\" is no ObjectType",
          folder + "ChestsBase.json:1: Chst: \"AddSlotsForCoinsPrice\" is missing",
          folder +
              "AiBTreeSettingsBase.json:3: Beetle.selector[0]: a task expected: its name, or {\"its name\": "
              "[tasks]}",
          folder + "OasisBaseScriptable.json:4: TutorialOasis.Loot.Planks: neither an ObjectType nor a group "
                   "with loot"));
}

TEST_F(SettingsFilesTest, RefuseQuestsThatCannotBeDone) {
  Write("DiaryDatabase.json", R"({"DiaryRecords": {}, "DiaryLevelByPoints": {}, "DiaryLevelRewards": {},
"UnlockNextDayTasksForCoinsPrice": 1, "ExtraLevelsForExtendedDiary": 0, "DiaryQuests": {
  "1": {"CompleteConditionType": 1, "Reward": {"RewardType": 4, "Amount": 1}, "CompleteConditionSettings": {}},
  "2": {"CompleteConditionType": 9, "Reward": {"RewardType": 4, "Amount": 1}, "CompleteConditionSettings": {}},
  "3": {"CompleteConditionType": 1, "CompleteConditionSettings": {}}
}})");
  // One has no member ending with Qb and Two has a pair of them, so both break the rule of one
  // goal. The mission also needs a file of texts under its own name.
  Write("MissionBase.json", R"({"Mission_Lost": {"Id": 1, "Quests": {
  "One": {"Id": 2, "LocationName": "", "Description": "", "MarkerInfo": {"Type": "Circle"}},
  "Two": {"Id": 3, "LocationName": "", "Description": "", "MarkerInfo": {"Type": "Circle"},
    "EnterLocationQb": true, "OpenDropContainerQb": [0, 0, 0]}
}}})");
  const std::string folder = "Settings/Game/";
  const std::string twoGoals = ": a quest has one thing to do, so exactly one member whose name ends with Qb";
  EXPECT_THAT(Read(), ElementsAre(folder + "DiaryDatabase.json:5: DiaryQuests.3: \"Reward\" is missing",
                                  folder + "DiaryDatabase.json:4: DiaryQuests.2.CompleteConditionType: the "
                                           "diary cannot count Tutorial",
                                  "Texts/Mission_Lost.json: there is no such file",
                                  folder + "MissionBase.json:2: Mission_Lost.Quests.One" + twoGoals,
                                  folder + "MissionBase.json:3: Mission_Lost.Quests.Two" + twoGoals));
}

TEST_F(SettingsFilesTest, LayOutAnOasisByWhatLiesInIt) {
  // Litter lies at two places and Axe at one, which makes three spawn points in this order. A
  // group hands its weights, 3 and 1, to each of its points; a single object gets the weight 1.
  Write("OasisBaseScriptable.json", R"({
  "LootGroups": {"Litter": {"Wood": 3, "Stone": 1}},
  "OasisSpawnQueue": ["Palms"],
  "TutorialOasis": {"Name": "Start", "Description": "", "NoiseCoeff": 1, "Loot": {}},
  "Oasises": {"Palms": {"Description": "", "NoiseCoeff": 1.5, "Loot": {
    "Litter": [[1, 2], [2, 1]],
    "Axe": [[-3, 4]]
  }}}
})");
  Read();
  EXPECT_THAT(Read(), testing::IsEmpty());  // nothing of the first time remains
  // The oasis of the tutorial is read as well but is not counted among these.
  EXPECT_EQ(All.Get<OasisBaseScriptable>().GetOases().size(), 1u);
  const OasisVo& palms = All.Get<OasisBaseScriptable>().GetOasisByName("Palms");
  EXPECT_EQ(palms.NoiseCoeff, 1.5f);
  const auto& points = palms.SpawnPoints;
  ASSERT_EQ(points.size(), 3u);
  EXPECT_THAT(points[0].LootChances,
              ElementsAre(ecs::LootChanceVo{ObjectType::Wood, 3}, ecs::LootChanceVo{ObjectType::Stone, 1}));
  EXPECT_NE(points[0].Rotation, points[1].Rotation);
  // The pair [-3, 4] gives x and z; the height is 0.
  EXPECT_EQ(points[2].Position, (engine::Vector3{-3, 0, 4}));
  EXPECT_THAT(points[2].LootChances, ElementsAre(ecs::LootChanceVo{ObjectType::Axe, 1}));
}

// Writes a tree as a name followed by its children in brackets, calling itself for each child: a
// sequence of aim and attack becomes "sequence(aim attack)", and a task without children is its
// bare name.
std::string Told(const BTreeTaskVo& task) {
  std::string told = task.TaskName;
  // The first child is known by its address, so the loop must go by reference; a copy would not
  // match, and the opening bracket would be lost.
  for (const BTreeTaskVo& child : task.ChildTasks)
    told += (&child == &task.ChildTasks.front() ? "(" : " ") + Told(child);
  return told + (task.ChildTasks.empty() ? "" : ")");
}

TEST_F(SettingsFilesTest, PutPartsIntoBehaviourTrees) {
  // FIGHT is no enemy but a named part. Wherever a tree names it, its tasks are put in, here twice
  // under the same selector.
  Write("AiBTreeSettingsBase.json",
        R"({"FIGHT": {"sequence": ["aim", "attack"]}, "Seeker": {"selector": ["hide", "FIGHT", "FIGHT"]}})");
  EXPECT_THAT(Read(), testing::IsEmpty());
  EXPECT_EQ(Told(All.Get<AiBTreeSettingsBase>().Get(ecs::EEnemyType::Seeker)),
            "selector(hide sequence(aim attack) sequence(aim attack))");
}

}  // namespace
}  // namespace core::settings
