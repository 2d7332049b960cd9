#pragma once

#include <functional>

namespace ui {

// Runs actions one after the other with a pause between them, so that the player can read each line or
// notification. Each user of the class has its own queue.
class IQueueHelper {
 public:
  using Action = std::function<void()>;

  virtual ~IQueueHelper() = default;

  // Runs at once if the queue is empty. The delay of the first action, in seconds, holds for all that follow.
  virtual void AddToQueue(Action action, float duration) = 0;
  // Runs when the queue has nothing else to do and the condition holds.
  virtual void AddToQueueCondition(Action action, std::function<bool()> condition, float duration) = 0;
  // Pauses the queue. Waiting actions stay in it and run after the next one that is added.
  virtual void Reset() = 0;
};

}  // namespace ui
