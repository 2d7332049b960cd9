/*
 * Installs the advert network with a given services file and reads back the address of the privacy
 * page. An https address is kept, and a missing one gives an empty text without an error.
 */
#include "app/Installers.h"

#include <gtest/gtest.h>

#include "core/ads/AdvertSettings.h"
#include "core/web/ServicesFile.h"
#include "engine/base/Log.h"
#include "engine/files/FilesTest.h"

namespace app {
namespace {

struct InstallAdvertsTest : engine::files::FilesTest {
  std::string PrivacyPage(const std::string& services) {
    Put("services.json", services);
    engine::compose::Container project("project");
    // A new container for each call, so the settings made for an earlier text are not used again.
    project.Instance(Folder);
    project.Single<core::web::ServicesFile>();
    InstallAdvertNetwork(project);
    return project.Get<core::Yodo1Settings>().PrivacyPage;
  }
};

TEST_F(InstallAdvertsTest, OnlyAnEncryptedPrivacyPageIsOffered) {
  const int errors = engine::LoggedErrorCount();
  EXPECT_EQ(PrivacyPage(R"({"Yodo1": {"PrivacyPage": "https://network.test/privacy"}})"),
            "https://network.test/privacy");
  EXPECT_EQ(PrivacyPage("{}"), "");
  EXPECT_EQ(engine::LoggedErrorCount(), errors);
  // The http address is dropped too, but with one logged error.
  EXPECT_EQ(PrivacyPage(R"({"Yodo1": {"PrivacyPage": "http://network.test/privacy"}})"), "");
  EXPECT_EQ(engine::LoggedErrorCount(), errors + 1);
}

}  // namespace
}  // namespace app
