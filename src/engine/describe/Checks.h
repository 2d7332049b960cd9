#pragma once

#include "engine/describe/Type.h"

// What the compiler checks of each table.
namespace engine::describe {

consteval bool InOrder(const Record& record) {
  std::size_t least = 0;
  for (const Member& member : record) {
    if (member.Offset < least) return false;
    least = member.Offset + 1;
  }
  return true;
}

consteval bool MarksNameMembers(const Record& record) {
  for (std::size_t i = 0; i < record.MarkCount; ++i) {
    bool found = record.Marks[i].Of.empty();
    for (const Member& member : record) found |= record.Marks[i].Of == member.Name;
    if (!found) return false;
  }
  return true;
}

// At most one mark for each member and service, and one member for each key: a second one would be ignored.
consteval bool MarksDiffer(const Record& record) {
  for (std::size_t i = 0; i < record.MarkCount; ++i)
    for (std::size_t k = 0; k < i; ++k) {
      const Mark &a = record.Marks[i], &b = record.Marks[k];
      if (a.For != b.For) continue;
      if (a.Of == b.Of || (!a.Of.empty() && !b.Of.empty() && !a.Key.empty() && a.Key == b.Key)) return false;
    }
  return true;
}

}  // namespace engine::describe
