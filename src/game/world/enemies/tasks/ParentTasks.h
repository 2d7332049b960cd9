/*
 * Opens the nodes that hold and steer other tasks. Fill opens a node, the factory then adds the
 * child tasks, and End closes it, so each Fill here needs exactly one End. The classes differ only
 * in their name and in the kind of node they open.
 */
#pragma once

#include "game/world/enemies/tasks/ITaskBuilder.h"
#include "game/world/enemies/tasks/Repeaters.h"

// Tasks that have others below them.
namespace game::world {

class ATaskParentBuilder : public ATaskBuilder {
 public:
  using ATaskBuilder::ATaskBuilder;
  // Final, so that no parent task can leave its node open. Otherwise the tasks that follow would
  // land below the wrong parent.
  void End(TreeBuilder& builder) final { builder.End(); }
};

// Runs its children in order and stops at the first that fails, so conditions belong before the
// actions they guard.
class SequenceBuilder : public ATaskParentBuilder {
 public:
  SequenceBuilder() : ATaskParentBuilder("sequence") {}
  void Fill(TreeBuilder& builder, ecs::GameEntity&) override { builder.Sequence(NodeName()); }
};

// Tries its children in order until one does not fail, so the preferred choice comes first.
class SelectorBuilder : public ATaskParentBuilder {
 public:
  SelectorBuilder() : ATaskParentBuilder("selector") {}
  void Fill(TreeBuilder& builder, ecs::GameEntity&) override { builder.Selector(NodeName()); }
};

class SelectorRandomBuilder : public ATaskParentBuilder {
 public:
  SelectorRandomBuilder() : ATaskParentBuilder("selector random") {}
  void Fill(TreeBuilder& builder, ecs::GameEntity&) override { builder.RandomSelector(NodeName()); }
};

class InverterBuilder : public ATaskParentBuilder {
 public:
  InverterBuilder() : ATaskParentBuilder("inverter") {}
  void Fill(TreeBuilder& builder, ecs::GameEntity&) override { builder.Inverter(NodeName()); }
};

// Hides a failure below it, so that an optional step does not break off the sequence around it.
class ReturnSuccessBuilder : public ATaskParentBuilder {
 public:
  ReturnSuccessBuilder() : ATaskParentBuilder("return success") {}
  void Fill(TreeBuilder& builder, ecs::GameEntity&) override { builder.AlwaysSucceed(NodeName()); }
};

class RepeaterBuilder : public ATaskParentBuilder {
 public:
  RepeaterBuilder() : ATaskParentBuilder("repeater") {}
  void Fill(TreeBuilder& builder, ecs::GameEntity&) override {
    // A new node for each tree, because the builder is shared by all enemies and must not share a
    // node's state between them.
    builder.Open(NodeName(), std::make_unique<Repeater>());
  }
};

class SelectorRepeaterBuilder : public ATaskParentBuilder {
 public:
  SelectorRepeaterBuilder() : ATaskParentBuilder("selector repeater") {}
  void Fill(TreeBuilder& builder, ecs::GameEntity&) override {
    builder.Open(NodeName(), std::make_unique<SelectorRepeater>());
  }
};

}  // namespace game::world
