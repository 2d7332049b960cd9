/*
 * Fills single databases by hand through their Data, without files, and checks what their lookups
 * return, throw or prefer. A lookup that must find its record throws an engine::Error with a text
 * for the log, while one for which absence is ordinary answers with 0, None, nullptr or nullopt.
 * Other tests settle which of several matching records wins, and which contents Validate and
 * Quests refuse.
 */
#include <gmock/gmock.h>

#include "core/settings/AiBTreeSettingsBase.h"
#include "core/settings/AiSettingsBase.h"
#include "core/settings/ChestsBase.h"
#include "core/settings/ConstructionsBase.h"
#include "core/settings/DailyQuestsBase.h"
#include "core/settings/Databases.h"
#include "core/settings/DiaryDatabase.h"
#include "core/settings/GameLogVo.h"
#include "core/settings/GameLogsBaseScriptable.h"
#include "core/settings/GameNotificationsBaseScriptable.h"
#include "core/settings/IGameNotificationBase.h"
#include "core/settings/InteractingIconBase.h"
#include "core/settings/ItemsInHandSettings.h"
#include "core/settings/MapsBase.h"
#include "core/settings/MaterialsBase.h"
#include "core/settings/MissionBase.h"
#include "core/settings/NoiseSettingsBase.h"
#include "core/settings/OasisBaseScriptable.h"
#include "core/settings/ObjectBase.h"
#include "core/settings/ObjectsSettingBase.h"
#include "core/settings/PlayerBase.h"
#include "core/settings/PrefabsBase.h"
#include "core/settings/StationSettingVo.h"
#include "core/settings/ToolForHarvestBase.h"
#include "core/settings/WeaponBase.h"

