/*
 * Binds the analytics of the project, the game and the menu. The project holds the recording
 * services, while the scenes pair an analytics class with its initializer and say where it reports
 * from. AppMetrica reports from both scenes, Countly from the menu, and the other two from the
 * game.
 */
#include "app/Installers.h"

#include "analytics/adapters/AppMetricaInitializer.h"
#include "analytics/adapters/CountlyInitializer.h"
#include "analytics/adapters/EngineAnalyticsInitializer.h"
#include "analytics/adapters/ZxAnalyticsInitializer.h"
#include "analytics/events/InstallAnalytic.h"

namespace app {

using namespace analytics::adapters;
using analytics::events::InstallAnalytic;
using analytics::events::ReportedIn;
using engine::device::RecordingReporter;

void InstallReportedServices(engine::compose::Container& project) {
  // The next two bindings differ in nothing but their id, so a request has to spell the id exactly
  // like this.
  project.Cached<RecordingReporter>().As<IEventReporter>().Id("AppMetrica");
  project.Cached<RecordingReporter>().As<IEventReporter>().Id("EngineAnalytics");
  project.Single<RecordingCountly>().As<ICountly, core::settings::IRemoteConfig>();
}

// No TutorialState is bound here, as the game gets its own from InstallTutorial.
void InstallGameReports(engine::compose::Container& scene) {
  InstallAnalytic<ZxAnalyticsDispatcher, ZxAnalyticsInitializer>(scene, ReportedIn::Game);
  InstallAnalytic<AppMetricaAnalytics, AppMetricaInitializer>(scene, ReportedIn::Game);
  InstallAnalytic<EngineAnalytics, EngineAnalyticsInitializer>(scene, ReportedIn::Game);
}

void InstallMenuReports(engine::compose::Container& scene) {
  scene.Single<game::TutorialState>();  // the menu has no lessons
  InstallAnalytic<CountlyAnalytics, CountlyInitializer>(scene, ReportedIn::Menu);
  InstallAnalytic<AppMetricaAnalytics, AppMetricaInitializer>(scene, ReportedIn::Menu);
}

}  // namespace app
