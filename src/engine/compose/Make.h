#pragma once

#include <memory>
#include <tuple>
#include <type_traits>
#include <utility>

#include "engine/compose/Binding.h"
#include "engine/compose/Construct.h"
#include "engine/compose/Driven.h"

// Turns a class, a function or an object into what a binding keeps of it.
namespace engine::compose::detail {

template <class T>
void Delete(void* object) {
  delete static_cast<T*>(object);
}
inline void LeaveAlone(void*) {}

template <class T, class... Values>
Owned MakeClass(Container& container, void* values) {
  if constexpr (sizeof...(Values) == 0)
    return Owned(Construct<T>(container), &Delete<T>);
  else
    return std::apply([&](Values&... each) { return Owned(Construct<T>(container, each...), &Delete<T>); },
                      *static_cast<std::tuple<Values...>*>(values));
}

template <class T, class... Interfaces>
consteval unsigned WhichOf() {
  unsigned bit = 1, all = 0;
  ((all |= std::is_base_of_v<Interfaces, T> ? bit : 0, bit <<= 1), ...);
  return all;
}
// In the order of the list in Container.cpp.
template <class T>
inline constexpr unsigned DrivenBits =
    WhichOf<T, IInitializable, IDisposable, ITickable, ILateTickable, IFixedTickable, ILateFixed,
            IGuiRenderable, IGizmoRenderable>();

inline void* SameObject(void* object) {
  return object;
}
template <class T>
inline constexpr Binding::Contract Itself[] = {{&TypeInfoOf<T>, &SameObject}};

template <class T, class... Values>
Binding BindClass(Values... values) {
  Binding binding;
  binding.Class = &TypeInfoOf<T>;
  binding.Contracts = Itself<T>;
  binding.Make = &MakeClass<T, Values...>;
  binding.Driven = DrivenBits<T>;
  if constexpr (Injected<T>) binding.Inject = &CallInject<T>;
  if constexpr (sizeof...(Values) > 0)
    binding.Given = std::make_shared<std::tuple<Values...>>(std::move(values)...);
  return binding;
}

// A maker returns a std::unique_ptr, or a reference to what somebody else owns.
template <class Made>
struct MadeBy {
  using Class = std::remove_reference_t<Made>;
  static Owned Keep(Made made) { return Owned(&made, &LeaveAlone); }
};
template <class T>
struct MadeBy<std::unique_ptr<T>> {
  using Class = T;
  static Owned Keep(std::unique_ptr<T> made) { return Owned(made.release(), &Delete<T>); }
};

template <class Maker>
using MadeByMaker = MadeBy<std::invoke_result_t<Maker&, Container&>>;
template <class Maker>
using BindingFrom = BindingOf<typename MadeByMaker<Maker>::Class>;

template <class Maker>
Binding BindMaker(Maker maker) {
  using Class = typename MadeByMaker<Maker>::Class;
  Binding binding;
  binding.Class = &TypeInfoOf<Class>;
  binding.Contracts = Itself<Class>;
  binding.Make = [](Container& container, void* values) {
    return MadeByMaker<Maker>::Keep((*static_cast<Maker*>(values))(container));
  };
  binding.Given = std::make_shared<Maker>(std::move(maker));
  return binding;
}

}  // namespace engine::compose::detail
