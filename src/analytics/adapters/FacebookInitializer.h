/*
 * Defines the client interface for Facebook and the handlers that use it. Events with attributes
 * call LogAppEvent directly to include a sum, while the shared handlers know just ReportEvent,
 * which leads to the same method.
 */
#pragma once

#include "analytics/adapters/AnalyticInitializer.h"
#include "analytics/adapters/ReportingHandlers.h"

// No scene installs this adapter, and the program has no client for it.
namespace analytics::adapters {

class IFacebook : public IEventReporter {
 public:
  virtual void Init() = 0;
  // Parameters may be null for an event without any, and the sum may be empty.
  virtual void LogAppEvent(std::string_view logEvent, const Parameters* parameters,
                           std::optional<float> valueToSum) = 0;
  // Final, so that an implementation has one way of sending to write, LogAppEvent. Reports that
  // come through here have no sum.
  void ReportEvent(std::string_view name, const Parameters* parameters) final {
    LogAppEvent(name, parameters, {});
  }
};

struct FacebookParams : events::IParameters {
  std::optional<float> Sum;
  void Fill(const events::AnalyticAttribute& attribute, const engine::describe::Value& value) override;
};

class FacebookEventHandler final : public events::AEventHandler {
 public:
  FacebookEventHandler(IFacebook& service, const game::TutorialState& tutorial)
      : AEventHandler(events::Services::Facebook, tutorial), _service(service) {}

 protected:
  // Starts each event with an empty sum, so that one event's amount cannot slip into the next. The
  // returned reference is the member that SendEvent reads.
  events::IParameters& CreateEmptyParams() override { return _additionalParameters = {}; }
  void SendEvent(const events::AnalyticAttribute& attribute, const Segment& paramsBuffer) override;

 private:
  IFacebook& _service;
  FacebookParams _additionalParameters;
};

using FacebookAdHandler = ReportingAdHandler;
using FacebookUiHandler = Called<"FacebookUiHandler", ReportingUiHandler>;
using FacebookViewHandler = Called<"FacebookViewHandler", ReportingViewHandler>;

class FacebookAnalytics final : public events::AbstractAnalytic {
 public:
  using AbstractAnalytic::AbstractAnalytic;
};

class FacebookInitializer final : public AnalyticInitializer<FacebookAnalytics, IFacebook&> {
 public:
  using AnalyticInitializer::AnalyticInitializer;
  void Initialize() override;
};

}  // namespace analytics::adapters
