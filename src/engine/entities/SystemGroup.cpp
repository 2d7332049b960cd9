/*
 * Sorts each added system into one list for every interface it has, then passes each call along
 * the matching list. Only pointers are kept, so systems must outlive their use by the group.
 */
#include "engine/entities/SystemGroup.h"

namespace engine::entities {
namespace {

template <class Kind>
void Sort(ISystem& system, std::vector<Kind*>& list) {
  // ISystem is a virtual base, from which static_cast cannot lead down.
  if (auto* kind = dynamic_cast<Kind*>(&system)) list.push_back(kind);
}

}  // namespace

void SystemGroup::Add(ISystem& system) {
  Sort(system, _initialize);
  Sort(system, _execute);
  Sort(system, _cleanup);
  // A reactive system is in _execute too, since its interface extends IExecuteSystem.
  Sort(system, _reactive);
}

void SystemGroup::Initialize() {
  for (IInitializeSystem* system : _initialize) system->Initialize();
}
void SystemGroup::Execute() {
  for (IExecuteSystem* system : _execute) system->Execute();
}
void SystemGroup::Cleanup() {
  for (ICleanupSystem* system : _cleanup) system->Cleanup();
}

void SystemGroup::Activate() {
  for (IReactiveSystem* system : _reactive) system->Activate();
}
void SystemGroup::Deactivate() {
  for (IReactiveSystem* system : _reactive) system->Deactivate();
}
void SystemGroup::Clear() {
  for (IReactiveSystem* system : _reactive) system->Clear();
}

}  // namespace engine::entities
