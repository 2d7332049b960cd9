#pragma once

#include <memory>
#include <span>
#include <string>
#include <type_traits>
#include <utility>

#include "engine/compose/TypeInfo.h"

namespace engine::compose {

class Container;

struct Contract {
  const TypeInfo* Type;
  void* (*Cast)(void*);  // from the class: only the compiler knows how to move the pointer
};

// What the compiler knows of a class, or of a function that makes one.
struct Factory {
  const TypeInfo& Class;
  Contract Itself;
  void* (*Make)(Container& container, void* given);
  void (*Destroy)(void* object);
  void (*Inject)(Container& container, void* object);  // may be null
  unsigned Driven;                                     // which of the driven interfaces it has
};

enum class Scope { Single, Cached, Fresh };

// One line of an installer: what to make, and under which interfaces it is found.
struct Binding {
  Binding(const Factory& factory, compose::Scope scope)
      : How(factory), Scope(scope), Contracts(&factory.Itself, 1) {}

  std::string ClassName() const { return std::string(How.Class.Name); }
  // Must be called before the binding is first looked up.
  void SetContracts(std::span<const Contract> contracts);
  // The object seen as a contract; null when it is not made, or not bound to that.
  void* MadeAs(const TypeInfo& contract) const;

  const Factory& How;
  const compose::Scope Scope;
  std::shared_ptr<void> Given;  // the values of the constructor, or the function that makes it

  std::span<const Contract> Contracts;
  const TypeInfo* OnlyAsker = nullptr;
  std::string Identifier;
  int OrderNumber = 0;
  bool IsEager = false;

  void* Made = nullptr;
  std::size_t FoundBy = 0;  // how many contracts still lead here
  bool HasAs = false;
  bool IsEntered = false;
  bool IsUnbound = false;
};

// What an installer may say of a binding.
template <class T>
class BindingOf {
 public:
  explicit BindingOf(Binding& binding) : _binding(binding) {}

  // Services that ask for one of these get it. Without As it is found by its class; with As, name the class
  // among the interfaces if it shall be found by both.
  template <class... Interfaces>
  BindingOf& As() {
    static_assert((std::is_convertible_v<T*, Interfaces*> && ...), "the class lacks one of these interfaces");
    static constexpr Contract contracts[] = {{&TypeInfoOf<Interfaces>, &Cast<Interfaces>}...};
    _binding.SetContracts(contracts);
    return *this;
  }
  // Made when the container starts, not when first asked for.
  BindingOf& Eager() {
    _binding.IsEager = true;
    return *this;
  }
  // Lower numbers are initialised and called each frame before higher ones; equal ones in binding order.
  BindingOf& Order(int number) {
    _binding.OrderNumber = number;
    return *this;
  }
  // Only Asker gets it, in place of what is bound for all classes.
  template <class Asker>
  BindingOf& OnlyFor() {
    _binding.OnlyAsker = &TypeInfoOf<Asker>;
    return *this;
  }
  // Found by Named<"id", T> and Get<T>("id") only.
  BindingOf& Id(std::string identifier) {
    _binding.Identifier = std::move(identifier);
    return *this;
  }

 private:
  template <class Interface>
  static void* Cast(void* object) {
    return static_cast<Interface*>(static_cast<T*>(object));
  }

  Binding& _binding;
};

}  // namespace engine::compose
