#pragma once

#include <memory>
#include <tuple>
#include <type_traits>
#include <utility>

#include "engine/compose/Binding.h"
#include "engine/compose/Construct.h"
#include "engine/compose/Driven.h"

// The recipes of classes and of makers.
namespace engine::compose::detail {

template <class T>
void Delete(void* object) {
  delete static_cast<T*>(object);
}
inline void LeaveAlone(void*) {}
inline void* SameObject(void* object) {
  return object;
}

template <class T, class... Values>
void* MakeClass(Container& container, void* given) {
  if constexpr (sizeof...(Values) == 0)
    return Construct<T>(container);
  else
    return std::apply([&](Values&... each) { return Construct<T>(container, each...); },
                      *static_cast<std::tuple<Values...>*>(given));
}

template <class T>
void InjectInto(Container& container, void* object) {
  CallInject(container, *static_cast<T*>(object), &T::Inject);
}
template <class T>
consteval auto InjectorOf() -> void (*)(Container&, void*) {
  if constexpr (Injected<T>)
    return &InjectInto<T>;
  else
    return nullptr;
}

template <class T, class... Values>
inline constexpr Factory ClassFactory{
    TypeInfoOf<T>,   {&TypeInfoOf<T>, &SameObject}, &MakeClass<T, Values...>, &Delete<T>,
    InjectorOf<T>(), DrivenInterfaces::Of<T>()};

// A maker returns a std::unique_ptr, or a reference to an object with another owner.
template <class Made>
struct FromMaker {
  static_assert(
      std::is_lvalue_reference_v<Made>,
      "This maker returns a copy. Write \"-> T&\" after its parameters, or return a std::unique_ptr.");
  using Class = std::remove_reference_t<Made>;
  static constexpr bool IsOwned = false;
  static void* Release(Made made) { return &made; }
};
template <class T>
struct FromMaker<std::unique_ptr<T>> {
  using Class = T;
  static constexpr bool IsOwned = true;
  static void* Release(std::unique_ptr<T> made) { return made.release(); }
};
template <class Maker>
using MadeBy = FromMaker<std::invoke_result_t<Maker&, Container&>>;

template <class Maker>
void* MakeFrom(Container& container, void* given) {
  return MadeBy<Maker>::Release((*static_cast<Maker*>(given))(container));
}

template <class Maker, class T = typename MadeBy<Maker>::Class>
inline constexpr Factory FunctionFactory{
    TypeInfoOf<T>,    {&TypeInfoOf<T>, &SameObject},
    &MakeFrom<Maker>, MadeBy<Maker>::IsOwned ? &Delete<T> : &LeaveAlone,
    nullptr,          MadeBy<Maker>::IsOwned ? DrivenInterfaces::Of<T>() : 0};

}  // namespace engine::compose::detail
