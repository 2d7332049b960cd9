#pragma once

#include <memory>

#include "analytics/events/EventTable.h"
#include "analytics/events/IAnalyticHandler.h"
#include "engine/compose/Driven.h"
#include "engine/compose/SignalBus.h"
#include "engine/streams/Subscriptions.h"

namespace analytics::events {

// Hands what happens in a scene to the handlers of one service, in their order. Each service has a class of
// its own, so that the container can tell them apart:
//
//   class EngineAnalytics : public AbstractAnalytic {
//    public:
//     using AbstractAnalytic::AbstractAnalytic;
//   };
//
// What a handler throws is logged. Neither the game nor the other handlers notice it.
class AbstractAnalytic : public engine::compose::IDisposable {
 public:
  AbstractAnalytic(std::vector<IAnalyticable*> analyticables, engine::compose::SignalBus& signalBus,
                   ReportedIn scene);

  // Before Init.
  AbstractAnalytic& AddHandler(std::unique_ptr<IAnalyticHandler> handler);
  // A signal that the table does not mark for this scene.
  template <class Signal>
  AbstractAnalytic& AddCustomSignalType() {
    _customSignalTypes.push_back(&engine::compose::TypeInfoOf<Signal>);
    return *this;
  }

  void Init();  // listens from now on
  void Dispose() override { _disposables.Clear(); }

 private:
  template <class Call>
  void ForEachHandler(Call call) const;
  void Listen(const engine::compose::TypeInfo& signal);

  std::vector<IAnalyticable*> _analyticables;
  engine::compose::SignalBus& _signalBus;
  const ReportedIn _scene;
  std::vector<std::unique_ptr<IAnalyticHandler>> _analyticHandlers;
  std::vector<const engine::compose::TypeInfo*> _customSignalTypes;
  engine::streams::Subscriptions _disposables;
};

}  // namespace analytics::events
