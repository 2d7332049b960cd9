/*
 * Keeps one channel for each declared type and passes a record through it as an untyped pointer,
 * which the typed templates of the header cast back. Declare has to come first: On throws for an
 * undeclared type, and so does Send unless it is told to tolerate that.
 */
#include "engine/compose/SignalBus.h"

#include <string>
#include <unordered_map>

#include "engine/base/Errors.h"
#include "engine/base/Log.h"
#include "engine/streams/Subject.h"

namespace engine::compose {

struct SignalBus::Channel {
  streams::Subject<const void*> Records;
  compose::Listeners Listeners = Listeners::Expected;
  bool IsMissed = false;  // the log has been told that nothing listens
};

struct SignalBus::Channels {
  // Channels are not erased, and this map keeps its elements in place when it grows, so a channel
  // pointer stays valid even if a listener declares another type during a fire.
  std::unordered_map<const TypeInfo*, Channel> OfType;

  Channel* Find(const TypeInfo& signal) {
    const auto found = OfType.find(&signal);
    return found == OfType.end() ? nullptr : &found->second;
  }
};

SignalBus::SignalBus() : _channels(std::make_unique<Channels>()) {}
SignalBus::~SignalBus() = default;

void SignalBus::Declare(const TypeInfo& signal, Listeners listeners) {
  // Declaring a type again only changes this setting; its subscriptions stay.
  _channels->OfType[&signal].Listeners = listeners;
}

Subscription SignalBus::On(const TypeInfo& signal, std::function<void(const void*)> callback) {
  Channel* channel = _channels->Find(signal);
  if (!channel) throw Error(std::string(signal.Name) + " was not declared on the signal bus");
  return channel->Records.On(
      [callback = std::move(callback)](const void* const& record) { callback(record); });
}

void SignalBus::Send(const TypeInfo& signal, const void* record, bool mustBeDeclared) {
  Channel* channel = _channels->Find(signal);
  if (!channel) {
    if (mustBeDeclared) throw Error(std::string(signal.Name) + " was not declared on the signal bus");
    return;
  }
  if (channel->Listeners == Listeners::Expected && !channel->IsMissed && !channel->Records.HasListeners()) {
    channel->IsMissed = true;
    LogWarning(std::string(signal.Name) + " was fired, but has no listener");
  }
  channel->Records.Fire(record);
}

}  // namespace engine::compose
