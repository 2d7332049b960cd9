/*
 * Turns finished proxy calls into events. After Initialize has subscribed to SignalProxyAfter,
 * Publish goes through the marks of the called method, picks the value for each Publisher mark and
 * offers it to the listeners' tables. The tables are filled in the constructor and may refer to
 * fields of the listeners, so those must live as long as events are delivered.
 */
#include "core/eventbus/EventBus.h"

#include "core/proxies/MarksOfCalls.h"
#include "engine/base/Errors.h"
#include "engine/base/Log.h"

namespace core::eventbus {
namespace {

using engine::describe::Mark;
using engine::describe::Operation;
using proxies::ReturnMessage;

// Logs an error when the call has no such argument, and returns an absent value.
const Value& PublishedValue(const Mark& publisher, const ReturnMessage& message) {
  // Static because a reference to it is returned, and a local value would be gone by then.
  static const Value absent;
  if (publisher.Of == Operation::Result) return message.ReturnValue;
  if (!publisher.Of.empty()) throw engine::OutOfRangeError("valuePlace");
  const int count = static_cast<int>(message.Args.size()), index = publisher.Number;
  // The index counts from 0: with 2 arguments, 1 picks the second, while 2 logs an error that asks
  // for at least 3.
  if (index < count) return message.Args[index];
  engine::LogError("Publish attribute has param index =  " + std::to_string(index) + " but method " +
                   std::string(message.MethodInfo.Name) + " args count = " + std::to_string(count) +
                   ". Method should have at least " + std::to_string(index + 1) + " args");
  return absent;
}

}  // namespace

EventBus::EventBus(const std::vector<IEventListener*>& listeners, engine::compose::SignalBus& signalBus)
    : _listeners(listeners.size()), _signalBus(signalBus) {
  for (std::size_t i = 0; i < listeners.size(); ++i) listeners[i]->Listen(_listeners[i]);
}

void EventBus::Initialize() {
  _calls = _signalBus.On<signals::SignalProxyAfter>(
      [this](const signals::SignalProxyAfter& signal) { Publish(signal.ReturnMessage); });
}

void EventBus::Publish(const ReturnMessage& message) const {
  for (const Mark& mark : message.MethodInfo.Marks) {
    if (mark.For != proxies::marks::Publisher) continue;
    const Value& value = PublishedValue(mark, message);
    // Skips just this mark, be it for a missing argument or an absent result; later marks still
    // get their turn.
    if (value.IsAbsent()) continue;
    for (const ListenerTable& listener : _listeners) listener.Deliver(mark.Key, value);
  }
}

}  // namespace core::eventbus
