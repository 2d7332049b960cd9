#pragma once

#include "engine/describe/Type.h"

// What the compiler checks of each table.
namespace engine::describe {

consteval bool InOrder(const Record& record) {
  const Member* last = nullptr;
  for (const Member& member : record) {
    if (last && member.Offset <= last->Offset) return false;
    last = &member;
  }
  return true;
}

consteval bool MarksFit(const Record& record) {
  for (std::size_t i = 0; i < record.MarkCount; ++i) {
    const Mark& mark = record.Marks[i];
    bool fits = mark.Of.empty();
    for (const Member& member : record) fits |= mark.Of == member.Name;
    for (std::size_t other = 0; other < i; ++other)
      fits &= record.Marks[other].Of != mark.Of || record.Marks[other].For != mark.For;
    if (!fits) return false;
  }
  return true;
}

}  // namespace engine::describe
