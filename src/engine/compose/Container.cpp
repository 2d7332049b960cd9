#include "engine/compose/Container.h"

#include <algorithm>
#include <cassert>

#include "engine/base/Errors.h"
#include "engine/base/Guard.h"
#include "engine/compose/BindingIndex.h"

namespace engine::compose {
namespace {

bool Names(const Binding& binding, const TypeInfo& contract) {
  return std::ranges::any_of(binding.Contracts, [&](const auto& each) { return each.Type == &contract; });
}

// Services that the frame calls are made at the start. Those that only dispose are made when first needed.
bool IsMadeAtStart(const Binding& binding) {
  return binding.IsEager || std::ranges::any_of(DrivenInterfaces::Types, [&](const TypeInfo* interface) {
           return interface != &TypeInfoOf<IDisposable> && Names(binding, *interface);
         });
}

bool IsFor(const Binding& binding, const TypeInfo* asker) {
  return !binding.OnlyAsker || binding.OnlyAsker == asker;
}

}  // namespace

struct Container::Found {
  Container& In;
  Binding& From;
  void* (*Cast)(void*);
};

struct Container::Living {
  Container::Object Object;
  const Binding* From;

  void* As(const TypeInfo& contract) const {
    for (const Contract& each : From->Contracts)
      if (each.Type == &contract) return each.Cast(Object.get());
    return nullptr;
  }
};

Container::Container(std::string name, Container* outer)
    : _name(std::move(name)),
      _outer(outer),
      _chain(outer ? outer->_chain : std::make_shared<Chain>()),
      _bindings(std::make_unique<BindingIndex>()) {
  if (_outer) ++_outer->_inner;
}

Container::~Container() {
  assert(_inner == 0 && "a scene's services use those of the process: the scene goes first");
  End();
  while (!_living.empty()) _living.pop_back();
  if (_outer) --_outer->_inner;
}

Binding& Container::Add(const Factory& factory, Scope scope) {
  if (_started) throw Error(std::string(factory.Class.Name) + " is bound after the start of " + _name);
  return _bindings->Add(factory, scope);
}

void Container::Unbind(const TypeInfo& contract) {
  _bindings->Unbind(contract);
}

Container::Found Container::Find(const TypeInfo& contract, std::string_view id) {
  for (Container* container = this; container; container = container->_outer) {
    const auto& entries = container->_bindings->Of(contract);
    // A binding for the asker alone comes before one for all.
    for (const TypeInfo* onlyAsker : {_chain->Asker(), static_cast<const TypeInfo*>(nullptr)}) {
      const auto matches = [&](const auto& entry) {
        return entry.From->OnlyAsker == onlyAsker && entry.From->Identifier == id;
      };
      const auto found = std::ranges::find_if(entries, matches);
      if (found == entries.end()) continue;
      if (std::any_of(found + 1, entries.end(), matches))
        throw Error(std::string(contract.Name) + " is bound more than once in " + container->_name +
                    ", and only one is asked for" + _chain->NeededBy());
      return {*container, *found->From, found->Cast};
    }
  }
  throw Error(std::string(contract.Name) + (id.empty() ? "" : " \"" + std::string(id) + '"') +
              " is not bound in " + _name + _chain->NeededBy());
}

void* Container::One(const TypeInfo& contract, std::string_view id) {
  if (&contract == &TypeInfoOf<Container>) return this;
  const Found found = Find(contract, id);
  return found.Cast(found.In.Make(found.From));
}

void* Container::New(const TypeInfo& contract) {
  const Found found = Find(contract, {});
  if (found.From.Scope != Scope::Fresh)
    throw Error(found.From.ClassName() + " is there for all, and cannot be kept as std::unique_ptr" +
                _chain->NeededBy());
  const Chain::Link now(*_chain, found.From);
  Object made = found.In.Construct(found.From);
  if (found.From.How.Inject) found.From.How.Inject(found.In, made.get());
  return found.Cast(made.release());
}

void* Container::OneOfClass(const TypeInfo& contract, const TypeInfo& ofClass) {
  for (Container* container = this; container; container = container->_outer)
    for (const BindingIndex::Entry& entry : container->_bindings->Of(contract))
      if (&entry.From->How.Class == &ofClass) return entry.Cast(container->Make(*entry.From));
  throw Error(std::string(ofClass.Name) + " is not bound as " + std::string(contract.Name) + " in " + _name +
              _chain->NeededBy());
}

std::vector<void*> Container::All(const TypeInfo& contract, Reach reach) {
  std::vector<void*> found;
  if (_outer && reach == Reach::All) found = _outer->All(contract, reach);
  const std::vector<BindingIndex::Entry> entries = _bindings->Of(contract);  // what is made may move the list
  for (const BindingIndex::Entry& entry : entries)
    if (entry.From->Identifier.empty() && IsFor(*entry.From, _chain->Asker()))
      found.push_back(entry.Cast(Make(*entry.From)));
  return found;
}

void* Container::Make(Binding& binding) {
  if (binding.Made) return binding.Made;
  const Chain::Link now(*_chain, binding);
  _living.push_back({Construct(binding), &binding});
  void* const made = _living.back().Object.get();
  if (binding.Scope != Scope::Fresh) binding.Made = made;
  try {
    if (binding.How.Inject) binding.How.Inject(*this, made);
  } catch (...) {
    binding.Made = nullptr;  // not handed out half ready; the container destroys it
    throw;
  }
  return made;
}

Container::Object Container::Construct(const Binding& binding) {
  if (_ended)
    throw Error(binding.ClassName() + " is first asked for after the end of " + _name + _chain->NeededBy());
  Object made(binding.How.Make(*this, binding.Given.get()), binding.How.Destroy);
  if (!made) throw Error("the maker of " + binding.ClassName() + " has made nothing" + _chain->NeededBy());
  return made;
}

void Container::Start() {
  if (_started) throw Error(_name + " has started already");
  CheckDriven();
  _started = true;
  for (Binding& binding : _bindings->All())
    if (!binding.IsUnbound && IsMadeAtStart(binding)) Make(binding);
  for (const Binding* binding : Driven(TypeInfoOf<IInitializable>))
    static_cast<IInitializable*>(binding->MadeAs(TypeInfoOf<IInitializable>))->Initialize();
}

void Container::CheckDriven() const {
  std::string faults;
  for (const Binding& binding : _bindings->All()) {
    if (binding.IsUnbound) continue;
    unsigned bit = 1;
    for (const TypeInfo* interface : DrivenInterfaces::Types) {
      const bool isNamed = Names(binding, *interface);
      const bool has = binding.How.Driven & bit;
      bit <<= 1;
      if (binding.Scope == Scope::Fresh && isNamed && interface != &TypeInfoOf<IDisposable>)
        faults += "\n" + binding.ClassName() +
                  " is made anew for each request, so the frame can't call its " +
                  std::string(interface->Name);
      else if (has && !isNamed)
        faults += "\n" + binding.ClassName() + " is an " + std::string(interface->Name) +
                  ", but its binding does not list it";
    }
  }
  if (!faults.empty()) throw Error("wrong bindings in " + _name + ":" + faults);
}

void Container::End() {
  if (std::exchange(_ended, true)) return;
  for (std::size_t i = _living.size(); i-- > 0;)
    if (void* service = _living[i].As(TypeInfoOf<IDisposable>))
      RunGuarded(_living[i].From->How.Class.Name, [&] { static_cast<IDisposable*>(service)->Dispose(); });
}

void Container::MakeAll() {
  for (Binding& binding : _bindings->All())
    if (!binding.IsUnbound) Make(binding);
}

std::vector<const Binding*> Container::Driven(const TypeInfo& interface) const {
  std::vector<const Binding*> driven;
  for (const Binding& binding : _bindings->All())
    if (binding.MadeAs(interface)) driven.push_back(&binding);
  std::ranges::stable_sort(driven, {}, &Binding::OrderNumber);
  return driven;
}

namespace detail {

void* AskOne(Container& container, const TypeInfo& contract, std::string_view id) {
  return container.One(contract, id);
}

void* AskNew(Container& container, const TypeInfo& contract) {
  return container.New(contract);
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
}  // namespace engine::compose
