#include "engine/compose/BindingIndex.h"

#include "engine/base/Errors.h"

namespace engine::compose {

Binding& BindingIndex::Add(const Factory& factory, Scope scope) {
  if (scope == Scope::Single)
    for (const Binding& other : _bindings)
      if (other.Scope == Scope::Single && &other.How.Class == &factory.Class && !other.IsUnbound)
        throw Error(other.ClassName() + " is bound as a single twice; Cached allows several");
  return _bindings.emplace_back(factory, scope);
}

void BindingIndex::Unbind(const TypeInfo& contract) {
  EnterNewOnes();
  const auto found = _byContract.find(&contract);
  if (found == _byContract.end()) return;
  for (const Entry& entry : found->second) entry.From->IsUnbound = --entry.From->FoundBy == 0;
  _byContract.erase(found);
}

const std::vector<BindingIndex::Entry>& BindingIndex::Of(const TypeInfo& contract) {
  EnterNewOnes();
  static const std::vector<Entry> none;
  const auto found = _byContract.find(&contract);
  return found == _byContract.end() ? none : found->second;
}

void BindingIndex::EnterNewOnes() {
  for (; _entered < _bindings.size(); ++_entered) {
    Binding& binding = _bindings[_entered];
    binding.IsEntered = true;
    binding.FoundBy = binding.Contracts.size();
    for (const Contract& contract : binding.Contracts)
      _byContract[contract.Type].push_back({&binding, contract.Cast});
  }
}

}  // namespace engine::compose
