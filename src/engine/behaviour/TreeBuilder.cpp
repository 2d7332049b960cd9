/*
 * Keeps a stack of open parents with a root sequence at the bottom. Opening pushes a parent, End
 * pops it and hands it to the one below, and conditions and actions go straight to the parent on
 * top. Build accepts the stack only when the root alone is left, and moves it into the tree.
 */
#include "engine/behaviour/TreeBuilder.h"

#include "engine/base/Errors.h"

namespace engine::behaviour {
namespace {

struct Question final : Condition {
  explicit Question(std::function<bool()> holds) : Holds(std::move(holds)) {}
  bool OnUpdate() override { return Holds(); }
  std::function<bool()> Holds;
};

struct Deed final : Action {
  void OnStart() override {
    // Start and Exit may be empty, and calling an empty std::function throws. Go is called without
    // such a test, so it must be set.
    if (Start) Start();
  }
  Status OnUpdate() override { return Go(); }
  void OnExit() override {
    if (Exit) Exit();
  }
  TreeBuilder::Call Start;
  std::function<Status()> Go;
  TreeBuilder::Call Exit;
};

}  // namespace

TreeBuilder::TreeBuilder(Random& random) : _random(random) {
  // Inside this class the bare name Sequence means the method, so the node type needs its
  // namespace.
  Open("root", std::make_unique<behaviour::Sequence>());
}

TreeBuilder& TreeBuilder::Sequence(std::string name) {
  return Open(std::move(name), std::make_unique<behaviour::Sequence>());
}

TreeBuilder& TreeBuilder::Selector(std::string name) {
  return Open(std::move(name), std::make_unique<behaviour::Selector>());
}

TreeBuilder& TreeBuilder::RandomSelector(std::string name) {
  // The node keeps a reference to the generator, which must therefore outlive the tree, not just
  // the builder.
  return Open(std::move(name), std::make_unique<behaviour::RandomSelector>(_random));
}

TreeBuilder& TreeBuilder::Inverter(std::string name) {
  return Open(std::move(name), std::make_unique<behaviour::Inverter>());
}

TreeBuilder& TreeBuilder::AlwaysSucceed(std::string name) {
  return Open(std::move(name), std::make_unique<behaviour::AlwaysSucceed>());
}

TreeBuilder& TreeBuilder::Open(std::string name, std::unique_ptr<Parent> parent) {
  parent->Name = std::move(name);
  _open.push_back(std::move(parent));
  return *this;
}

TreeBuilder& TreeBuilder::End() {
  // The lowest entry is the root, which is left for Build, so there must be a second one to end.
  if (_open.size() < 2) throw ArgumentError("No parent is open that could end here");
  auto ended = std::move(_open.back());
  _open.pop_back();
  // Can only be judged now that all children are in. The parent is already off the stack, so a
  // throw destroys it with its children.
  if (!ended->IsComplete()) throw ArgumentError("\"" + ended->Name + "\" needs exactly one child");
  _open.back()->Add(std::move(ended));
  return *this;
}

TreeBuilder& TreeBuilder::Condition(std::string name, std::function<bool()> holds) {
  return Add(std::move(name), std::make_unique<Question>(std::move(holds)));
}

TreeBuilder& TreeBuilder::Do(std::string name, std::function<Status()> update) {
  // The empty start is skipped by Deed, as is the exit left at its default.
  return Do(std::move(name), {}, std::move(update));
}

TreeBuilder& TreeBuilder::Do(std::string name, Call start, std::function<Status()> update, Call exit) {
  auto deed = std::make_unique<Deed>();
  deed->Start = std::move(start);
  deed->Go = std::move(update);
  deed->Exit = std::move(exit);
  return Add(std::move(name), std::move(deed));
}

TreeBuilder& TreeBuilder::Add(std::string name, std::unique_ptr<Node> node) {
  node->Name = std::move(name);
  _open.back()->Add(std::move(node));
  return *this;
}

std::unique_ptr<Tree> TreeBuilder::Build() {
  // The parent opened last is the one named, which is the innermost without an End.
  if (_open.size() != 1) throw ArgumentError("\"" + _open.back()->Name + "\" has no end");
  // Leaves a null entry on the stack, so nothing may be added or built afterwards.
  return std::make_unique<Tree>(std::move(_open.front()));
}

}  // namespace engine::behaviour
