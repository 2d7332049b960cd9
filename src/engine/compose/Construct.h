#pragma once

#include <memory>
#include <type_traits>
#include <utility>
#include <vector>

#include "engine/compose/Lazy.h"
#include "engine/compose/Named.h"
#include "engine/compose/Own.h"

// Builds a class by the needs that its constructor states: references to services, std::vector<T*>, Own<T>,
// Lazy<T>, Named<"id", T>, and std::unique_ptr<T> for a fresh one that the class keeps. They come in any
// order, and then the plain values that the binding gives.
namespace engine::compose::detail {

template <class T>
inline constexpr bool IsRequest = false;
template <class T>
inline constexpr bool IsRequest<Lazy<T>> = true;
template <class T>
inline constexpr bool IsRequest<Own<T>> = true;
template <Id Name, class T>
inline constexpr bool IsRequest<Named<Name, T>> = true;

// What a constructor may ask for as a service. The standard library's classes are always plain values.
template <class T>
concept Service = std::is_class_v<T> && !TypeInfoOf<std::remove_const_t<T>>.Name.starts_with("std::") &&
                  !IsRequest<std::remove_const_t<T>>;

template <class T, class Self>
concept OtherService = Service<T> && !std::is_same_v<std::remove_const_t<T>, Self>;

// Stands in for one parameter, and becomes what that parameter is. One that stands alone must not become the
// class itself: that would be its copy constructor.
template <class Self = void>
struct Need {
  Container& From;

  template <OtherService<Self> T>
  operator T&() const {
    return *static_cast<T*>(AskOne(From, TypeInfoOf<std::remove_const_t<T>>));
  }
  // A service taken by value would be copied silently. An & is missing.
  template <OtherService<Self> T>
  operator T() const = delete;

  template <class T>
  operator std::unique_ptr<T>() const {
    return std::unique_ptr<T>(static_cast<T*>(AskNew(From, TypeInfoOf<T>)));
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

template <class T, class... Values, std::size_t... Counts>
consteval int CountNeeds(std::index_sequence<Counts...>) {
  int needs = NoConstructor;
  const auto found = [&](int count) { needs = needs == NoConstructor ? count : SeveralConstructors; };
  ((Fits<T, std::make_index_sequence<Counts>, Values...> ? found(Counts) : void()), ...);
  return needs;
}

// Braces, since they alone make the needs from left to right.
template <class T, std::size_t... I, class... Values>
T* New(std::index_sequence<I...>, Container& container, Values&&... values) {
  if constexpr (sizeof...(I) == 1 && sizeof...(Values) == 0)
    return new T{Need<T>{container}};
  else
    return new T{NeedAt<I>{container}..., std::forward<Values>(values)...};
}

template <class T, class... Values>
T* Construct(Container& container, Values&&... values) {
  // An aggregate has no constructor: its fields would be taken for needs.
  constexpr std::size_t mostNeeds = std::is_aggregate_v<T> ? 0 : MostNeeds;
  constexpr int count = CountNeeds<T, Values...>(std::make_index_sequence<mostNeeds + 1>());
  static_assert(count != SeveralConstructors, "more than one constructor of this class could be meant");
  static_assert(count != NoConstructor,
                "no constructor takes references to services, lists or Lazy<>, and then these values; "
                "a float wants 2.5f, not 2 or 2.5");
  if constexpr (count >= 0)
    return New<T>(std::make_index_sequence<count>(), container, std::forward<Values>(values)...);
  else
    return nullptr;
}

// A class may take more in a public function Inject(...), its own or a base's, with the same kinds of
// parameters. It is called once, straight after the constructor.
template <class T>
concept Injected = requires {
  &T::Inject;
};

template <class>
using NeedFor = Need<>;
template <class T, class Base, class... Needs>
void CallInject(Container& container, T& object, void (Base::*)(Needs...)) {
  object.Inject(NeedFor<Needs>{container}...);
}

}  // namespace engine::compose::detail
