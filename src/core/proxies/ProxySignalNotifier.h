/*
 * Forwards the notices around each proxied call to the signal bus.
 */
#pragma once

#include "core/proxies/INotifier.h"
#include "engine/compose/SignalBus.h"

namespace core::proxies {

// Fires the calls as signals.
class ProxySignalNotifier final : public INotifier {
 public:
  explicit ProxySignalNotifier(engine::compose::SignalBus& signalBus) : _signalBus(signalBus) {}

  void Before(const MethodMessage& methodMessage) override {
    // The signal holds only a reference to a message that lives on the stack of Call, so a
    // subscriber must copy what it wants to keep.
    _signalBus.Fire(signals::SignalProxyBefore{methodMessage});
  }
  void After(const ReturnMessage& returnMessage) override {
    _signalBus.Fire(signals::SignalProxyAfter{returnMessage});
  }

 private:
  engine::compose::SignalBus& _signalBus;
};

}  // namespace core::proxies
