/*
 * Fills the container of the process, which the scenes draw their shared services from.
 * InstallProject runs the steps in a fixed order, and the small functions before it each bind one
 * group. A substitute, where one is given, takes the place of the usual clock or scene loader. The
 * container must already hold an engine::Random, which the first step asks for.
 */
#include "app/Installers.h"
#include "app/composition/Signals.h"
#include "app/loading/SceneLoadingManager.h"
#include "core/device/NotificationService.h"
#include "core/logging/Logger.h"
#include "core/services/DateTimeService.h"
#include "core/services/EngineRandomProvider.h"
#include "core/services/IntervalTimeManager.h"
#include "core/services/ScheduledExecutorService.h"
#include "core/settings/Databases.h"
#include "core/settings/MatchSettings.h"
#include "core/settings/ObjectBase.h"
#include "core/settings/RemoteSettingsService.h"
#include "engine/animation/Motions.h"
#include "engine/compose/SignalBus.h"
#include "engine/scene/SceneLoader.h"
#include "ui/framework/UiBindExtensions.h"

namespace app {
namespace {

using engine::compose::Container;

// The scripts of these templates get services of the process. Each scene binds templates of its own.
void InstallScenes(Container& project) {
  project.Single<engine::animation::Motions>();
  project.Single<engine::scene::SceneLoader>();
  InstallTemplates(project);
}

// The bus is bound first and then fetched twice, because both declaring functions work on the bus
// itself. A signal of the windows belongs to the first of them, a signal of the game to the
// second.
void InstallSignals(Container& project) {
  project.Single<engine::compose::SignalBus>();
  ui::BindUiSignals(project.Get<engine::compose::SignalBus>());
  DeclareGameSignals(project.Get<engine::compose::SignalBus>());
}

void InstallTimeAndChance(Container& project, const ResourceSubstitute& substitutes) {
  project.Single<core::EngineRandomProvider>().As<core::IRandomProvider>();
  // BindObject tells whether the substitutes held a clock and bound it. The usual one is bound
  // only when they did not, so this function gives IDateTimeService exactly one binding.
  if (!substitutes.BindObject<core::IDateTimeService>(project))
    project.Single<core::DateTimeService>().As<core::IDateTimeService>();
  // This is the one service here bound with Fresh; the others are Single.
  project.Fresh<core::IntervalTimeManager>().As<core::IIntervalTimeManager>();
  project.Single<core::ScheduledExecutorService>().As<core::IScheduledExecutorService>();
}

void InstallLoading(Container& project, const ResourceSubstitute& substitutes) {
  project.Single<core::settings::MatchSettings>();
  project.Single<LoadingProcessor>().As<ILoadingProcessor>();
  // The same choice as for the clock, but the substitute is a class to be made by the container,
  // not an object that exists already.
  if (!substitutes.BindClass<ISceneLoadingManager>(project))
    project.Single<SceneLoadingManager>().As<ISceneLoadingManager>();
}

void InstallNotifications(Container& project) {
  // Made by a function, since the constructor takes a list of channels that has to be written out
  // here.
  project.CachedFrom([](Container&) {
    return std::make_unique<engine::device::Notifications>(
        std::vector<engine::device::NotificationChannel>{{"DiaryNextTasks", "Diary", "New tasks"}});
  });
  project.Single<core::device::NotificationService>().As<engine::compose::IInitializable>();
}

}  // namespace

// Binds the services that live as long as the process.
void InstallProject(Container& project, core::settings::Databases& databases,
                    const ResourceSubstitute& substitutes) {
  // Gives the object base the container's own source of chance before the settings are bound, so
  // that whatever asks for them later finds it set.
  databases.Get<core::settings::ObjectBase>().DrawFrom(project.Get<engine::Random>());
  InstallSettings(project, databases, substitutes);
  // The answer is not looked at: with no substitute, this line adds nothing, and no other
  // configuration is bound in its place here.
  substitutes.BindObject<core::settings::IRemoteConfig>(project);
  project.Single<core::settings::RemoteSettingsService>();
  InstallSignals(project);
  InstallScenes(project);
  InstallTimeAndChance(project, substitutes);
  project.Single<core::logging::Logger>();
  // Bound here but not run. InstallMenu fetches it and calls ConfigureLogger.
  project.Single<core::logging::LoggerConfigurator>();
  InstallLoading(project, substitutes);
  InstallStores(project, substitutes);
  InstallProxies(project);
  InstallProfile(project, substitutes);
  InstallSpinnerStore(project);
  InstallWeb(project);
  InstallAdvertNetwork(project);
  InstallNotifications(project);
  InstallReportedServices(project);
  InstallAnalyticsClient(project);
  InstallLogCollector(project);
}

}  // namespace app
