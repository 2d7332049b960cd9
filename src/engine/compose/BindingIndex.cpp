#include "engine/compose/BindingIndex.h"

#include "engine/base/Errors.h"

namespace engine::compose {

Binding& BindingIndex::Add(Binding binding) {
  if (binding.IsOnlyOne)
    for (const Binding& other : _bindings)
      if (other.IsOnlyOne && other.Class == binding.Class && !other.IsUnbound)
        throw Error(std::string(binding.Class->Name) + " is bound as a single twice; Cached allows several");
  return _bindings.emplace_back(std::move(binding));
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
    for (const Binding::Contract& contract : binding.Contracts)
      _byContract[contract.Type].push_back({&binding, contract.Cast});
  }
}

}  // namespace engine::compose
