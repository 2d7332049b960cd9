#pragma once

#include <string>

#include "engine/base/EnumNames.h"

// Behaviour trees: what somebody does, as a tree of small decisions that is asked again each frame.
namespace engine::behaviour {

// Continue: not done yet, ask me again.
ENUM(Status, Success, Failure, Continue)

class Node {
 public:
  Node() = default;
  Node(const Node&) = delete;
  virtual ~Node() = default;

  // Who has answered Success or Failure starts anew the next time.
  virtual Status Update() = 0;
  // Forgets what was going on.
  virtual void Reset() {}

  std::string Name;
};

// Something that takes time: started with its first update, left when it has succeeded or failed. A reset
// only lets it start anew.
class Action : public Node {
 public:
  Status Update() final;
  void Reset() final { _started = false; }

 protected:
  virtual void OnStart() {}
  virtual Status OnUpdate() = 0;
  virtual void OnExit() {}

 private:
  bool _started = false;
};

// A condition, which succeeds or fails at once.
class Condition : public Node {
 public:
  Status Update() final { return OnUpdate() ? Status::Success : Status::Failure; }

 protected:
  virtual bool OnUpdate() = 0;
};

}  // namespace engine::behaviour
