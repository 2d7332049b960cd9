#include "engine/compose/Container.h"

#include <algorithm>
#include <cassert>

#include "engine/base/Errors.h"
#include "engine/base/Guard.h"

namespace engine::compose {
namespace {

constexpr const TypeInfo* DrivenInterfaces[] = {&TypeInfoOf<IInitializable>, &TypeInfoOf<IDisposable>,
                                                &TypeInfoOf<ITickable>,      &TypeInfoOf<ILateTickable>,
                                                &TypeInfoOf<IFixedTickable>, &TypeInfoOf<ILateFixed>,
                                                &TypeInfoOf<IGuiRenderable>, &TypeInfoOf<IGizmoRenderable>};

bool Names(const Binding& binding, const TypeInfo& contract) {
  return std::ranges::any_of(binding.Contracts, [&](const auto& each) { return each.Type == &contract; });
}

// Somebody has to be there for the frame to call; whoever only wants to be disposed may wait to be asked for.
bool IsMadeAtStart(const Binding& binding) {
  return binding.IsEager || std::ranges::any_of(DrivenInterfaces, [&](const TypeInfo* interface) {
           return interface != &TypeInfoOf<IDisposable> && Names(binding, *interface);
         });
}

}  // namespace

namespace detail {

void* AskOne(Container& container, const TypeInfo& contract, std::string_view id) {
  return container.One(contract, id);
}
std::vector<void*> AskAll(Container& container, const TypeInfo& contract, Reach reach) {
  return container.All(contract, reach);
}
const TypeInfo* Asker(const Container& container) {
  return container.WhoNeedsWhom().Asker();
}
void* AskOneFor(const TypeInfo* asker, Container& container, const TypeInfo& contract) {
  if (!asker) return container.One(contract);
  const Chain::Link now(container.WhoNeedsWhom(), *asker);
  return container.One(contract);
}

}  // namespace detail

Container::Container(std::string name, Container* outer)
    : _name(std::move(name)), _outer(outer), _chain(outer ? outer->_chain : std::make_shared<Chain>()) {
  if (_outer) ++_outer->_inner;
}

Container::~Container() {
  assert(_inner == 0 && "a scene's services still use those of the process: end the scene first");
  End();
  while (!_living.empty()) _living.pop_back();
  if (_outer) --_outer->_inner;
}

Binding& Container::Add(Binding binding, Scope scope) {
  if (_started) throw Error(std::string(binding.Class->Name) + " is bound after the start of " + _name);
  binding.IsFresh = scope == Scope::Fresh;
  binding.IsOnlyOne = scope == Scope::Single;
  return _bindings.Add(std::move(binding));
}

void* Container::One(const TypeInfo& contract, std::string_view id) {
  if (&contract == &TypeInfoOf<Container>) return this;
  for (Container* container = this; container; container = container->_outer) {
    const BindingIndex::Entry* found = nullptr;
    int count = 0;
    for (const BindingIndex::Entry& entry : container->_bindings.Of(contract)) {
      const Binding& binding = *entry.From;
      if (binding.Identifier != id || (binding.OnlyAsker && binding.OnlyAsker != _chain->Asker())) continue;
      if (found && !binding.OnlyAsker && found->From->OnlyAsker) continue;
      count = found && found->From->OnlyAsker == binding.OnlyAsker ? count + 1 : 1;
      found = &entry;
    }
    if (count > 1)
      throw Error(std::string(contract.Name) + " is bound " + std::to_string(count) + " times in " +
                  container->_name + ": ask for a list" + _chain->NeededBy());
    if (found) return found->Cast(container->Make(*found->From));
  }
  throw Error(std::string(contract.Name) + (id.empty() ? "" : " \"" + std::string(id) + '"') +
              " is not bound in " + _name + _chain->NeededBy());
}

void* Container::OneOfClass(const TypeInfo& contract, const TypeInfo& ofClass) {
  for (Container* container = this; container; container = container->_outer)
    for (const BindingIndex::Entry& entry : container->_bindings.Of(contract))
      if (entry.From->Class == &ofClass) return entry.Cast(container->Make(*entry.From));
  throw Error(std::string(ofClass.Name) + " is not bound as " + std::string(contract.Name) + " in " + _name +
              _chain->NeededBy());
}

std::vector<void*> Container::All(const TypeInfo& contract, Reach reach) {
  std::vector<void*> found;
  if (_outer && reach == Reach::All) found = _outer->All(contract, reach);
  // By number, since what is made may ask for something that is entered only then.
  const std::vector<BindingIndex::Entry> entries = _bindings.Of(contract);
  for (const BindingIndex::Entry& entry : entries) {
    const Binding& binding = *entry.From;
    if (!binding.Identifier.empty() || (binding.OnlyAsker && binding.OnlyAsker != _chain->Asker())) continue;
    found.push_back(entry.Cast(Make(*entry.From)));
  }
  return found;
}

void* Container::Make(Binding& binding) {
  if (binding.Made) return binding.Made;
  _chain->RefuseCircle(binding);
  if (_ended)
    throw Error(_name + " has ended: " + std::string(binding.Class->Name) + " comes too late" +
                _chain->NeededBy());

  const Chain::Link now(*_chain, *binding.Class, &binding);
  _living.push_back({binding.Make(*this, binding.Given.get()), &binding});
  void* made = _living.back().Object.get();
  if (!binding.IsFresh) binding.Made = made;
  if (binding.Inject) try {
      binding.Inject(*this, made);
    } catch (...) {
      binding.Made = nullptr;
      throw;
    }
  return made;
}

void Container::Start() {
  if (_started) throw Error(_name + " has started already");
  CheckDriven();
  _started = true;
  for (Binding& binding : _bindings.All())
    if (!binding.IsUnbound && !binding.IsFresh && IsMadeAtStart(binding)) Make(binding);
  for (const Binding* binding : Driven(TypeInfoOf<IInitializable>))
    static_cast<IInitializable*>(binding->MadeAs(TypeInfoOf<IInitializable>))->Initialize();
}

void Container::CheckDriven() const {
  std::string faults;
  for (const Binding& binding : _bindings.All())
    for (std::size_t i = 0; i < std::size(DrivenInterfaces); ++i)
      if (!binding.IsUnbound && (binding.Driven >> i & 1) && !Names(binding, *DrivenInterfaces[i]))
        faults.append(faults.empty() ? "" : "\n")
            .append(binding.Class->Name)
            .append(" is an ")
            .append(DrivenInterfaces[i]->Name)
            .append(", but its binding does not list it");
  if (!faults.empty()) throw Error(faults);
}

void Container::MakeAll() {
  for (Binding& binding : _bindings.All())
    if (!binding.IsUnbound) Make(binding);
}

void Container::End() {
  if (_ended) return;
  _ended = true;
  for (std::size_t i = _living.size(); i-- > 0;) {
    const Binding& binding = *_living[i].From;
    for (const Binding::Contract& contract : binding.Contracts)
      if (contract.Type == &TypeInfoOf<IDisposable>)
        RunGuarded(binding.Class->Name,
                   [&] { static_cast<IDisposable*>(contract.Cast(_living[i].Object.get()))->Dispose(); });
  }
}

std::vector<const Binding*> Container::Driven(const TypeInfo& interface) const {
  std::vector<const Binding*> driven;
  for (const Binding& binding : _bindings.All())
    if (binding.MadeAs(interface)) driven.push_back(&binding);
  std::ranges::stable_sort(driven, {}, &Binding::OrderNumber);
  return driven;
}

}  // namespace engine::compose
