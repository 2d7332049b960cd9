#pragma once

#include "analytics/events/GameEvents.h"
#include "analytics/events/IAnalyticHandler.h"
#include "game/TutorialState.h"

namespace analytics::events {

// Makes the events that the table has for one service, out of signals and calls. The service's own handler
// sends them.
class AEventHandler : public IAnalyticHandler {
 public:
  AEventHandler(Services service, const game::TutorialState& tutorial,
                const EventTable& events = GameEvents())
      : _service(service), _tutorial(tutorial), _events(events) {}

  void HandleSignal(const AnySignal& signal) override;
  void HandleSignalProxyAfter(const core::proxies::ReturnMessage& methodMessage) override;

 protected:
  using ParamsBuffer = engine::describe::Value::Map;

  // Emptied for the event that is about to be made.
  virtual IParameters& CreateEmptyParams() = 0;
  virtual void SendEvent(const AnalyticAttribute& attribute, const ParamsBuffer& paramsBuffer) = 0;

 private:
  bool GetParameters(const AnnotatedRecord& about, const void* record, IParameters& additional,
                     ParamsBuffer& paramsBuffer) const;

  const Services _service;
  const game::TutorialState& _tutorial;
  const EventTable& _events;
};

}  // namespace analytics::events
