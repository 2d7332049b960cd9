/*
 * Declares the handlers that pass App Metrica's events to an IEventReporter, and the initializer
 * that adds them to a dispatcher. The base classes receive the signals and call the protected
 * overrides here, which turn them into calls of ReportEvent. The handlers hold the reporter by
 * reference, so it must outlive them.
 */
#pragma once

#include "analytics/adapters/AnalyticInitializer.h"
#include "analytics/adapters/ReportingHandlers.h"

namespace analytics::adapters {

// For events with attributes. The service has no separate fields for a sum or a duration, so what
// it reports is the name and the segment.
class AppMetricaEventHandler final : public events::AEventHandler {
 public:
  AppMetricaEventHandler(IEventReporter& service, const game::TutorialState& tutorial)
      : AEventHandler(events::Services::AppMetrica, tutorial), _service(service) {}

 protected:
  // Hands out the same member each time, as there is nothing to collect or to reset between
  // events.
  events::IParameters& CreateEmptyParams() override { return _none; }
  void SendEvent(const events::AnalyticAttribute& attribute, const Segment& paramsBuffer) override;

 private:
  IEventReporter& _service;
  NoParameters _none;
};

class AppMetricaGameOverHandler final : public AbstractGameOverHandler {
 public:
  explicit AppMetricaGameOverHandler(IEventReporter& service) : _service(service) {}

 protected:
  void PublishEvent(const core::profile::GameOverData& data) override;

 private:
  IEventReporter& _service;
};

// Hears that the player has a new name, but not which.
class AppMetricaUpdateUsernameHandler final : public AbstractUpdateUsernameHandler {
 public:
  explicit AppMetricaUpdateUsernameHandler(IEventReporter& service) : _service(service) {}

 protected:
  // The name is left out on purpose of the interface: the parameter is unnamed and the event goes
  // without parameters.
  void PublishChangeUsername(std::string_view) override { _service.ReportEvent("change_username"); }

 private:
  IEventReporter& _service;
};

// Ready for use, but the initializer below does not add them.
class AppMetricaSaveSettingsHandler final : public AbstractSaveSettingsHandler {
 public:
  explicit AppMetricaSaveSettingsHandler(IEventReporter& service) : _service(service) {}

 protected:
  void PublishEvent(std::string_view parameter, float value) override;

 private:
  IEventReporter& _service;
};

using AppMetricaUiHandler = Called<"AppMetricaUiHandler", ReportingUiHandler>;
using AppMetricaViewHandler = Called<"AppMetricaViewHandler", ReportingViewHandler>;
using AppMetricaAdHandler = ReportingAdHandler;

// Adds nothing to its base, but gives this service a dispatcher type of its own, which the
// initializer can ask for.
class AppMetricaAnalytics final : public events::AbstractAnalytic {
 public:
  using AbstractAnalytic::AbstractAnalytic;
};

// The name in the client's type tells this reporter from others with the same interface, such as
// the one of the engine's analytics.
class AppMetricaInitializer final
    : public AnalyticInitializer<AppMetricaAnalytics, engine::compose::Named<"AppMetrica", IEventReporter>> {
 public:
  using AnalyticInitializer::AnalyticInitializer;
  void Initialize() override;
};

}  // namespace analytics::adapters
