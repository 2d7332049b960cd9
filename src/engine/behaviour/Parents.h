#pragma once

#include <memory>
#include <vector>

#include "engine/base/Random.h"
#include "engine/behaviour/Node.h"

namespace engine::behaviour {

class Parent : public Node {
 public:
  void Add(std::unique_ptr<Node> child) { _children.push_back(std::move(child)); }
  virtual bool IsComplete() const { return true; }
  void Reset() override;

 protected:
  std::vector<std::unique_ptr<Node>> _children;
};

// Asks its children in order and goes on with the one that is still busy.
class Composite : public Parent {
 public:
  void Reset() override;

 protected:
  // Until a child gives another answer than this one, which is then the answer to all.
  Status UpdateWhile(Status answer);

  std::size_t _current = 0;
};

// All of them, one after the other; fails with the first that fails.
class Sequence : public Composite {
 public:
  Status Update() override { return UpdateWhile(Status::Success); }
};

// The first that does not fail.
class Selector : public Composite {
 public:
  Status Update() override { return UpdateWhile(Status::Failure); }
};

// A selector whose children change places before each new round.
class RandomSelector : public Selector {
 public:
  explicit RandomSelector(Random& random) : _random(random) {}
  Status Update() override;
  void Reset() override;

 private:
  Random& _random;
  bool _shuffled = false;
};

// Changes the answer of its only child.
class Decorator : public Parent {
 public:
  bool IsComplete() const override { return _children.size() == 1; }
};

class Inverter : public Decorator {
 public:
  Status Update() override;
};

class AlwaysSucceed : public Decorator {
 public:
  Status Update() override;
};

}  // namespace engine::behaviour
