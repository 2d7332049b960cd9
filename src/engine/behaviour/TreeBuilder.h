#pragma once

#include <functional>
#include <memory>
#include <string>
#include <vector>

#include "engine/behaviour/Parents.h"
#include "engine/behaviour/Tree.h"

namespace engine::behaviour {

// Writes a tree down from top to bottom:
//
//   TreeBuilder(random)
//       .Selector("day")
//           .Sequence("eat").Condition("hungry", isHungry).Do("bite", bite).End()
//           .Do("sleep", sleep)
//       .End()
//       .Build();
//
// What stands at the very top runs in order, like a sequence.
class TreeBuilder {
 public:
  using Call = std::function<void()>;

  explicit TreeBuilder(Random& random);

  // Each opens a parent: what follows becomes its child, until End.
  TreeBuilder& Sequence(std::string name);
  TreeBuilder& Selector(std::string name);
  TreeBuilder& RandomSelector(std::string name);
  TreeBuilder& Inverter(std::string name);
  TreeBuilder& AlwaysSucceed(std::string name);
  TreeBuilder& Open(std::string name, std::unique_ptr<Parent> parent);
  // Throws when nothing is open, or when the parent has too few children or too many.
  TreeBuilder& End();

  TreeBuilder& Condition(std::string name, std::function<bool()> holds);
  TreeBuilder& Do(std::string name, std::function<Status()> update);
  TreeBuilder& Do(std::string name, Call start, std::function<Status()> update, Call exit = {});
  TreeBuilder& Add(std::string name, std::unique_ptr<Node> node);

  // Once. Throws while a parent is open.
  std::unique_ptr<Tree> Build();

 private:
  Random& _random;
  std::vector<std::unique_ptr<Parent>> _open;  // the first is the root
};

}  // namespace engine::behaviour
