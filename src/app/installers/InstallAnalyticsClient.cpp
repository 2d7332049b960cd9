#include "app/Installers.h"

#include "analytics/client/services/ZxAnalytics.h"
#include "analytics/client/twin/ZxAnalyticsWrapper.h"
#include "core/web/ServicesFile.h"

namespace app {

using namespace analytics::client;

void InstallAnalyticsClient(engine::compose::Container& project) {
  const auto& services = project.Get<core::web::ServicesFile>();
  const auto auth = services.Get<ZxAuthModel>("Analytics");
  try {
    RequireAddress(auth.ServerUrl);
  } catch (const engine::ArgumentError& error) {
    // An empty address just means that no analytics are wanted, so it is only information; a
    // malformed one is a warning. Both end with the wrapper.
    auth.ServerUrl.empty() ? engine::LogInfo(error.what()) : engine::LogWarning(error.what());
    project.Single<ZxAnalyticsWrapper>().As<IZxAnalytics>();
    return;
  }
  project.Single<ZxAnalytics>(auth, services.Get<ZxConfigModel>("AnalyticsOptions"))
      .As<IZxAnalytics, engine::compose::ITickable, engine::compose::IDisposable>();
}

}  // namespace app
