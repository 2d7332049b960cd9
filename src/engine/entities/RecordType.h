#pragma once

#include <cstddef>
#include <new>
#include <type_traits>
#include <utility>

namespace engine::entities {

// What a pool must know of the records it keeps.
struct RecordType {
  std::size_t Size;
  void (*Move)(void* to, void* from);
  void (*Destroy)(void* record);  // null when there is nothing to do
};

template <class Record>
consteval RecordType DescribeRecord() {
  static_assert(alignof(Record) <= alignof(void*), "pools align their records like pointers");
  RecordType type{sizeof(Record),
                  [](void* to, void* from) { new (to) Record(std::move(*static_cast<Record*>(from))); },
                  nullptr};
  if constexpr (!std::is_trivially_destructible_v<Record>)
    type.Destroy = [](void* record) { static_cast<Record*>(record)->~Record(); };
  return type;
}

template <class Record>
inline constexpr RecordType RecordTypeOf = DescribeRecord<Record>();

}  // namespace engine::entities
