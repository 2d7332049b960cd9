#pragma once

#include <optional>

#include "analytics/events/IAnalyticHandler.h"
#include "core/ads/AdSignals.h"
#include "core/profile/GameOverData.h"
#include "engine/streams/Subscriptions.h"

// What all services are told in the same way: adverts, the results of matches, settings and the player's
// name. The handler of a service only sends it.
namespace analytics::adapters {

using Segment = engine::describe::Value::Map;  // the parameters of an event

class AbstractAdHandler : public events::IAnalyticHandler {
 public:
  void HandleSignal(const events::AnySignal& signal) final;

 protected:
  virtual void PublishEvent(core::EAdState state, Segment segment, std::optional<double> duration) = 0;
};

// The game has no matches, so nothing calls these so far.
class AbstractGameOverHandler : public events::IAnalyticHandler {
 public:
  void HandleSignal(const events::AnySignal& signal) final;

 protected:
  virtual void PublishEvent(const core::profile::GameOverData& data) = 0;
  static Segment CreateSegment(const core::profile::GameOverData& data);
};

class AbstractSaveSettingsHandler : public events::IAnalyticHandler {
 public:
  void HandleAnalyticables(const std::vector<events::IAnalyticable*>& analyticables) final;

 protected:
  virtual void PublishEvent(std::string_view parameter, float value) = 0;  // a toggle is 1 or 0

 private:
  engine::streams::Subscriptions _changes;
};

class AbstractUpdateUsernameHandler : public events::IAnalyticHandler {
 public:
  void HandleSignalProxyAfter(const core::proxies::ReturnMessage& methodMessage) final;

 protected:
  virtual void PublishChangeUsername(std::string_view newUsername) = 0;
};

}  // namespace analytics::adapters
