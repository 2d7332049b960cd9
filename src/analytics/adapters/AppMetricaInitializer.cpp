/*
 * Sends events, game results and settings to the App Metrica reporter, writing each to the
 * detailed log first. Initialize connects the handlers with the dispatcher, makes the two window
 * signals known to it, and starts it last, when the handlers are in place.
 */
#include "analytics/adapters/AppMetricaInitializer.h"

#include "analytics/client/ZxEventModel.h"
#include "core/signals/WindowSignals.h"
#include "engine/base/Format.h"
#include "engine/base/Log.h"

namespace analytics::adapters {

void AppMetricaEventHandler::SendEvent(const events::AnalyticAttribute& attribute,
                                       const Segment& paramsBuffer) {
  engine::LogDetail(engine::Format("[App Metrica] Send event: {0}", attribute.Event));
  for (const auto& [key, value] : paramsBuffer)
    engine::LogDetail(engine::Format("Param, key: {0}, value: {1}", key, value.ToText()));
  _service.ReportEvent(attribute.Event, &paramsBuffer);
}

// The reporter takes just a name and parameters, so the duration has to travel inside the segment,
// next to what CreateSegment has put there.
void AppMetricaGameOverHandler::PublishEvent(const core::profile::GameOverData& data) {
  Segment segment = CreateSegment(data);
  segment.Add("duration", data.Duration);
  engine::LogDetail("[AppMetricaGameOverHandler] " + client::ToText(segment));
  _service.ReportEvent("game_ended", &segment);
}

// One event name serves for each setting; which one it was stands in the segment, as in parameter
// "volume", value 0.5.
void AppMetricaSaveSettingsHandler::PublishEvent(std::string_view parameter, float value) {
  engine::LogDetail(engine::Format("[AppMetricaSaveSettingsHandler] Settings, parameter: {0}, value: {1}",
                                   parameter, value));
  const Segment segment{{"parameter", parameter}, {"value", value}};
  _service.ReportEvent("settings", &segment);
}

void AppMetricaInitializer::Initialize() {
  // The client is a named wrapper, so it is dereferenced to give the handlers the reporter itself.
  Add<AppMetricaEventHandler>(*_client, _tutorial);
  Add<AppMetricaUiHandler>(*_client, _windowController, _scheduler);
  Add<AppMetricaAdHandler>(*_client, AppMetricaAdHandler::WatchedVideo::Bare);
  Add<AppMetricaGameOverHandler>(*_client);
  Add<AppMetricaViewHandler>(*_client);
  Add<AppMetricaUpdateUsernameHandler>(*_client);
  _dispatcher.AddCustomSignalType<signals::SignalWindowOpened>();
  _dispatcher.AddCustomSignalType<signals::SignalCloseWindow>();
  _dispatcher.Init();
}

}  // namespace analytics::adapters
