#pragma once

#include "analytics/adapters/SharedHandlers.h"
#include "analytics/events/AEventHandler.h"
#include "analytics/events/AbstractUiEventHandler.h"
#include "engine/compose/Named.h"
#include "engine/device/EventReporter.h"

// For services that only take events, with or without parameters.
namespace analytics::adapters {

using engine::device::IEventReporter;

// A handler under a name of its own, which begins what it logs.
template <engine::compose::Id Name, class Handler>
class Called : public Handler {
 public:
  template <class... Arguments>
  explicit Called(Arguments&&... arguments) : Handler(Name, std::forward<Arguments>(arguments)...) {}
};

class ReportingAdHandler : public AbstractAdHandler {
 public:
  // Some want to know more of a video that was watched to its end than that there was one.
  enum class WatchedVideo { Bare, WithSegment };

  ReportingAdHandler(IEventReporter& service, WatchedVideo watched) : _service(service), _watched(watched) {}

 protected:
  void PublishEvent(core::EAdState state, Segment segment, std::optional<double> duration) override;

 private:
  IEventReporter& _service;
  const WatchedVideo _watched;
};

class ReportingUiHandler : public events::AbstractUiEventHandler {
 public:
  ReportingUiHandler(std::string_view name, IEventReporter& service,
                     const core::IOpenWindows& windowController, engine::streams::Scheduler& scheduler)
      : AbstractUiEventHandler(windowController, scheduler), _name(name), _service(service) {}

 protected:
  void SendButtonClickEvent(std::string_view key, bool applyPreviousWindowsNames) override;
  void SendChangeToggleEvent(std::string_view key, bool isOn, bool applyPreviousWindowsNames) override;

 private:
  void Send(Segment segment, bool applyPreviousWindowsNames);

  const std::string_view _name;
  IEventReporter& _service;
};

class ReportingViewHandler : public events::IAnalyticHandler {
 public:
  ReportingViewHandler(std::string_view name, IEventReporter& service) : _name(name), _service(service) {}
  void HandleSignal(const events::AnySignal& signal) override;

 private:
  const std::string_view _name;
  IEventReporter& _service;
};

// For services that take no sum and no duration.
struct NoParameters : events::IParameters {
  void Fill(const events::AnalyticAttribute&, const engine::describe::Value&) override {}
};

}  // namespace analytics::adapters
