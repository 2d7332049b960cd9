#pragma once

#include <functional>
#include <memory>
#include <optional>
#include <string>
#include <utility>

#include "engine/compose/Lazy.h"
#include "engine/compose/Named.h"
#include "engine/compose/Own.h"

// Builds a class by the needs that its constructor states: references to services, std::vector<T*>, Own<T>,
// Lazy<T> and Named<"id", T>, in any order, then the plain values that the binding gives.
namespace engine::compose::detail {

// Values of these types are never services, though they are classes.
template <class T>
inline constexpr bool IsPlain = false;
template <class T>
inline constexpr bool IsPlain<Lazy<T>> = true;
template <class T>
inline constexpr bool IsPlain<Own<T>> = true;
template <Id Name, class T>
inline constexpr bool IsPlain<Named<Name, T>> = true;
template <class T, class A>
inline constexpr bool IsPlain<std::vector<T, A>> = true;
template <class C, class R, class A>
inline constexpr bool IsPlain<std::basic_string<C, R, A>> = true;
template <class C, class R>
inline constexpr bool IsPlain<std::basic_string_view<C, R>> = true;
template <class T>
inline constexpr bool IsPlain<std::optional<T>> = true;
template <class T>
inline constexpr bool IsPlain<std::function<T>> = true;
template <class T>
inline constexpr bool IsPlain<std::shared_ptr<T>> = true;
template <class T, class D>
inline constexpr bool IsPlain<std::unique_ptr<T, D>> = true;

template <class T>
concept Service = std::is_class_v<T> && !IsPlain<std::remove_const_t<T>>;

// Stands in for one parameter, and becomes what that parameter is. One that stands alone must not become the
// class itself: that would be its copy constructor.
template <class Self = void>
struct Need {
  Container& From;

  template <Service T>
  requires(!std::is_same_v<std::remove_const_t<T>, Self>) operator T&() const {
    return *static_cast<T*>(AskOne(From, TypeInfoOf<std::remove_const_t<T>>));
  }
  template <class T>
  operator std::vector<T*>() const {
    return ListOf<T>(From, Reach::All);
  }
  template <class T>
  operator Own<T>() const {
    return Own<T>(ListOf<T>(From, Reach::Own));
  }
  template <class T>
  operator Lazy<T>() const {
    return Lazy<T>(From);
  }
  template <Id Name, class T>
  operator Named<Name, T>() const {
    return Named<Name, T>(*static_cast<T*>(AskOne(From, TypeInfoOf<std::remove_const_t<T>>, Name)));
  }
  // A service taken by value would be a silent copy: somebody forgot an &.
  template <Service T>
  requires(!std::is_same_v<std::remove_const_t<T>, Self>) operator T() const = delete;
};

template <std::size_t>
using NeedAt = Need<>;

template <class T, class Needs, class... Values>
inline constexpr bool Fits = false;
template <class T, std::size_t... I, class... Values>
inline constexpr bool Fits<T, std::index_sequence<I...>, Values...> = requires(Container& container,
                                                                               Values&&... values) {
  T{NeedAt<I>{container}..., std::forward<Values>(values)...};
};
template <class T>
inline constexpr bool Fits<T, std::index_sequence<0>> = requires(Container& container) {
  T{Need<T>{container}};
};

inline constexpr int NoConstructor = -1;
inline constexpr int SeveralConstructors = -2;
inline constexpr std::size_t MostNeeds = 32;

template <class T, class... Values>
consteval int CountNeeds() {
  if constexpr (std::is_aggregate_v<T>) {
    return Fits<T, std::index_sequence<>, Values...> ? 0 : NoConstructor;
  } else {
    int needs = NoConstructor;
    [&]<std::size_t... Count>(std::index_sequence<Count...>) {
      ((Fits<T, std::make_index_sequence<Count>, Values...>
            ? void(needs = needs == NoConstructor ? static_cast<int>(Count) : SeveralConstructors)
            : void()),
       ...);
    }
    (std::make_index_sequence<MostNeeds + 1>());
    return needs;
  }
}

// Braces, since they alone make the needs from left to right.
template <class T, class... Values>
T* Construct(Container& container, Values&&... values) {
  constexpr int count = CountNeeds<T, Values...>();
  static_assert(count != SeveralConstructors, "more than one constructor of the class could be meant");
  static_assert(
      count != NoConstructor,
      "no constructor takes references to services, lists or Lazy<>, and then exactly the values given "
      "here; a float wants 2.5f, not 2 or 2.5");
  if constexpr (count == 1 && sizeof...(Values) == 0)
    return new T{Need<T>{container}};
  else if constexpr (count >= 0)
    return [&]<std::size_t... I>(std::index_sequence<I...>) {
      return new T{NeedAt<I>{container}..., std::forward<Values>(values)...};
    }
  (std::make_index_sequence<count>());
  else return nullptr;
}

// A class may take further needs in a public function Inject(...), its own or a base's, which is called once,
// straight after the constructor.
template <class T>
concept Injected = requires {
  &T::Inject;
};

template <class T>
void CallInject(Container& container, void* object) {
  [&]<class Base, class... Needs>(void (Base::*)(Needs...)) {
    static_cast<T*>(object)->Inject(static_cast<Needs>(Need<>{container})...);
  }(&T::Inject);
}

}  // namespace engine::compose::detail
