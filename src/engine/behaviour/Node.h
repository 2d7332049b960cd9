#pragma once

#include <string>

#include "engine/base/EnumNames.h"

// Behaviour trees: what a character does, as a tree of small decisions that is updated each frame.
namespace engine::behaviour {

// Continue: not finished, to be updated again in the next frame.
ENUM(Status, Success, Failure, Continue)

class Node {
 public:
  Node() = default;
  Node(const Node&) = delete;
  virtual ~Node() = default;

  // After Success or Failure the next update starts the node anew.
  virtual Status Update() = 0;
  // Makes the next update start the node anew.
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
