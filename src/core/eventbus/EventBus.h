#pragma once

#include "core/eventbus/IEventListener.h"
#include "core/proxies/MethodMessage.h"
#include "engine/compose/Driven.h"
#include "engine/compose/SignalBus.h"

namespace core::eventbus {

// Passes values from calls of services to listeners. The Publisher mark of an operation names the event that
// it raises, and which value of the call goes with it.
class EventBus final : public engine::compose::IInitializable, public engine::compose::IDisposable {
 public:
  EventBus(const std::vector<IEventListener*>& listeners, engine::compose::SignalBus& signalBus);

  void Initialize() override;
  void Dispose() override { _calls.End(); }

 private:
  void Publish(const proxies::ReturnMessage& message) const;

  std::vector<ListenerTable> _listeners;
  engine::compose::SignalBus& _signalBus;
  engine::Subscription _calls;
};

}  // namespace core::eventbus
