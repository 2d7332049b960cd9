#pragma once

#include <functional>

namespace game::world {

// Lets things happen one after the other, so that the player can follow: lines, notifications. Everybody has
// a queue of his own.
class IQueueHelper {
 public:
  using Action = std::function<void()>;

  virtual ~IQueueHelper() = default;

  // At once if nothing waits. All that follow keep the distance of the first, in seconds.
  virtual void AddToQueue(Action action, float duration) = 0;
  // Joins the queue when the condition holds, one each frame.
  virtual void AddToQueueCondition(Action action, std::function<bool()> condition, float duration) = 0;
  // Stops. What waits stays, and follows the next that is added.
  virtual void Reset() = 0;
};

}  // namespace game::world
