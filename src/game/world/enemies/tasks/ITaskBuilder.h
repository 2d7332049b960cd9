#pragma once

#include <string_view>

#include "ecs/model/GameEntity.h"
#include "engine/behaviour/TreeBuilder.h"

namespace game::world {

using engine::behaviour::Status;
using engine::behaviour::TreeBuilder;

// A word of the language in which enemies' trees are written. One builder serves all enemies; what belongs to
// one of them is in the nodes that it adds.
class ITaskBuilder {
 public:
  virtual ~ITaskBuilder() = default;
  virtual std::string_view Name() const = 0;
  // Comes before the enemy has its health, its weapon and its speed: only the nodes may ask for them.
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

// A question, answered at once.
class AConditionBuilder : public ATaskBuilder {
 public:
  using ATaskBuilder::ATaskBuilder;
  void Fill(TreeBuilder& builder, ecs::GameEntity& enemy) final {
    builder.Condition(NodeName(), [this, &enemy] { return Holds(enemy); });
  }

 private:
  virtual bool Holds(const ecs::GameEntity& enemy) = 0;
};

// Something to do, a step in each frame.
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
