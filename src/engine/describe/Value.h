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

  Value() = default;  // absent
  Value(bool flag) : _value(flag) {}
  Value(int number) : _value(number) {}
  Value(std::int64_t number) : _value(number) {}
  Value(float number) : _value(number) {}
  Value(double number) : _value(number) {}
  Value(std::string text) : _value(std::move(text)) {}
  Value(std::string_view text) : _value(std::string(text)) {}
  Value(const char* text) : _value(std::string(text)) {}
  Value(EnumValue value) : _value(value) {}
  Value(Identifier value) : _value(value) {}
  Value(RecordView record) : _value(record) {}
  Value(List list) : _value(std::move(list)) {}
  Value(Map map) : _value(std::move(map)) {}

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
