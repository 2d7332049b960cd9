#include "core/settings/Databases.h"

#include <gmock/gmock.h>

#include <filesystem>
#include <fstream>

#include "engine/base/Assets.h"

namespace core::settings {
namespace {

TEST(Databases, ReadTheGamesOwnFilesWithoutAFault) {
  Databases databases;
  engine::describe::Faults faults;
  databases.Read(faults);
  EXPECT_THAT(faults.Lines(), testing::IsEmpty());
  EXPECT_EQ(databases.Get<MapsBase>().Get("Default").Scene, "Map_1");
}

TEST(Databases, TellTheFaultsOfAllFilesAtOnce) {
  const std::string folder = testing::TempDir() + "settings" + std::to_string(getpid());
  std::filesystem::create_directories(folder + "/Settings");
  std::filesystem::copy(engine::AssetPath("Settings"), folder + "/Settings",
                        std::filesystem::copy_options::recursive);
  std::ofstream(folder + "/Settings/Game/MapsBase.json") << "{\"Default\": {\"Scene\": 1}}";
  std::filesystem::remove(folder + "/Settings/Game/WeaponBase.json");

  engine::UseAssets(folder);
  Databases databases;
  engine::describe::Faults faults;
  databases.Read(faults);
  engine::UseAssets("");
  std::filesystem::remove_all(folder);

  using testing::Contains;
  EXPECT_THAT(faults.Lines(),
              Contains("Settings/Game/MapsBase.json:1: Default.Scene: a text expected, found 1"));
  EXPECT_THAT(faults.Lines(), Contains("Settings/Game/MapsBase.json:1: Default: \"Sky\" is missing"));
  EXPECT_THAT(faults.Lines(), Contains("Settings/Game/WeaponBase.json: there is no such file"));
}

}  // namespace
}  // namespace core::settings
