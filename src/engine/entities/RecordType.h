#pragma once

#include <cstddef>
#include <new>
#include <string>
#include <type_traits>
#include <utility>

#include "engine/base/NumberText.h"

namespace engine::entities {

// How the text of an entity shows a value; empty when the name of its kind has to do.
template <class Value>
std::string ShortText(const Value& value) {
  if constexpr (requires { value.ToString(); })
    return value.ToString();
  else if constexpr (requires { EnumInfoOf(value); })
    return std::string(EnumInfoOf(value).NameOf(static_cast<int>(value)).value_or("?"));
  else if constexpr (std::is_same_v<Value, int> || std::is_same_v<Value, float>)
    return ToText(value);
  else
    return {};
}

// What a pool must know of the records it keeps.
struct RecordType {
  std::size_t Size;
  void (*Move)(void* to, void* from);
  void (*Destroy)(void* record);                 // null when there is nothing to do
  std::string (*ShortText)(const void* record);  // null when there is no Value
};

template <class Record>
consteval RecordType DescribeRecord() {
  static_assert(alignof(Record) <= alignof(void*), "pools align their records like pointers");
  RecordType type{sizeof(Record),
                  [](void* to, void* from) { new (to) Record(std::move(*static_cast<Record*>(from))); },
                  nullptr, nullptr};
  if constexpr (!std::is_trivially_destructible_v<Record>)
    type.Destroy = [](void* record) { static_cast<Record*>(record)->~Record(); };
  if constexpr (requires(const Record& record) { record.Value; })
    type.ShortText = [](const void* record) { return ShortText(static_cast<const Record*>(record)->Value); };
  return type;
}

template <class Record>
inline constexpr RecordType RecordTypeOf = DescribeRecord<Record>();

}  // namespace engine::entities
