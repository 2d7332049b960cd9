#pragma once

#include <functional>
#include <memory>
#include <vector>

#include "engine/streams/Subscriptions.h"
#include "tutorial/flow/ICondition.h"

namespace tutorial {

// Combines several conditions. Once satisfied it stays so, even if one of them turns false again.
class AUnaryCondition : public ICondition {
 public:
  AUnaryCondition& AddCondition(std::unique_ptr<ICondition> condition) {
    _conditions.push_back(std::move(condition));
    return *this;
  }
  // Called whenever a change of one of them leaves the whole true, so it may be called more than once.
  AUnaryCondition& SetComplete(std::function<void()> complete) {
    _complete = std::move(complete);
    return *this;
  }

  const engine::streams::Property<bool>& Satisfied() const override { return _satisfied; }
  void Configure() override;  // to be called once; without any conditions it is never satisfied
  void Clear() override {
    for (const auto& condition : _conditions) condition->Clear();
  }

 protected:
  virtual bool Operator(const std::vector<bool>& values) const = 0;

 private:
  std::vector<std::unique_ptr<ICondition>> _conditions;
  std::vector<bool> _values;
  std::function<void()> _complete;
  engine::streams::Property<bool> _satisfied;
  engine::streams::Subscriptions _heard;
};

class AndCondition : public AUnaryCondition {
  bool Operator(const std::vector<bool>& values) const override;
};

class OrCondition : public AUnaryCondition {
  bool Operator(const std::vector<bool>& values) const override;
};

}  // namespace tutorial
