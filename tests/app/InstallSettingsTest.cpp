/*
 * Checks which objects InstallSettings binds in a container, given the databases and the
 * substitutes. The tests compare addresses, so an equal copy would not pass. Substitutes have to
 * be added before InstallSettings is called.
 */
#include "app/Installers.h"
#include "core/settings/IConsumableObjectsBase.h"
#include "core/settings/IObjectsSettingBase.h"
#include "core/settings/IStationsSettingBase.h"
#include "core/settings/ITimeIntervalSettings.h"
#include "core/settings/ObjectsSettingBase.h"
#include "core/settings/TimeIntervalSettings.h"

#include <gtest/gtest.h>

#include "core/settings/Databases.h"

namespace app {
namespace {

using namespace core::settings;

struct InstallSettingsTest : testing::Test {
  core::settings::Databases Databases;
  ResourceSubstitute Substitutes;
  engine::compose::Container Project{"project"};
};

TEST_F(InstallSettingsTest, BindsOneDatabaseUnderAllItsInterfaces) {
  InstallSettings(Project, Databases, Substitutes);
  // One database stands behind three interfaces, so a change seen through one is seen through the
  // others.
  const auto& objects = Databases.Get<ObjectsSettingBase>();
  EXPECT_EQ(&Project.Get<IObjectsSettingBase>(), &objects);
  EXPECT_EQ(&Project.Get<IConsumableObjectsBase>(), &objects);
  EXPECT_EQ(&Project.Get<IStationsSettingBase>(), &objects);
}

TEST_F(InstallSettingsTest, BindsASubstituteForItsOwnInterfaceOnly) {
  ObjectsSettingBase other;
  Substitutes.AddSubstitute<IStationsSettingBase>(other);
  InstallSettings(Project, Databases, Substitutes);
  EXPECT_EQ(&Project.Get<IStationsSettingBase>(), &other);
  // The other interfaces of the same database keep the usual object, although the substitute
  // implements them too.
  EXPECT_EQ(&Project.Get<IObjectsSettingBase>(), &Databases.Get<ObjectsSettingBase>());
}

TEST_F(InstallSettingsTest, NeverReplacesTheTimeIntervals) {
  TimeIntervalSettings other;
  // This substitute is accepted but passed over: the time intervals still come from the databases.
  Substitutes.AddSubstitute<ITimeIntervalSettings>(other);
  InstallSettings(Project, Databases, Substitutes);
  EXPECT_EQ(&Project.Get<ITimeIntervalSettings>(), &Databases.Get<TimeIntervalSettings>());
}

}  // namespace
}  // namespace app
