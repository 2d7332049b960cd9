/*
 * Subscribes to the signal bus and passes signals and proxied calls on to the handlers. Init takes
 * the signals marked for the scene, then the custom ones, and shows the views to the handlers
 * last, so the handlers have to be there before it runs.
 */
#include "analytics/events/AbstractAnalytic.h"

#include "analytics/events/GameEvents.h"
#include "engine/base/Guard.h"

namespace analytics::events {

AbstractAnalytic::AbstractAnalytic(std::vector<IAnalyticable*> analyticables,
                                   engine::compose::SignalBus& signalBus, ReportedIn scene)
    : _analyticables(std::move(analyticables)), _signalBus(signalBus), _scene(scene) {}

AbstractAnalytic& AbstractAnalytic::AddHandler(std::unique_ptr<IAnalyticHandler> handler) {
  _analyticHandlers.push_back(std::move(handler));
  return *this;
}

void AbstractAnalytic::Init() {
  _disposables.Add(
      _signalBus.On<signals::SignalProxyBefore>([this](const signals::SignalProxyBefore& signal) {
        ForEachHandler([&](IAnalyticHandler& each) { each.HandleSignalProxyBefore(signal.MethodMessage); });
      }));
  _disposables.Add(_signalBus.On<signals::SignalProxyAfter>([this](const signals::SignalProxyAfter& signal) {
    ForEachHandler([&](IAnalyticHandler& each) { each.HandleSignalProxyAfter(signal.ReturnMessage); });
  }));
  for (const auto* signal : GameEvents().SignalsOf(_scene)) Listen(*signal);
  // A type that is also marked for the scene would be listened to twice, and the handlers would
  // get each of its signals twice.
  for (const auto* signal : _customSignalTypes) Listen(*signal);
  // A handler added after this would still hear signals, but would not get the views.
  ForEachHandler([this](IAnalyticHandler& each) { each.HandleAnalyticables(_analyticables); });
}

void AbstractAnalytic::Listen(const engine::compose::TypeInfo& signal) {
  _disposables.Add(_signalBus.On(signal, [this, &signal](const void* record) {
    ForEachHandler([&](IAnalyticHandler& each) { each.HandleSignal({signal, record}); });
  }));
}

template <class Call>
void AbstractAnalytic::ForEachHandler(Call call) const {
  // The guard is inside the loop, so that a handler that throws ends its own turn and not the
  // loop.
  for (const auto& handler : _analyticHandlers) engine::RunGuarded("A report", [&] { call(*handler); });
}

}  // namespace analytics::events
