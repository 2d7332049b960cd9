/*
 * BindClass and BindMaker fill a Binding with function pointers instantiated for one class or
 * maker, so the type is known inside them while the Binding handles void pointers. Given holds the
 * constructor values or the maker. MakeClass and MakeFrom cast it back without a check, so they
 * must get the pointer of their own Binding.
 */
#pragma once

#include <memory>
#include <tuple>
#include <type_traits>
#include <utility>

#include "engine/compose/Binding.h"
#include "engine/compose/Construct.h"
#include "engine/compose/Driven.h"

// Turns a class or a function into what a binding keeps of it.
namespace engine::compose::detail {

template <class T>
void Delete(void* object) {
  delete static_cast<T*>(object);
}
inline void LeaveAlone(void*) {}
inline void* SameObject(void* object) {
  return object;
}

template <class T>
inline constexpr Binding::Contract Itself[] = {{&TypeInfoOf<T>, &SameObject}};

template <class T, class... Values>
Owned MakeClass(Container& container, void* given) {
  // Without values Given is not filled here, so the pointer stays untouched. Otherwise Construct
  // gets references into the stored tuple; nothing is moved out, so another call can use the
  // values again.
  if constexpr (sizeof...(Values) == 0)
    return Owned(Construct<T>(container), &Delete<T>);
  else
    return std::apply([&](Values&... each) { return Owned(Construct<T>(container, each...), &Delete<T>); },
                      *static_cast<std::tuple<Values...>*>(given));
}

template <class T>
void InjectInto(Container& container, void* object) {
  CallInject(container, *static_cast<T*>(object), &T::Inject);
}

template <class T, class... Values>
Binding BindClass(Values... values) {
  Binding binding(TypeInfoOf<T>, Itself<T>, &MakeClass<T, Values...>, DrivenInterfaces::Of<T>());
  if constexpr (Injected<T>) binding.Inject = &InjectInto<T>;
  if constexpr (sizeof...(Values) > 0)
    binding.Given = std::make_shared<std::tuple<Values...>>(std::move(values)...);
  return binding;
}

// A maker returns a std::unique_ptr, or a reference to what somebody else owns and looks after.
template <class Made>
struct FromMaker {
  using Class = std::remove_reference_t<Made>;
  static constexpr unsigned Driven = 0;
  // Made is a reference type here, so this is the address of the maker's own object, and
  // LeaveAlone deletes nothing.
  static Owned Keep(Made made) { return Owned(&made, &LeaveAlone); }
};
template <class T>
struct FromMaker<std::unique_ptr<T>> {
  using Class = T;
  static constexpr unsigned Driven = DrivenInterfaces::Of<T>();
  // Deletion goes through T as the maker's return type names it, so a derived object returned as
  // its base needs a virtual destructor there.
  static Owned Keep(std::unique_ptr<T> made) { return Owned(made.release(), &Delete<T>); }
};
template <class Maker>
using MadeBy = FromMaker<std::invoke_result_t<Maker&, Container&>>;

template <class Maker>
Owned MakeFrom(Container& container, void* given) {
  return MadeBy<Maker>::Keep((*static_cast<Maker*>(given))(container));
}

template <class Maker>
Binding BindMaker(Maker maker) {
  using Class = typename MadeBy<Maker>::Class;
  Binding binding(TypeInfoOf<Class>, Itself<Class>, &MakeFrom<Maker>, MadeBy<Maker>::Driven);
  binding.Given = std::make_shared<Maker>(std::move(maker));
  return binding;
}

}  // namespace engine::compose::detail
