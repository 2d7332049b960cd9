/*
 * Ends a registration at most once, even if several tokens share it, because the shared Live flag
 * is cleared before Ended runs.
 */
#include "engine/base/Subscription.h"

namespace engine {

Subscription& Subscription::operator=(Subscription&& other) noexcept {
  if (this != &other) {
    End();
    _subscribed = std::move(other._subscribed);
  }
  return *this;
}

void Subscription::End() {
  // The pointer is taken out first, so an Ended that calls End on this token again finds it empty.
  if (const auto ended = std::exchange(_subscribed, nullptr); ended && ended->Live) {
    ended->Live = false;
    ended->Ended();
  }
}

Subscription Subscription::Calling(std::function<void()> atEnd) {
  struct Action : Subscribed {
    explicit Action(std::function<void()> run) : Run(std::move(run)) {}
    void Ended() override { Run(); }
    std::function<void()> Run;
  };
  return Subscription(std::make_shared<Action>(std::move(atEnd)));
}

}  // namespace engine
