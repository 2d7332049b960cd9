#pragma once

#include <functional>
#include <memory>
#include <type_traits>

#include "engine/base/Subscription.h"
#include "engine/compose/TypeInfo.h"

namespace engine::compose {

enum class Listeners { Expected, Optional };

// Delivers records to the listeners of exactly their type, in the order in which these subscribed, before
// Fire returns.
//
//   bus.Declare<SignalGameStored>(Listeners::Optional);
//   _stored = bus.On<SignalGameStored>([this](const SignalGameStored& stored) { Show(stored.Slot); });
//   bus.Fire(SignalGameStored{slot});
//
// Listeners may come, go and fire during a fire. What a listener throws reaches the caller of Fire.
class SignalBus {
 public:
  SignalBus();
  ~SignalBus();
  SignalBus(const SignalBus&) = delete;
  SignalBus& operator=(const SignalBus&) = delete;

  // Before anyone listens or fires. Where listeners are expected, a fire that finds none is logged, once.
  template <class Signal>
  void Declare(Listeners listeners = Listeners::Expected) {
    Declare(TypeInfoOf<Signal>, listeners);
  }
  void Declare(const TypeInfo& signal, Listeners listeners);

  template <class Signal, class Callback>
  Subscription On(Callback callback) {
    return On(TypeInfoOf<Signal>, [callback = std::move(callback)](const void* record) mutable {
      callback(*static_cast<const Signal*>(record));
    });
  }
  // For a type that is known only while the program runs.
  Subscription On(const TypeInfo& signal, std::function<void(const void* record)> callback);

  // Fails when the type is not declared.
  template <class Signal>
  void Fire(const Signal& record) {
    Send(TypeInfoOf<Signal>, &record, true);
  }
  template <class Signal>
  void FireIfDeclared(const Signal& record) {
    Send(TypeInfoOf<Signal>, &record, false);
  }

 private:
  struct Channel;
  struct Channels;

  void Send(const TypeInfo& signal, const void* record, bool mustBeDeclared);

  std::unique_ptr<Channels> _channels;
};

}  // namespace engine::compose
