#pragma once

#include <optional>
#include <string_view>

#include "engine/describe/Value.h"

// Looks at records by the names of their members: for logs, analytics, tests and templates.
namespace engine::describe {

// Lists and maps are copied; a record within the value is only seen, and must stay alive.
Value ToValue(const Type& type, const void* place);
template <class T>
Value ToValue(const T& value) {
  return ToValue(TypeOf<T>, &value);
}

struct Place {
  const Type* Is = nullptr;
  void* Data = nullptr;
};

// A member or an inherited one; empty when the record has none of that name.
std::optional<Place> FindMember(const Record& about, void* record, std::string_view name);
std::optional<Value> Get(const RecordView& record, std::string_view name);
template <class R>
std::optional<Value> Get(const R& record, std::string_view name) {
  return Get(RecordView{&About<R>(), &record}, name);
}

// Throws an ArgumentError when there is no such member, and a JsonError when the value does not fit it.
void Set(const Record& about, void* record, std::string_view name, const Value& value);
template <class R>
void Set(R& record, std::string_view name, const Value& value) {
  Set(About<R>(), &record, name, value);
}

// 0, false, no text, no items, whatever the declaration begins with.
void Clear(const Type& type, void* place);
template <class T>
void Clear(T& value) {
  Clear(TypeOf<T>, &value);
}
// What Clear leaves. Lists, maps and records count as never cleared.
bool IsCleared(const Type& type, const void* place);

// The first mark of a member, or with an empty name of the record itself; null when there is none.
const Mark* FindMark(const Record& about, std::string_view member, std::string_view service = {});

// How files treat a member: the key is filled in, and what holds for the whole record is included.
Mark InFiles(const Record& about, const Member& member);

}  // namespace engine::describe
