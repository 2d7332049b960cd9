/*
 * Saves the player's settings as JSON in the preferences and reads them back through a new
 * service, as after a restart. What was not saved, or cannot be read, gives way to the defaults.
 */
#include "core/storage/InGameSettingsService.h"

#include "core/storage/LocalTest.h"
#include "core/storage/PersistancePlayerPrefsManager.h"

namespace core {
namespace {

using settings::InGameSettingsVo;

// The fixture is itself the source of the defaults, which is why the services get *this.
struct InGameSettings : LocalTest, settings::IDefaultInGameSettingsBase {
  InGameSettingsVo GetDefaultSettings() const override { return {true, true, 0.5f, 1, 3}; }

  InGameSettingsVo AtNextStart() {
    InGameSettingsService service(Prefs, *this);
    service.Initialize();
    return service.Settings();
  }
};

TEST_F(InGameSettings, AreTheDefaultsUntilThePlayerSavesSome) {
  InGameSettingsService service(Prefs, *this);
  service.Initialize();
  // Changes the settings in memory without saving them, so the next start must not see it.
  service.Settings().MusicVolume = 0;
  EXPECT_EQ(AtNextStart(), GetDefaultSettings());

  service.SaveSettings({false, true, 0.25f, 1, 6});
  EXPECT_EQ(
      Prefs.GetValue<std::string>("InGameSettings"),
      R"({"MusicEnabled":false,"SoundFxEnabled":true,"MusicVolume":0.25,"SoundFxVolume":1,"CameraSensitivity":6})");
  EXPECT_EQ(AtNextStart(), (InGameSettingsVo{false, true, 0.25f, 1, 6}));
}

TEST_F(InGameSettings, OutliveACrash) {
  engine::files::StoredPreferences device(Folder, "preferences");
  PersistancePlayerPrefsManager prefs(device);
  // The prefs are still open when a second object reads the folder: the settings must reach the
  // disk during SaveSettings, not at a tidy end.
  InGameSettingsService(prefs, *this).SaveSettings({false, true, 0.25f, 1, 6});
  EXPECT_TRUE(engine::files::StoredPreferences(Folder, "preferences").Has("InGameSettings"));
}

TEST_F(InGameSettings, AreTheDefaultsAgainWhenTheyAreDamaged) {
  Prefs.SetValue("InGameSettings", "{\"MusicVolume\":");
  // The name for damaged settings is already taken, so the new ones go to damaged-2 and the older
  // are not overwritten.
  Prefs.SetValue("InGameSettings.damaged", "an older one");
  EXPECT_EQ(AtNextStart(), GetDefaultSettings());
  EXPECT_FALSE(Prefs.HasKey("InGameSettings"));
  EXPECT_EQ(Prefs.GetValue<std::string>("InGameSettings.damaged-2"), "{\"MusicVolume\":");
}

}  // namespace
}  // namespace core
