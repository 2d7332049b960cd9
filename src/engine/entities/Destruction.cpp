#include "engine/entities/Destruction.h"

#include <exception>

namespace engine::entities {

Subscription Destruction::Await(const Entity& entity, std::function<void()> tell) {
  auto& waiting = _waiting[&entity];
  std::erase_if(waiting, [](const auto& one) { return !one->Live; });
  return Subscription(waiting.emplace_back(std::make_shared<Waiting>(std::move(tell))));
}

void Destruction::Tell(const Entity& entity) {
  const auto told = _waiting.extract(&entity);
  if (!told) return;
  std::exception_ptr failure;
  for (const auto& one : told.mapped()) {
    if (!one->Live) continue;
    one->Live = false;
    try {
      one->Tell();
    } catch (...) {
      if (!failure) failure = std::current_exception();
    }
  }
  if (failure) std::rethrow_exception(failure);
}

}  // namespace engine::entities
