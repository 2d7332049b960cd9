#pragma once

#include "engine/compose/Container.h"

// Reports what happens in the game. Only the game's own client can reach a server; the libraries of the
// other services are missing here, so what they are told goes nowhere.
namespace app {

void InstallReportedServices(engine::compose::Container& project);
void InstallGameReports(engine::compose::Container& scene);
void InstallMenuReports(engine::compose::Container& scene);

}  // namespace app
