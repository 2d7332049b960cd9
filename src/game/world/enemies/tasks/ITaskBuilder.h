#pragma once

#include <string_view>

#include "ecs/model/GameEntity.h"
#include "engine/behaviour/TreeBuilder.h"

namespace game::world {

using engine::behaviour::Status;
using engine::behaviour::TreeBuilder;

// Adds one kind of task to the behaviour tree of an enemy. One builder serves all enemies, so the state of a
// single enemy belongs into the nodes.
class ITaskBuilder {
 public:
  virtual ~ITaskBuilder() = default;
  virtual std::string_view Name() const = 0;
  // Called before the enemy has health, weapon and speed, so only the nodes may read them.
  virtual void Fill(TreeBuilder& builder, ecs::GameEntity& enemy) = 0;
  virtual void End(TreeBuilder& builder) = 0;  // when the tasks below it have been added
};

class ATaskBuilder : public ITaskBuilder {
 public:
  explicit ATaskBuilder(std::string_view name) : _name(name) {}
  std::string_view Name() const final { return _name; }
  void End(TreeBuilder&) override {}

 protected:
  std::string NodeName() const { return std::string(_name); }

 private:
  const std::string_view _name;
};

// A condition, which succeeds or fails at once.
class AConditionBuilder : public ATaskBuilder {
 public:
  using ATaskBuilder::ATaskBuilder;
  void Fill(TreeBuilder& builder, ecs::GameEntity& enemy) final {
    builder.Condition(NodeName(), [this, &enemy] { return Holds(enemy); });
  }

 private:
  virtual bool Holds(const ecs::GameEntity& enemy) = 0;
};

// An action, which is called in each frame until it succeeds or fails.
class AActionBuilder : public ATaskBuilder {
 public:
  using ATaskBuilder::ATaskBuilder;
  void Fill(TreeBuilder& builder, ecs::GameEntity& enemy) override {
    builder.Do(NodeName(), [this, &enemy] { return Act(enemy); });
  }

 private:
  virtual Status Act(ecs::GameEntity& enemy) = 0;
};

}  // namespace game::world
