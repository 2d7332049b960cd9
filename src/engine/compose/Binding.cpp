#include "engine/compose/Binding.h"

#include "engine/base/Errors.h"

namespace engine::compose {

void Binding::SetContracts(std::span<const Contract> contracts) {
  if (IsEntered) throw Error(ClassName() + " was asked for before its As<>");
  if (HasAs) throw Error(ClassName() + " is bound with two As<>: name all interfaces in one");
  HasAs = true;
  Contracts = contracts;
}

void* Binding::MadeAs(const TypeInfo& contract) const {
  for (const Contract& each : Contracts)
    if (each.Type == &contract) return Made ? each.Cast(Made) : nullptr;
  return nullptr;
}

}  // namespace engine::compose
