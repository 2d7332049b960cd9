#pragma once

#include <functional>
#include <memory>
#include <unordered_map>
#include <vector>

#include "engine/base/Subscription.h"

namespace engine::entities {

class Entity;

// Who waits for the end of which entity.
class Destruction {
 public:
  Subscription Await(const Entity& entity, std::function<void()> tell);
  // Everybody is told, also when somebody fails; the first failure then goes on to the caller.
  void Tell(const Entity& entity);

 private:
  struct Waiting : Subscribed {
    explicit Waiting(std::function<void()> tell) : Tell(std::move(tell)) {}
    std::function<void()> Tell;
  };
  std::unordered_map<const Entity*, std::vector<std::shared_ptr<Waiting>>> _waiting;
};

}  // namespace engine::entities
