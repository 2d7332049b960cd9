/*
 * Checks that the object types are read from the settings and agree with the numbers fixed in the
 * code. The real settings are copied with one piece of text exchanged and loaded from a temporary
 * folder. An additional type is accepted; a missing or different number for a known one is an
 * error.
 */
#include "ecs/model/ObjectTypes.h"

#include <gmock/gmock.h>
#include <unistd.h>

#include <filesystem>
#include <fstream>
#include <sstream>

#include "engine/base/Assets.h"
#include "engine/base/Errors.h"

namespace ecs {
namespace {

constexpr auto Settings = "Settings/Game/ObjectsSettingBase.json";

TEST(ObjectTypesTest, ComeFromTheSettingsAndMustFitWhatTheCodeNames) {
  std::ostringstream text;
  text << std::ifstream(engine::AssetPath(Settings)).rdbuf();
  // The process id keeps test processes that run side by side out of each other's folder.
  const std::filesystem::path folder = testing::TempDir() + "object-types" + std::to_string(getpid());
  std::filesystem::create_directories(folder);
  engine::UseAssets(folder);
  const auto with = [&](const std::string& old, const std::string& mine) {
    std::string changed = text.str();
    // If the old text is not in the settings, replace throws std::out_of_range, so the pieces
    // below must match the file's spacing exactly.
    changed.replace(changed.find(old), old.size(), mine);
    // The temporary stream closes at the end of the statement, so the file is complete before it
    // is loaded.
    std::ofstream(folder / "Objects.json") << changed;
    return std::make_unique<ObjectTypes>("Objects.json");
  };

  const auto types =
      with(R"("ObjectSettings": {)", R"("ObjectSettings": {"ThingOfThisTest": {"Number": 1000},)");
  EXPECT_EQ(types->Info().ValueOf("ThingOfThisTest"), 1000);
  EXPECT_EQ(types->Info().ValueOf("Apple"), 11);
  EXPECT_THAT([&] { with(R"("Apple": {"Number": 11, )", R"("Apple": {)"); },
              testing::ThrowsMessage<engine::Error>(
                  testing::ContainsRegex("^Objects.json:[0-9]+: ObjectSettings.Apple: a Number is missing")));
  EXPECT_THAT([&] { with(R"("Number": 11,)", R"("Number": 12,)"); },
              testing::ThrowsMessage<engine::Error>(
                  testing::HasSubstr("Apple must be there with the Number 11, as in ObjectType.h")));

  engine::UseAssets("");
  std::filesystem::remove_all(folder);
}

}  // namespace
}  // namespace ecs
