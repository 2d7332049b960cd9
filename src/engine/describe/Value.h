#pragma once

#include <concepts>
#include <cstdint>
#include <optional>
#include <string>
#include <string_view>
#include <variant>
#include <vector>

#include "engine/base/EnumNames.h"
#include "engine/base/OrderedMap.h"
#include "engine/describe/Describe.h"

namespace engine::describe {

struct EnumValue {
  const EnumInfo* Of = nullptr;
  int Number = 0;
  bool operator==(const EnumValue&) const = default;
};

struct Identifier {
  int Number = 0;
  bool operator==(const Identifier&) const = default;
};

// A record seen through its table. It lives no longer than the record itself.
struct RecordView {
  const Record* About = nullptr;
  const void* Data = nullptr;
};

// Anything that a member, an argument or a JSON document can hold, with its exact kind. "Absent" is a value
// too, and is not replaced by a default.
class Value {
 public:
  using List = std::vector<Value>;
  using Map = OrderedMap<std::string, Value>;

  // All of these stand in the .cpp, since a variant of so many kinds takes long to compile.
  Value();  // absent
  Value(bool flag);
  Value(int number);
  Value(std::int64_t number);
  Value(float number);
  Value(double number);
  Value(std::string text);
  Value(std::string_view text);
  Value(const char* text);
  Value(EnumValue value);
  Value(Identifier value);
  Value(RecordView record);
  Value(List list);
  Value(Map map);
  Value(const Value& other);
  Value(Value&& other) noexcept;
  Value& operator=(const Value& other);
  Value& operator=(Value&& other) noexcept;
  ~Value();

  bool IsAbsent() const { return _value.index() == 0; }
  // Null when it is something else: no kind turns into another.
  template <class T>
  const T* As() const {
    return std::get_if<T>(&_value);
  }
  template <class T>
  T* As() {
    return std::get_if<T>(&_value);
  }
  std::optional<std::int64_t> Whole() const;  // of an int or a 64-bit number
  std::optional<double> Number() const;       // of any number

  // For people: numbers as everywhere, "True" and "False", names of enumerations, "Name: Value, Name: Value"
  // for a record, nothing for an absent value.
  std::string ToText() const;

  // NaN equals NaN, so that a value always equals its copy.
  friend bool operator==(const Value& a, const Value& b);

 private:
  std::variant<std::monostate, bool, int, std::int64_t, float, double, std::string, EnumValue, Identifier,
               RecordView, List, Map>
      _value;
};

template <>
struct TypeFor<Value> : PlainType<Kind::Any> {};

}  // namespace engine::describe
