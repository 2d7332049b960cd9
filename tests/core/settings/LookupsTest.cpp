#include <gmock/gmock.h>

#include "core/settings/Databases.h"

// What the game asks of its databases, and what it hears when there is no answer.
namespace core::settings {
namespace {

using ecs::EEnemyType;
using ecs::EPlayerAction;
using ecs::ObjectType;
using testing::ElementsAre;

TEST(Lookups, SayWhatIsMissing) {
  const struct {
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
  };
  for (const auto& [text, ask] : cases) try {
      ask();
      ADD_FAILURE() << text;
    } catch (const engine::Error& error) {
      EXPECT_EQ(error.what(), text);
    }
  EXPECT_THROW(OasisBaseScriptable().GetOasisByName("Oasis_7"), engine::ArgumentError);
}

TEST(Lookups, TakeTheFirstOfSeveral) {
  WeaponBase weapons;
  weapons.Data = {{.Type = ObjectType::Axe, .Damage = 1}, {.Type = ObjectType::Axe, .Damage = 2}};
  EXPECT_EQ(weapons.Get(ObjectType::Axe).Damage, 1);

  ToolForHarvestBase tools;
  tools.Data = {{ObjectType::Axe, {ObjectType::Tree}},
                {ObjectType::Pickaxe, {ObjectType::Wreck, ObjectType::Tree}}};
  EXPECT_EQ(tools.GetToolTypeByResource(ObjectType::Tree), ObjectType::Axe);
  EXPECT_EQ(tools.GetToolTypeByResource(ObjectType::Wreck), ObjectType::Pickaxe);
  EXPECT_EQ(tools.GetToolTypeByResource(ObjectType::Stone), ObjectType::None);
}

TEST(Lookups, ASlotWithoutAPriceIsFree) {
  const StationSettingVo station{ObjectType::Furnace, ecs::StationType::Furnace, {{2, 15}, {3, 30}}};
  EXPECT_EQ(station.GetUnlockPrice(3), 30);
  EXPECT_EQ(station.GetUnlockPrice(4), 0);
}

TEST(Lookups, AnyTemplateOfATypeMayCome) {
  ObjectBase objects;
  objects.Data = {{ObjectType::Tree, {"Oak", "Elm", "Fir"}}};
  std::set<std::string> drawn;
  for (int i = 0; i < 100; ++i) drawn.insert(objects.Get(ObjectType::Tree));
  EXPECT_THAT(drawn, ElementsAre("Elm", "Fir", "Oak"));
}

TEST(Lookups, LevelsMayStandInAnyOrder) {
  PlayerBase player;
  EXPECT_EQ(player.GetLevelByExperience(1000), 0);
  EXPECT_EQ(player.MaxLevel(), 0);

  player.Data.LevelByExperienceVos = {{3, 250}, {1, 10}, {2, 100}};
  const std::pair<int, int> levels[] = {{9, 0}, {10, 1}, {99, 1}, {100, 2}, {249, 2}, {10000, 3}};
  for (const auto& [experience, level] : levels)
    EXPECT_EQ(player.GetLevelByExperience(experience), level) << experience;
  EXPECT_EQ(player.MaxLevel(), 3);
  EXPECT_EQ(player.GetExperienceByLevel(2), 100);
  EXPECT_EQ(player.GetExperienceByLevel(4), 0);
  EXPECT_EQ(player.GetExperienceByAction(EPlayerAction::Collect), 0);
}

TEST(Lookups, ASilentPlayerMakesNoNoise) {
  NoiseSettingsBase noise;
  noise.Data = {{{EPlayerAction::Collect, 0.6f}}, 1, 5};
  EXPECT_EQ(noise.GetNoise(EPlayerAction::Collect), 0.6f);

  noise.EnableNoiseCreation(false);
  EXPECT_EQ(noise.GetNoise(EPlayerAction::Collect), 0);
  EXPECT_EQ(noise.GetNoise(EPlayerAction::Harvest), 0);
  EXPECT_EQ(noise.RegularNoise(), 0);
  EXPECT_EQ(noise.NoiseDieDown(), 5);
}

TEST(Lookups, TheTutorialsOasisIsFoundLast) {
  OasisBaseScriptable oases;
  oases.Data.TutorialOasis = {.Name = "Start", .Description = "of the tutorial"};
  EXPECT_EQ(oases.GetOasisByName("Start").Description, "of the tutorial");
  EXPECT_THAT(oases.GetOases(), testing::IsEmpty());
  oases.Data.Oasises = {{.Name = "Start", .Description = "of the map"}};
  EXPECT_EQ(oases.GetOasisByName("Start").Description, "of the map");
}

}  // namespace
}  // namespace core::settings
