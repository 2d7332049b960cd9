#pragma once

#include <functional>
#include <memory>
#include <unordered_map>
#include <vector>

#include "engine/base/Subscription.h"

namespace engine::entities {

class Entity;

// The callbacks that wait for the end of an entity.
class Destruction {
 public:
  Subscription Await(const Entity& entity, std::function<void()> tell);
  // Calls all of them, also when one throws; the first exception is thrown again at the end.
  void Tell(const Entity& entity);

 private:
  struct Waiting : Subscribed {
    explicit Waiting(std::function<void()> tell) : Tell(std::move(tell)) {}
    std::function<void()> Tell;
  };
  std::unordered_map<const Entity*, std::vector<std::shared_ptr<Waiting>>> _waiting;
};

}  // namespace engine::entities
