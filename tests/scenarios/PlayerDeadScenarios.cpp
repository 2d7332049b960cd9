/*
 * Lets hunger and thirst kill the player, then checks that the label of the ended game comes and
 * goes and that the player is back with full health. The drain is set before Load() and taken away
 * once he is dead.
 */
#include "core/settings/EnvironmentSettingsBase.h"
#include "core/settings/OasisBaseScriptable.h"
#include "core/settings/ObjectSpawnSettingsBase.h"
#include "ecs/model/game/MaxHealth.h"
#include "framework/GameplayUtils.h"
#include "ui/hud/GameEndedOnlyLabelView.h"

namespace scenarios {

// Hunger and thirst kill the player within seconds.
struct GameplayPlayerDeadWithLabelTest : GameplayUtils {
  void SubstituteResources() override {
    SubstituteStores();
    SubstituteMap();
    MakeTutorialCompleted();
    Substitutes.AddSubstitute<core::settings::IOasisBase>(_oases);
    Substitutes.AddSubstitute<core::settings::IObjectSpawnSettingsBase>(_spawnSettings);
    Substitutes.AddSubstitute<core::settings::IEnvironmentSettings>(_environmentSettings);
    SetKillEnvironmentSettings();
  }
  void SetKillEnvironmentSettings() { SetEnvironmentSettings(100); }
  void SetZeroEnvironmentSettings() { SetEnvironmentSettings(0); }
  // One rate serves all four fields: 100 drains hunger, thirst and, through both, health; 0 stops
  // the lot.
  void SetEnvironmentSettings(float decreasePerSec) {
    auto& settings = _environmentSettings.Data;
    settings.DecreaseHungerPerSec = settings.DecreaseThirstPerSec = decreasePerSec;
    settings.DecreaseHealthPerSecFromHunger = settings.DecreaseHealthPerSecFromThirst = decreasePerSec;
  }

  Mock::OasisBase _oases;
  Mock::SpawnSettingsBase _spawnSettings;
  Mock::EnvironmentSettings _environmentSettings;
};

TEST_F(GameplayPlayerDeadWithLabelTest, PlayerDead) {
  Load();
  AssertUiViewActive<ui::hud::GameEndedOnlyLabelView>(5);
  GameplayAssert::PlayerDead();
  // Changes the mock while the game runs. It must come before the wait, or the revived player
  // would be drained again.
  SetZeroEnvironmentSettings();
  Wait(4);
  AssertUiViewInactive<ui::hud::GameEndedOnlyLabelView>();
  PlayerExists();
  ASSERT_FALSE(GameWorld().playerEntity()->isPlayerDead());
  AssertPlayerHealth(GameWorld().playerEntity()->maxHealth().Value);
}

}  // namespace scenarios
