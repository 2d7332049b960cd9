#include "app/InstallSettings.h"

#include <gtest/gtest.h>

#include "core/settings/Databases.h"

namespace app {
namespace {

using core::settings::IMapsBase;
using core::settings::MapsBase;

struct InstallSettingsTest : testing::Test {
  void Install() { InstallSettings(Project, Databases, Substitutes); }

  core::settings::Databases Databases;
  ResourceSubstitute Substitutes;
  engine::compose::Container Project{"project"};
};

TEST_F(InstallSettingsTest, BindsTheGamesOwnDatabases) {
  Install();
  EXPECT_EQ(&Project.Get<IMapsBase>(), &Databases.Get<MapsBase>());
}

TEST_F(InstallSettingsTest, BindsASubstituteInTheirPlace) {
  MapsBase maps;
  Substitutes.AddSubstitute<IMapsBase>(maps);
  Install();
  EXPECT_EQ(&Project.Get<IMapsBase>(), &maps);
}

}  // namespace
}  // namespace app
