#pragma once

#include <memory>
#include <vector>

#include "engine/streams/Subscriptions.h"
#include "tutorial/flow/ICondition.h"

namespace tutorial {

// Several conditions as one. Once satisfied it stays so, even if one of them turns back.
class AUnaryCondition : public ICondition {
 public:
  AUnaryCondition& AddCondition(std::unique_ptr<ICondition> condition) {
    _conditions.push_back(std::move(condition));
    return *this;
  }

  const engine::streams::Property<bool>& Satisfied() const override { return _satisfied; }
  void Configure() override;  // once; without any conditions it is never satisfied
  void Clear() override {
    for (const auto& condition : _conditions) condition->Clear();
  }

 protected:
  virtual bool Operator(const std::vector<bool>& values) const = 0;

 private:
  std::vector<std::unique_ptr<ICondition>> _conditions;
  std::vector<bool> _values;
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
