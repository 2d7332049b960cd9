#include "tutorial/flow/CompositeConditions.h"

#include <algorithm>

namespace tutorial {

void AUnaryCondition::Configure() {
  // Listens to all before the first begins to watch, since each may be satisfied already, or at once.
  _values.assign(_conditions.size(), false);
  for (std::size_t i = 0; i < _conditions.size(); ++i)
    _heard.Add(_conditions[i]->Satisfied().On([this, i](bool satisfied) {
      _values[i] = satisfied;
      if (!Operator(_values)) return;
      _satisfied.Set(true);
      if (_complete) _complete();
    }));
  for (const auto& condition : _conditions) condition->Configure();
}

bool AndCondition::Operator(const std::vector<bool>& values) const {
  return std::ranges::all_of(values, std::identity());
}

bool OrCondition::Operator(const std::vector<bool>& values) const {
  return std::ranges::any_of(values, std::identity());
}

}  // namespace tutorial
