/*
 * Bridges the general reporter interface to Flurry's two forms of LogEvent, and declares the
 * handlers and the initializer for it. The handlers call ReportEvent, which chooses the form, so
 * they need not know of the two.
 */
#pragma once

#include "analytics/adapters/AnalyticInitializer.h"
#include "analytics/adapters/ReportingHandlers.h"

// No scene installs this adapter.
namespace analytics::adapters {

class IFlurry : public IEventReporter {
 public:
  virtual void LogEvent(std::string_view eventId) = 0;
  virtual void LogEvent(std::string_view eventId, const Parameters& parameters) = 0;
  // A null pointer leads to the form without parameters. A segment that is present but empty still
  // goes to the other one.
  void ReportEvent(std::string_view name, const Parameters* parameters) final {
    parameters ? LogEvent(name, *parameters) : LogEvent(name);
  }
};

// Its library exists on phones only, so it sends nothing.
class Flurry final : public IFlurry {
 public:
  // Both forms must be overridden, or the class would stay abstract and could not be created.
  void LogEvent(std::string_view) override {}
  void LogEvent(std::string_view, const Parameters&) override {}
};

class FlurryEventHandler final : public events::AEventHandler {
 public:
  FlurryEventHandler(IFlurry& service, const game::TutorialState& tutorial)
      : AEventHandler(events::Services::Flurry, tutorial), _service(service) {}

 protected:
  // Flurry takes no sum or duration of its own, so the shared empty object is enough.
  events::IParameters& CreateEmptyParams() override { return _none; }
  void SendEvent(const events::AnalyticAttribute& attribute, const Segment& paramsBuffer) override;

 private:
  IFlurry& _service;
  NoParameters _none;
};

using FlurryAdHandler = ReportingAdHandler;
using FlurryUiHandler = Called<"FlurryUiHandler", ReportingUiHandler>;
using FlurryViewHandler = Called<"FlurryViewHandler", ReportingViewHandler>;

class FlurryAnalytics final : public events::AbstractAnalytic {
 public:
  using AbstractAnalytic::AbstractAnalytic;
};

class FlurryInitializer final : public AnalyticInitializer<FlurryAnalytics, IFlurry&> {
 public:
  using AnalyticInitializer::AnalyticInitializer;
  void Initialize() override;
};

}  // namespace analytics::adapters
