/*
 * Builds at compile time the constant table through which an object can be handled by void
 * pointer. TypeOf asks MakeType, which takes the description from the matching TypeFor and adds
 * New and Delete. Specializations cover plain values, containers and pointers; what is left must
 * be an enumeration or a described record. Containers point to the tables of their items, so a
 * vector of optional ints becomes a chain of three tables. A void pointer must point at exactly
 * the type whose table is used, since nothing checks the casts.
 */
#pragma once

#include <array>
#include <cstdint>
#include <functional>
#include <map>
#include <memory>
#include <optional>
#include <string>
#include <type_traits>
#include <vector>

#include "engine/base/OrderedMap.h"
#include "engine/describe/Type.h"

// Finds the table of a C++ type. A type that no file can show says so once, outside of all namespaces:
//   HIDE_TYPE(std::shared_ptr<behaviour::Tree>)
#define HIDE_TYPE(...) \
  template <>          \
  struct engine::describe::TypeFor<__VA_ARGS__> : engine::describe::HiddenType {};

namespace engine::describe {

// Names one type and none of its heirs.
template <class T>
using Exactly = std::type_identity<T>;

// The ellipsis ranks below any other match, so a MarksOf or KindOf declared for Exactly of a
// record wins over these defaults: no marks, and the kind Record.
constexpr std::array<Mark, 0> MarksOf(...) {
  return {};
}
constexpr Kind KindOf(...) {
  return Kind::Record;
}

template <class T>
concept Described = requires {
  AboutRecord(Exactly<T>{});
};

// The table that DESCRIBE made.
template <class R>
const Record& About() {
  static_assert(Described<R>, "DESCRIBE this record, straight after its declaration");
  return AboutRecord(Exactly<R>{});
}

// Casts through both types instead of reusing the address, since a base may stand at an offset
// within its heir.
template <class R, class Base>
void* ToBase(void* record) {
  return static_cast<Base*>(static_cast<R*>(record));
}

struct HiddenType {
  static constexpr Type Make() { return {}; }
};

template <class T>
struct TypeFor {
  // Numbers with a specialization below don't get here, so this catches the rest, such as short or
  // unsigned.
  static_assert(!std::is_arithmetic_v<T>, "numbers in records are int, std::int64_t, float or double");
  static_assert(!std::is_enum_v<T> || sizeof(T) == sizeof(int), "declare the enumeration with ENUM");

  static constexpr Type Make() {
    if constexpr (std::is_enum_v<T>) {
      return {.Is = Kind::Enum, .Names = &AboutEnum<T>};
    } else {
      return {.Is = KindOf(Exactly<T>{}), .Fields = &About<T>};
    }
  }
};

template <class T>
void* New() {
  return new T();
}
template <class T>
void Delete(void* value) {
  delete static_cast<T*>(value);
}

template <class T>
constexpr Type MakeType() {
  Type type = TypeFor<T>::Make();
  // A type that can't be made without arguments keeps New and Delete null, so callers must test
  // New first.
  if constexpr (requires { T(); }) {
    type.New = &New<T>;
    type.Delete = &Delete<T>;
  }
  return type;
}

template <class T>
inline constexpr Type TypeOf = MakeType<T>();

template <Kind K>
struct PlainType {
  static constexpr Type Make() { return {.Is = K}; }
};
template <>
struct TypeFor<bool> : PlainType<Kind::Flag> {};
template <>
struct TypeFor<int> : PlainType<Kind::Int> {};
template <>
struct TypeFor<std::int64_t> : PlainType<Kind::Long> {};
template <>
struct TypeFor<float> : PlainType<Kind::Float> {};
template <>
struct TypeFor<double> : PlainType<Kind::Double> {};
template <>
struct TypeFor<std::string> : PlainType<Kind::Text> {};

// A value with a text form of its own.
template <class T, auto ToText, auto FromText>
struct CodedType {
  // Make wants an example here, while MakeType calls it with no arguments: a TypeFor built on this
  // must supply a Make of its own that passes one.
  static constexpr Type Make(std::string_view example) {
    return {.Is = Kind::Coded,
            .Example = example,
            .Print = [](const void* p) { return (static_cast<const T*>(p)->*ToText)(); },
            .Parse =
                [](void* p, std::string_view text) {
                  const std::optional<T> value = FromText(text);
                  // A text that doesn't parse leaves the old value alone.
                  if (value) *static_cast<T*>(p) = *value;
                  return value.has_value();
                }};
  }
};

template <class T>
struct TypeFor<T*> : HiddenType {};
template <class T>
struct TypeFor<std::weak_ptr<T>> : HiddenType {};
template <class T>
struct TypeFor<std::function<T>> : HiddenType {};

template <class T>
struct TypeFor<std::vector<T>> {
  using List = std::vector<T>;
  static_assert(!std::is_same_v<T, bool>, "a std::vector<bool> has no members to point at");
  static constexpr Type Make() {
    return {.Is = Kind::List, .Item = &TypeOf<T>, .Count = &Count, .At = &At, .Resize = &Resize};
  }
  static std::size_t Count(const void* p) { return static_cast<const List*>(p)->size(); }
  static void* At(void* p, std::size_t i) { return &(*static_cast<List*>(p))[i]; }
  // Growing may move the items, so pointers from At can't be used after this.
  static void Resize(void* p, std::size_t n) { static_cast<List*>(p)->resize(n); }
};

template <class T>
struct TypeFor<std::optional<T>> {
  using Value = std::optional<T>;
  static constexpr Type Make() {
    return {.Is = Kind::Optional, .Item = &TypeOf<T>, .Count = &Count, .At = &At, .Resize = &Resize};
  }
  static std::size_t Count(const void* p) { return static_cast<const Value*>(p)->has_value(); }
  static void* At(void* p, std::size_t) { return &**static_cast<Value*>(p); }
  // Starts from empty even when an item is there: the old one is dropped, and a count above 0
  // makes one fresh item.
  static void Resize(void* p, std::size_t n) {
    static_cast<Value*>(p)->reset();
    if (n) static_cast<Value*>(p)->emplace();
  }
};

// A record behind a pointer may be absent. Anything else there has behaviour, which no file can show.
template <class Pointer>
struct OwnedType {
  using T = std::remove_const_t<typename Pointer::element_type>;
  static_assert(sizeof(T) > 0, "include the header of what is pointed to, or HIDE_TYPE the pointer");

