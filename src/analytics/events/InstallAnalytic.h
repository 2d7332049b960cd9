#pragma once

#include "analytics/events/AbstractAnalytic.h"
#include "engine/compose/Container.h"

namespace analytics::events {

// Binds the reports of one service in a scene. The initializer gives the dispatcher its handlers and calls
// its Init, before most other services of the scene begin.
template <class Dispatcher, class Initializer>
void InstallAnalytic(engine::compose::Container& scene, ReportedIn where) {
  using namespace engine::compose;
  scene.Single<Dispatcher>(where).template As<Dispatcher, IDisposable>().Eager();
  scene.Single<Initializer>().template As<Initializer, IInitializable>().Eager().Order(-10);
}

}  // namespace analytics::events
