/*
 * Passes events and adverts to the reporter named "EngineAnalytics". The dispatcher calls the
 * handlers, which forward the event's name and segment to ReportEvent. The initializer adds two
 * handlers and then starts the dispatcher; it registers no further signal types.
 */
#pragma once

#include "analytics/adapters/AnalyticInitializer.h"
#include "analytics/adapters/ReportingHandlers.h"

// Tells the engine's own module for analytics.
namespace analytics::adapters {

class EngineAnalyticsEventHandler final : public events::AEventHandler {
 public:
  EngineAnalyticsEventHandler(IEventReporter& service, const game::TutorialState& tutorial)
      : AEventHandler(events::Services::Engine, tutorial), _service(service) {}

 protected:
  // There are no numbers to collect beside the segment, so one empty object serves for each event.
  events::IParameters& CreateEmptyParams() override { return _none; }
  void SendEvent(const events::AnalyticAttribute& attribute, const Segment& paramsBuffer) override {
    // The segment goes by address, since the reporter also accepts events without parameters.
    _service.ReportEvent(attribute.Event, &paramsBuffer);
  }

 private:
  IEventReporter& _service;
  NoParameters _none;
};

using EngineAnalyticsAdHandler = ReportingAdHandler;
// Ready for use, but the initializer below does not add them.
using EngineAnalyticsUiHandler = Called<"EngineAnalyticsUiHandler", ReportingUiHandler>;
using EngineAnalyticsViewHandler = Called<"EngineAnalyticsViewHandler", ReportingViewHandler>;

class EngineAnalytics final : public events::AbstractAnalytic {
 public:
  using AbstractAnalytic::AbstractAnalytic;
};

// The name picks this reporter among those that share the IEventReporter interface.
class EngineAnalyticsInitializer final
    : public AnalyticInitializer<EngineAnalytics, engine::compose::Named<"EngineAnalytics", IEventReporter>> {
 public:
  using AnalyticInitializer::AnalyticInitializer;
  void Initialize() override {
    // The star unwraps the named client, as the handlers take a plain reference to the reporter.
    Add<EngineAnalyticsEventHandler>(*_client, _tutorial);
    Add<EngineAnalyticsAdHandler>(*_client, EngineAnalyticsAdHandler::WatchedVideo::Bare);
    _dispatcher.Init();
  }
};

}  // namespace analytics::adapters