  static constexpr Type Make() {
    if constexpr (Described<T>)
      return {.Is = Kind::Optional, .Item = &TypeOf<T>, .Count = &Count, .At = &At, .Resize = &Resize};
    else
      return {};
  }
  static std::size_t Count(const void* p) { return *static_cast<const Pointer*>(p) != nullptr; }
  // Const is cast away so that a pointer to a const record can be filled too. Others who share the
  // record see the change.
  static void* At(void* p, std::size_t) { return const_cast<T*>(static_cast<Pointer*>(p)->get()); }
  // Only this pointer gets the new record; other owners of a shared one keep theirs.
  static void Resize(void* p, std::size_t n) { static_cast<Pointer*>(p)->reset(n ? new T() : nullptr); }
};
template <class T>
struct TypeFor<std::shared_ptr<T>> : OwnedType<std::shared_ptr<T>> {};
template <class T>
struct TypeFor<std::unique_ptr<T>> : OwnedType<std::unique_ptr<T>> {};

template <class Map, class K, class V>
struct MapType {
  static constexpr Type Make() {
    return {.Is = Kind::Map,
            .Item = &TypeOf<V>,
            .Key = &TypeOf<K>,
            .Count = &Count,
            .At = &At,
            .KeyAt = &KeyAt,
            .Resize = &Clear,
            .Insert = &Insert};
  }
  static std::size_t Count(const void* p) { return static_cast<const Map*>(p)->size(); }
  // A std::map has to step from its beginning for every index, so a full walk by index costs about
  // the square of its size.
  static void* At(void* p, std::size_t i) { return &std::next(static_cast<Map*>(p)->begin(), i)->second; }
  static const void* KeyAt(const void* p, std::size_t i) {
    return &std::next(static_cast<const Map*>(p)->begin(), i)->first;
  }
  static void Clear(void* p, std::size_t) { static_cast<Map*>(p)->clear(); }
  static void* Insert(void* p, const void* key) {
    return InsertInto(*static_cast<Map*>(p), *static_cast<const K*>(key));
  }
  // try_emplace leaves an existing entry as it is, and null tells the caller of the duplicate:
  // with 5 already in the map, a second 5 gets null.
  static V* InsertInto(std::map<K, V>& map, const K& key) {
    const auto [entry, isNew] = map.try_emplace(key);
    return isNew ? &entry->second : nullptr;
  }
  static V* InsertInto(OrderedMap<K, V>& map, const K& key) {
    return map.Find(key) ? nullptr : &map.Add(key, {});
  }
};
template <class K, class V>
struct TypeFor<std::map<K, V>> : MapType<std::map<K, V>, K, V> {};
template <class K, class V>
struct TypeFor<OrderedMap<K, V>> : MapType<OrderedMap<K, V>, K, V> {};

}  // namespace engine::describe
