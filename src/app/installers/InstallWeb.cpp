/*
 * Binds the project's web requests, location, connection check and vibration. The services file is
 * bound first and read at once, because its content decides which location service is bound. That
 * choice is made once, so a later change of the file does not switch the class.
 */
#include "app/Installers.h"

#include "core/device/VibrationService.h"
#include "core/web/GeoLocationService.h"
#include "core/web/ServicesFile.h"
#include "engine/web/ConnectionChecker.h"

namespace app {

using namespace core::web;

void InstallWeb(engine::compose::Container& project) {
  project.Single<ServicesFile>();
  const auto& services = project.Get<ServicesFile>();

  using core::device::IVibrationService, core::device::VibrationService;
  project.Single<VibrationService>().As<VibrationService, IVibrationService>();
  project.Fresh<WebRequester<LocationVo>>().As<WebRequester<LocationVo>, IWebRequester<LocationVo>>();
  project.Fresh<WebRequester<std::string>>().As<WebRequester<std::string>, IWebRequester<std::string>>();
  // An empty host means that no location service was named, and then UnknownLocation answers under
  // the same interface, so callers need no case of their own.
  if (const auto host = services.Get<GeoLocationHost>("GeoLocation").Host; !host.empty())
    project.Fresh<GeoLocationService>(host, std::int64_t{24}).As<IGeoLocationService>();
  else
    project.Fresh<UnknownLocation>().As<IGeoLocationService>();
  // Without a page there is no connection.
  project.Single<engine::web::ConnectionChecker>(services.Get<ConnectionPage>("ConnectionCheck").Page)
      .As<engine::web::IConnectionChecker>();
}

}  // namespace app
