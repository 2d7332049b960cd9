#include "engine/streams/Subscriptions.h"

#include <utility>

namespace engine::streams {

Subscriptions::~Subscriptions() {
  Dispose();
}

void Subscriptions::Add(Subscription subscription) {
  if (_disposed) return;
  if (_held.size() == _held.capacity()) std::erase_if(_held, [](const auto& each) { return !each.IsLive(); });
  _held.push_back(std::move(subscription));
}

void Subscriptions::Clear() {
  // An ending subscription may run code that adds others, or clears again.
  for (Subscription& subscription : std::exchange(_held, {})) subscription.End();
}

void Subscriptions::Dispose() {
  _disposed = true;
  Clear();
}

}  // namespace engine::streams
