/*
 * Puts the services together as the program does, on a machine without sound, window or real web,
 * and starts them. Start builds a project container and below it one for the game, lets the test
 * look into both, and takes them apart again. The folder belongs to the fixture and not to a
 * start, so what one start has stored is there for the next. A test that starts several times
 * relies on that.
 */
#include <gmock/gmock.h>
#include <gtest/gtest.h>

#include "app/Installers.h"
#include "core/audio/ZxAudio.h"
#include "core/profile/IPlayerService.h"
#include "core/services/DateTimeService.h"
#include "core/services/EngineRandomProvider.h"
#include "core/settings/DefaultInGameSettingsBase.h"
#include "core/settings/IDefaultInGameSettingsBase.h"
#include "core/settings/IPlayerGameRewardVo.h"
#include "core/settings/IPlayerXpProgressionVo.h"
#include "core/settings/PlayerGameRewardVo.h"
#include "core/settings/PlayerXpProgressionVo.h"
#include "core/storage/IPlayerPrefsManager.h"
#include "core/storage/InMemoryPlayerPrefsManager.h"
#include "core/web/GeoLocationService.h"
#include "engine/base/Assets.h"
#include "engine/device/Device.h"
#include "engine/device/Facts.h"
#include "engine/files/FilesTest.h"
#include "engine/threads/Background.h"
#include "engine/web/QuietWeb.h"

namespace app {
namespace {

using engine::compose::Container;

// The machine and the settings that the services stand on, without a window.
struct TestedMachine {
  // The members are made in the order in which they are declared further down. Web is given Main,
  // Random is given Chance and Date is given Clock, so each of these must stand above the one that
  // uses it.
  explicit TestedMachine(engine::files::DataFolder& folder)
      : Folder(folder), Preferences(folder, "preferences.json") {
    Facts.ProgramVersion = "1.2.3";
    Levels.Data = {{1, 100}};
  }
  // Services that are asked for by an interface are bound under it, since the container looks
  // things up by type. What is bound here stays the property of the machine.
  void Bind(Container& project) {
    project.Instance(Folder);
    project.Instance<engine::files::Preferences>(Preferences);
    project.Instance(Background);
    project.Instance<engine::web::IWeb>(Web);
    project.Instance<engine::device::IDevice>(Device);
    project.Instance(Facts);
    project.Instance(Audio);
    project.Instance(Signals);
    project.Instance(Clock);
    project.Instance<core::IRandomProvider>(Random);
    project.Instance<core::IDateTimeService>(Date);
    project.Instance<core::settings::IPlayerXpProgressionVo>(Levels);
    project.Instance<core::settings::IPlayerGameRewardVo>(Rewards);
    project.Instance<core::settings::IDefaultInGameSettingsBase>(Defaults);
  }

  engine::files::DataFolder& Folder;
  engine::files::StoredPreferences Preferences;
  engine::threads::MainThread Main;
  engine::threads::Background Background;
  engine::web::QuietWeb Web{Main};
  engine::device::QuietDevice Device;
  engine::device::Facts Facts;
  engine::audio::Audio Audio{engine::AssetPath(""), engine::audio::Output::Silence};
  engine::compose::SignalBus Signals;
  engine::Clock Clock;
  engine::Random Chance;
  core::EngineRandomProvider Random{Chance};
  core::DateTimeService Date{Clock};
  core::settings::PlayerXpProgressionVo Levels;
  core::settings::PlayerGameRewardVo Rewards;
  core::settings::DefaultInGameSettingsBase Defaults;
};

struct InstallServices : engine::files::FilesTest {
  // Starts everything once, and ends it.
  void Start(const std::function<void(Container& project, Container& game)>& look) {
    // Declared before the containers and therefore destroyed after them, since they work with its
    // members until their end.
    TestedMachine machine(Folder);
    Container project("project");
    machine.Bind(project);
    InstallStores(project, Substitutes);
    InstallProxies(project);
    InstallProfile(project, Substitutes);
    InstallWeb(project);
    project.Start();
    {
      // The inner block ends the game container before its parent, the project, on which it is
      // built.
      Container game("game", &project);
      InstallGameStores(game);
      InstallAudio(game);
      InstallOpponents(game);
      InstallEventBus(game);
      game.Start();
      game.MakeAll();
      look(project, game);
    }
    // By now the game is gone, so the project has to manage without it.
    project.MakeAll();
  }

  ResourceSubstitute Substitutes;
};

TEST_F(InstallServices, CountEachStart) {
  const int errors = engine::LoggedErrorCount();
  // The three starts share one folder, so the stored count goes 1, 2, 3.
  for (int start : {1, 2, 3})
    Start([&](Container&, Container& game) {
      EXPECT_EQ(game.Get<core::profile::IPlayerService>().StartAppCount(), start);
    });
  EXPECT_EQ(engine::LoggedErrorCount(), errors);
}

TEST_F(InstallServices, AskTheLocationOnlyWhereTheyWereToldTo) {
  const auto isUnknown = [this] {
    bool unknown = false;
    Start([&](Container& project, Container&) {
      auto& service = project.Get<core::web::IGeoLocationService>();
      // The container gives out only the interface; the cast shows which class stands behind it.
      unknown = dynamic_cast<core::web::UnknownLocation*>(&service) != nullptr;
    });
    return unknown;
  };
  EXPECT_TRUE(isUnknown());
  // The second start differs from the first in nothing but this file.
  Put("services.json", R"({"GeoLocation":{"Host":"https://geo.test"}})");
  EXPECT_FALSE(isUnknown());
}

TEST_F(InstallServices, GiveWayToSubstitutes) {
  core::InMemoryPlayerPrefsManager prefs;
  // The substitute is named before Start, since the installers are handed the list there. It lives
  // in the test and so outlasts both containers.
  Substitutes.AddSubstitute<core::IPlayerPrefsManager>(prefs);
  Start([&](Container& project, Container& game) {
    EXPECT_EQ(&project.Get<core::IPlayerPrefsManager>(), &prefs);
    game.Get<core::audio::IZxAudioSettings>().SetMusicEnabled(true);
  });
  // Read after the containers are gone: the value went into the substitute. The default is false,
  // so true can only have been stored.
  EXPECT_TRUE(prefs.GetValue("musicon", false));
}

}  // namespace
}  // namespace app
