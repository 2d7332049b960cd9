/*
 * Checks preferences that live in memory and reach their file by Save or when their object ends.
 * The first two tests open another StoredPreferences on the same file to see what was really
 * written. A file that can't be used is moved aside and the preferences start empty.
 */
#include "engine/files/Preferences.h"

#include "engine/files/FilesTest.h"

namespace engine::files {
namespace {

using PreferencesTest = FilesTest;

TEST_F(PreferencesTest, AreKeptForTheNextStartWithTheirTypes) {
  {
    StoredPreferences preferences(Folder, "preferences");
    preferences.Set("launches", 3);
    preferences.Set("volume", 0.6f);
    preferences.Set("whole", 2.0f);
    preferences.Set("name", "Зоя \"the\" pilot\n\xff");
    preferences.Set("musicon", true);
    preferences.Set("musicon", false);
    preferences.Set("gone", 1);
    preferences.Delete("gone");
    preferences.Delete("never there");
  }
  // Nothing called Save, so these values are there because the end of the first object stored
  // them.
  StoredPreferences preferences(Folder, "preferences");
  EXPECT_EQ(preferences.Get<int>("launches"), 3);
  EXPECT_EQ(preferences.Get<float>("volume"), 0.6f);
  EXPECT_EQ(preferences.Get<float>("whole"), 2.0f);
  // 2.0f must not turn into the integer 2 on its way through the file.
  EXPECT_EQ(preferences.Get<int>("whole"), std::nullopt);
  EXPECT_EQ(preferences.Get<std::string>("name"), "Зоя \"the\" pilot\n\uFFFD");
  EXPECT_EQ(preferences.Get<int>("musicon"), 0);
  EXPECT_FALSE(preferences.Has("gone"));
}

TEST_F(PreferencesTest, AreOnTheDiskOnceSavedAndOnlyThen) {
  StoredPreferences preferences(Folder, "preferences");
  preferences.Set("launches", 1);
  preferences.Set("coins", 5);
  EXPECT_FALSE(StoredPreferences(Folder, "preferences").Has("launches"));
  preferences.Save();
  EXPECT_TRUE(StoredPreferences(Folder, "preferences").Has("launches"));
  preferences.Delete("launches");
  preferences.Save();
  EXPECT_FALSE(StoredPreferences(Folder, "preferences").Has("launches"));
  preferences.DeleteAll();
  preferences.Save();
  EXPECT_FALSE(StoredPreferences(Folder, "preferences").Has("coins"));
}

TEST_F(PreferencesTest, StartEmptyBesideADamagedFile) {
  // The first is cut off; the others are whole JSON, but no object. Each is kept under a name of
  // its own, so the first stays in "preferences.damaged" and three files are counted.
  for (const char* damaged : {"{\"launches\": 3", "[1, 2]", "7"}) {
    Put("preferences", damaged);
    StoredPreferences preferences(Folder, "preferences");
    EXPECT_FALSE(preferences.Has("launches"));
    EXPECT_FALSE(Folder.Exists("preferences"));
  }
  EXPECT_EQ(Content("preferences.damaged"), "{\"launches\": 3");
  EXPECT_EQ(CountFiles(), 3);
}

}  // namespace
}  // namespace engine::files
