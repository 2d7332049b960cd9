#pragma once

#include <memory>
#include <span>
#include <string>
#include <type_traits>
#include <utility>

#include "engine/compose/TypeInfo.h"

namespace engine::compose {

class Container;

// An object together with how it goes away. What somebody else owns is left alone.
using Owned = std::unique_ptr<void, void (*)(void*)>;

// One line of an installer: what to make, and who gets it.
struct Binding {
  struct Contract {
    const TypeInfo* Type;
    void* (*Cast)(void*);  // from the class: only the compiler knows how to move the pointer
  };

  using Maker = Owned(Container& container, void* given);

  Binding(const TypeInfo& ofClass, std::span<const Contract> contracts, Maker* make, unsigned driven)
      : Class(&ofClass), Contracts(contracts), Make(make), Driven(driven) {}

  // Once, before anybody asks.
  void SetContracts(std::span<const Contract> contracts);
  // The object seen as a contract; null when it is not made, or not bound to that.
  void* MadeAs(const TypeInfo& contract) const;

  const TypeInfo* Class;
  std::span<const Contract> Contracts;
  Maker* Make;
  void (*Inject)(Container&, void* object) = nullptr;
  std::shared_ptr<void> Given;  // the values of the constructor, or the function that makes it
  unsigned Driven;              // which of the driven interfaces the class has
  bool IsFresh = false;         // a new object for each who asks
  bool IsOnlyOne = false;       // no other such binding of the class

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

  // Whoever asks for one of these gets it. Without As it is found by its class; with As, name the class among
  // the interfaces if it shall be found by both.
  template <class... Contracts>
  BindingOf& As() {
    static_assert((std::is_convertible_v<T*, Contracts*> && ...), "the class lacks one of these interfaces");
    static constexpr Binding::Contract contracts[] = {{&TypeInfoOf<Contracts>, &Cast<Contracts>}...};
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
  // No other class gets it, and this one gets it rather than what is there for everybody.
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
  template <class Contract>
  static void* Cast(void* object) {
    return static_cast<Contract*>(static_cast<T*>(object));
  }

  Binding& _binding;
};

}  // namespace engine::compose
