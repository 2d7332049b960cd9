/*
 * Reports events to Flurry with their segment, and connects the handlers for events, adverts,
 * buttons and windows. The dispatcher starts after these and the window signals are registered.
 */
#include "analytics/adapters/FlurryInitializer.h"

#include "core/signals/WindowSignals.h"
#include "engine/base/Log.h"

namespace analytics::adapters {

void FlurryEventHandler::SendEvent(const events::AnalyticAttribute& attribute, const Segment& paramsBuffer) {
  engine::LogDetail("[FlurryEventHandler] Send event: " + std::string(attribute.Event));
  _service.ReportEvent(attribute.Event, &paramsBuffer);
}

void FlurryInitializer::Initialize() {
  Add<FlurryEventHandler>(_client, _tutorial);
  // WithSegment is chosen here, where App Metrica's initializer passes Bare.
  Add<FlurryAdHandler>(_client, FlurryAdHandler::WatchedVideo::WithSegment);
  Add<FlurryUiHandler>(_client, _windowController, _scheduler);
  Add<FlurryViewHandler>(_client);
  _dispatcher.AddCustomSignalType<signals::SignalWindowOpened>();
  _dispatcher.AddCustomSignalType<signals::SignalCloseWindow>();
  _dispatcher.Init();
}

}  // namespace analytics::adapters
