/*
 * Checks two stores of settings behind the same calls, SetValue and GetValue. The persistent one
 * writes through to the preferences it is given, takes few types and names the type or key it
 * refuses. The one in memory takes wider types and answers missing keys with a default. Save puts
 * the values on the disk.
 */
#include <gmock/gmock.h>
#include <gtest/gtest.h>

#include "core/storage/LocalTest.h"
#include "core/storage/PersistancePlayerPrefsManager.h"
#include "core/storage/PlayerPrefsKeys.h"
#include "engine/base/Errors.h"

namespace core {
namespace {

using engine::ArgumentError;
using testing::ThrowsMessage;

struct SettingsStore : testing::Test {
  engine::files::Preferences Device;
  // Built from Device, so it has to be declared after it.
  PersistancePlayerPrefsManager Prefs{Device};
};

TEST_F(SettingsStore, ReadsBackEachKind) {
  Prefs.SetValue("number", -7);
  Prefs.SetValue("volume", 0.25f);
  Prefs.SetValue("name", "Zoë");
  Prefs.SetValue("on", true);
  EXPECT_EQ(Prefs.GetValue<int>("number"), -7);
  EXPECT_EQ(Prefs.GetValue<float>("volume"), 0.25f);
  EXPECT_EQ(Prefs.GetValue<std::string>("name"), "Zoë");
  EXPECT_TRUE(Prefs.GetValue("on", false));
  Prefs.SetValue("on", false);
  EXPECT_FALSE(Prefs.GetValue("on", true));
}

TEST_F(SettingsStore, KeepsFlagsAsNumbers) {
  Prefs.SetValue("on", true);
  EXPECT_EQ(Prefs.GetValue<int>("on"), 1);
  // A flag is stored as 1 for true, and another number such as 2 does not read as true.
  Prefs.SetValue("on", 2);
  EXPECT_FALSE(Prefs.GetValue<bool>("on"));
}

TEST_F(SettingsStore, SaysWhatIsWrong) {
  Prefs.SetValue("key", 5);
  // A refused type must leave the old value alone: the key still holds 5 afterwards.
  EXPECT_THAT([&] { Prefs.SetValue("key", std::int64_t{1}); },
              ThrowsMessage<ArgumentError>("Cannot store value with type + Int64 to PlayerPrefs"));
  EXPECT_EQ(Prefs.GetValue<int>("key"), 5);
  EXPECT_THAT(
      [&] { Prefs.GetValue<double>("key"); },
      ThrowsMessage<ArgumentError>("Cannot get value with type + Double by key key from PlayerPrefs"));
  // The missing key is reported before the unsupported type, though both are wrong here.
  EXPECT_THAT([&] { Prefs.GetValue<double>("none"); },
              ThrowsMessage<ArgumentError>("PlayerPrefs does not contain key none"));
  EXPECT_EQ(Prefs.GetValue("none", 7), 7);
}

TEST_F(LocalTest, SettingsAreOnTheDiskOnceSaved) {
  engine::files::StoredPreferences device(Folder, "preferences");
  PersistancePlayerPrefsManager prefs(device);
  prefs.SetValue("number", -7);
  prefs.Save();
  // A second object for the same file shows that the value comes from the disk and not from the
  // memory of the first.
  EXPECT_EQ(engine::files::StoredPreferences(Folder, "preferences").Get<int>("number"), -7);
}

TEST(SettingsInMemory, TakeValuesOfAllKindsAndHaveDefaultsForMissingKeys) {
  InMemoryPlayerPrefsManager prefs;
  EXPECT_EQ(prefs.GetValue<int>("none"), 0);
  EXPECT_EQ(prefs.GetValue("none", 7), 7);
  prefs.SetValue("long", std::int64_t{1} << 40);
  EXPECT_EQ(prefs.GetValue<std::int64_t>("long"), std::int64_t{1} << 40);
  // The value, 2 to the power of 40, was stored as a 64-bit number, and asking for an int throws
  // instead of cutting it short.
  EXPECT_THROW(prefs.GetValue<int>("long"), engine::Error);
  prefs.DeleteKey("long");
  EXPECT_FALSE(prefs.HasKey("long"));
}

TEST(PlayerPrefsKeysTest, AreTheNamesInSmallLetters) {
  EXPECT_EQ(Value(PlayerPrefsKeys::SoundFxOn), "soundfxon");
}

}  // namespace
}  // namespace core