// What the game asks of its databases, and what it hears when there is no answer.
namespace core::settings {
namespace {

using ecs::EEnemyType;
using ecs::EPlayerAction;
using ecs::ObjectType;
using testing::ElementsAre;

// The databases are built on the spot and hold no records, so each question has to fail. The texts
// are compared whole, hence a changed wording fails here too.
TEST(Lookups, SayWhatIsMissing) {
  const struct {
    // A std::string makes the comparison with what() go by characters; two plain pointers would be
    // compared by address.
    std::string Text;
    std::function<void()> Ask;
  } cases[] = {
      {"[ObjectsSettingBase] No settings for object: Plank",
       [] { ObjectsSettingBase().GetObject(ObjectType::Plank); }},
      {"[ObjectsSettingBase] No settings for object: Plank",
       [] { ObjectsSettingBase().GetConsumable(ObjectType::Plank); }},
      {"[ObjectsSettingBase] No settings for object: Plank",
       [] { ObjectsSettingBase().GetStationSetting(ObjectType::Plank); }},
      {"[ObjectBase] No object in base: Plank", [] { ObjectBase().Get(ObjectType::Plank); }},
      {"[AiSettingsBase] Cannot find settings for enemy type: Beetle",
       [] { AiSettingsBase().Get(EEnemyType::Beetle); }},
      {"[AiBTreeSettingsBase] No fsm settings for enemy type Seeker",
       [] { AiBTreeSettingsBase().Get(EEnemyType::Seeker); }},
      {"[NoiseSettingsBase] Can't find noise by action: Harvest",
       [] { NoiseSettingsBase().GetNoise(EPlayerAction::Harvest); }},
      {"[WeaponBase] Cannot find weapon with type: Plank", [] { WeaponBase().Get(ObjectType::Plank); }},
      {"[ToolForHarvestBase] No settings for tool: Plank",
       [] { ToolForHarvestBase().GetToolSettings(ObjectType::Plank); }},
      {"[MapsBase] Can't find map with name: default", [] { MapsBase().Get("default"); }},
      {"[OasisSpawnBaseScriptable] No oasis with index Oasis_7",
       [] { OasisBaseScriptable().GetOasisByName("Oasis_7"); }},
      {"[ChestBase] No settings for chest: Plank", [] { ChestsBase().GetSettingsByType(ObjectType::Plank); }},
      {"[Constructions] No setting for construction: Plank",
       [] { ConstructionsBase().Get(ObjectType::Plank); }},
      {"[DiaryDatabase] No record for day: 3", [] { DiaryDatabase().GetRecordByDay(3); }},
      {"[NoteBase] No model for mission with index: 7", [] { MissionBase().GetMissionModelById(7); }},
      {"[InteractingIconBase] No icon for interact type: Loot",
       [] { InteractingIconBase().Get(ecs::InteractType::Loot); }},
      {"[MaterialsBase] Can't find material with name: sandsky", [] { MaterialsBase().Get("sandsky"); }},
      {"[PrefabsBase] Can't find prefab with name: ../Player", [] { PrefabsBase().Get("../Player"); }},
      {"[ItemsInHandSettings] No settings for Plank", [] { ItemsInHandSettings().Get(ObjectType::Plank); }},
      {"Pattern for game log type DealDamage does not exist",
       [] { GameLogsBaseScriptable().GetPatternByLogType(GameLogType::DealDamage); }},
      {"Pattern for game notification type EnterLocation does not exist",
       [] {
         GameNotificationsBaseScriptable().GetPatternByNotificationType(EGameNotificationType::EnterLocation);
       }},
  };
  // The try block is the body of the loop, so a question that throws does not keep the next ones
  // from being asked. One that returns quietly is reported by ADD_FAILURE with the text it should
  // have given.
  for (const auto& [text, ask] : cases) try {
      ask();
      ADD_FAILURE() << text;
    } catch (const engine::Error& error) {
      EXPECT_EQ(error.what(), text);
    }
  // The loop accepts any engine::Error; for a wrong name of an oasis the narrower type counts as
  // well.
  EXPECT_THROW(OasisBaseScriptable().GetOasisByName("Oasis_7"), engine::ArgumentError);
}

TEST(Lookups, TakeTheFirstOfSeveral) {
  WeaponBase weapons;
  // Two records share a key, and the earlier one with damage 1 is the answer.
  weapons.Data = {{.Type = ObjectType::Axe, .Damage = 1}, {.Type = ObjectType::Axe, .Damage = 2}};
  EXPECT_EQ(weapons.Get(ObjectType::Axe).Damage, 1);

  ToolForHarvestBase tools;
  // Tree can be harvested with both tools, and Axe wins because it stands first. Wreck is found as
  // the first entry of the second list, and Stone, which is in neither, gives None instead of an
  // error.
  tools.Data = {{ObjectType::Axe, {ObjectType::Tree}},
                {ObjectType::Pickaxe, {ObjectType::Wreck, ObjectType::Tree}}};
  EXPECT_EQ(tools.GetToolTypeByResource(ObjectType::Tree), ObjectType::Axe);
  EXPECT_EQ(tools.GetToolTypeByResource(ObjectType::Wreck), ObjectType::Pickaxe);
  EXPECT_EQ(tools.GetToolTypeByResource(ObjectType::Stone), ObjectType::None);
}

TEST(Lookups, ASlotWithoutAPriceIsFree) {
  // The pairs are slot and price: slot 3 costs 30, and slot 4 has no pair, so its price is 0.
  const StationSettingVo station{ObjectType::Furnace, ecs::StationType::Furnace, {{2, 15}, {3, 30}}};
  EXPECT_EQ(station.GetUnlockPrice(3), 30);
  EXPECT_EQ(station.GetUnlockPrice(4), 0);
}

TEST(Lookups, AnyTemplateOfATypeMayCome) {
  ObjectBase objects;
  // The fixed seed makes each run draw the same sequence.
  engine::Random random(1);
  objects.DrawFrom(random);
  objects.Data = {{ObjectType::Tree, {"Oak", "Elm", "Fir"}}};
  std::set<std::string> drawn;
  // With three equally likely names, the chance that one is still missing after 100 draws is about
  // 3 * (2/3)^100, far below one in a billion. The set sorts the names, so the order of drawing
  // does not matter.
  for (int i = 0; i < 100; ++i) drawn.insert(objects.Get(ObjectType::Tree));
  EXPECT_THAT(drawn, ElementsAre("Elm", "Fir", "Oak"));
}

TEST(Lookups, LevelsMayStandInAnyOrder) {
  PlayerBase player;
  // Without a table of levels both answers are 0, however much experience there is.
  EXPECT_EQ(player.GetLevelByExperience(1000), 0);
  EXPECT_EQ(player.MaxLevel(), 0);

  // The pairs are level and experience, out of order on purpose. The answer is the highest level
  // whose threshold is reached: 99 is still level 1, 100 is exactly enough for level 2, and 10000
  // stays at level 3, the last one.
  player.Data.LevelByExperienceVos = {{3, 250}, {1, 10}, {2, 100}};
  const std::pair<int, int> levels[] = {{9, 0}, {10, 1}, {99, 1}, {100, 2}, {249, 2}, {10000, 3}};
  for (const auto& [experience, level] : levels)
    EXPECT_EQ(player.GetLevelByExperience(experience), level) << experience;
  EXPECT_EQ(player.MaxLevel(), 3);
  EXPECT_EQ(player.GetExperienceByLevel(2), 100);
  // Level 4 is not in the table and gives 0, as does an action for which no experience is set.
  EXPECT_EQ(player.GetExperienceByLevel(4), 0);
  EXPECT_EQ(player.GetExperienceByAction(EPlayerAction::Collect), 0);
}

TEST(Lookups, ASilentPlayerMakesNoNoise) {
  NoiseSettingsBase noise;
  noise.Data = {{{EPlayerAction::Collect, 0.6f}}, 1, 5};
  EXPECT_EQ(noise.GetNoise(EPlayerAction::Collect), 0.6f);

  noise.EnableNoiseCreation(false);
  EXPECT_EQ(noise.GetNoise(EPlayerAction::Collect), 0);
  // Harvest has no entry and would throw while noise is on. The 0 shows that the switch is asked
  // before the list is searched.
  EXPECT_EQ(noise.GetNoise(EPlayerAction::Harvest), 0);
  EXPECT_EQ(noise.RegularNoise(), 0);
  // How noise dies down is not touched by the switch, so noise made earlier can still fade.
  EXPECT_EQ(noise.NoiseDieDown(), 5);
}

TEST(Lookups, TheTutorialsOasisIsFoundLast) {
  OasisBaseScriptable oases;
  // The tutorial's oasis can be found by its name although GetOases does not list it.
  oases.Data.TutorialOasis = {.Name = "Start", .Description = "of the tutorial"};
  EXPECT_EQ(oases.GetOasisByName("Start").Description, "of the tutorial");
  EXPECT_THAT(oases.GetOases(), testing::IsEmpty());
  // Now two oases are called Start, and the one in the list is preferred to the tutorial's.
  oases.Data.Oasises = {{.Name = "Start", .Description = "of the map"}};
  EXPECT_EQ(oases.GetOasisByName("Start").Description, "of the map");
}

TEST(Lookups, TheDiaryAnswersByDayAndLevel) {
  DiaryDatabase diary;
  EXPECT_EQ(diary.GetLastRecordDay(), 0);
  // Day 1 stands last, so the last day has to be found as the greatest and not as the final
  // element.
  diary.Data.DiaryRecords = {{2, "Second"}, {1, "First"}};
  diary.Data.DiaryQuests = {
      {.Index = 21, .RecordDay = 2}, {.Index = 11, .RecordDay = 1}, {.Index = 22, .RecordDay = 2}};
  // Level 2 occurs twice, and the first entry with 35 points is the one that answers.
  diary.Data.DiaryLevelByPoints = {{1, 0}, {2, 35}, {2, 80}};
  diary.Data.DiaryLevelRewards = {{.DiaryLevel = 2}};

  EXPECT_EQ(diary.GetLastRecordDay(), 2);
  EXPECT_EQ(diary.GetRecordByDay(1).Title, "First");
  // The answers point into Data, in its order. They hold only as long as the vectors do not move
  // their elements.
  EXPECT_THAT(diary.GetQuestsByRecordDay(2),
              ElementsAre(&diary.Data.DiaryQuests[0], &diary.Data.DiaryQuests[2]));
  EXPECT_EQ(diary.GetPointsByLevel(2), 35);
  // Level 1 needs 0 points, so a missing level must be told apart from 0 by nullopt.
  EXPECT_EQ(diary.GetPointsByLevel(3), std::nullopt);
  EXPECT_EQ(diary.GetRewardByLevel(2), &diary.Data.DiaryLevelRewards[0]);
  EXPECT_EQ(diary.GetRewardByLevel(1), nullptr);

  // Sound so far, for an exception here would fail the test. Then a quest is moved to day 3, which
  // has no record, and later day 2 gets a second record.
  diary.Validate();
  diary.Data.DiaryQuests[1].RecordDay = 3;
  EXPECT_THROW(diary.Validate(), engine::ArgumentError);
  diary.Data.DiaryRecords.push_back({2, "Twice"});
  EXPECT_THROW(diary.Validate(), engine::ArgumentError);
}

TEST(Lookups, DailyQuestsMustBeEnoughForADay) {
  DailyQuestsBase daily;
  daily.Data = {2, 1, {{.Index = 0}, {.Index = 1}}};
  EXPECT_EQ(daily.Quests().size(), 2u);
  // Quests checks the number at the call, not when Data is set. Two quests cannot fill a day of 3,
  // and a day of 0 quests is refused as well.
  daily.Data.TotalQuestsPerDay = 3;
  EXPECT_THROW(daily.Quests(), engine::ArgumentError);
  daily.Data.TotalQuestsPerDay = 0;
  EXPECT_THROW(daily.Quests(), engine::ArgumentError);
}

}  // namespace
}  // namespace core::settings
