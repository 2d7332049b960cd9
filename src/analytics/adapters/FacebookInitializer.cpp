/*
 * Sends events to Facebook with an optional sum beside the segment, and connects the handlers.
 * Fill gathers the sum before SendEvent passes it on, and Initialize starts the dispatcher last.
 */
#include "analytics/adapters/FacebookInitializer.h"

#include "core/signals/WindowSignals.h"
#include "engine/base/Log.h"

namespace analytics::adapters {

// Picks out the attribute marked as Sum and narrows it to float, the type that LogAppEvent takes.
// A value that is no number leaves Sum as it was.
void FacebookParams::Fill(const events::AnalyticAttribute& attribute, const engine::describe::Value& value) {
  engine::LogDetail("FacebookEventAttribute");
  if (attribute.ParameterType != events::EventParameterType::Sum) return;
  if (const auto number = value.Number()) Sum = static_cast<float>(*number);
}

void FacebookEventHandler::SendEvent(const events::AnalyticAttribute& attribute,
                                     const Segment& paramsBuffer) {
  engine::LogDetail("[FacebookEventHandler] Send event: " + std::string(attribute.Event));
  // An empty Sum is passed on as such, which differs from a sum of 0.
  _service.LogAppEvent(attribute.Event, &paramsBuffer, _additionalParameters.Sum);
}

void FacebookInitializer::Initialize() {
  Add<FacebookEventHandler>(_client, _tutorial);
  Add<FacebookAdHandler>(_client, FacebookAdHandler::WatchedVideo::WithSegment);
  Add<FacebookUiHandler>(_client, _windowController, _scheduler);
  Add<FacebookViewHandler>(_client);
  _dispatcher.AddCustomSignalType<signals::SignalWindowOpened>();
  _dispatcher.AddCustomSignalType<signals::SignalCloseWindow>();
  _dispatcher.Init();
}

}  // namespace analytics::adapters
