#include "engine/base/Subscription.h"

namespace engine {

Subscription Subscription::Calling(std::function<void()> atEnd) {
  struct Action : Subscribed {
    explicit Action(std::function<void()> run) : Run(std::move(run)) {}
    void Ended() override { Run(); }
    std::function<void()> Run;
  };
  return Subscription(std::make_shared<Action>(std::move(atEnd)));
}

}  // namespace engine
