#pragma once

#include "engine/describe/Type.h"

// What the compiler checks of each table.
namespace engine::describe {

constexpr bool InOrder(const Record& record) {
  const Member* last = nullptr;
  for (const Member& member : record) {
    if (last && member.Offset <= last->Offset) return false;
    last = &member;
  }
  return true;
}

constexpr bool MarksFit(const Record& record) {
  for (std::size_t i = 0; i < record.MarkCount; ++i) {
    bool fits = record.Marks[i].Of.empty();
    for (const Member& member : record) fits |= record.Marks[i].Of == member.Name;
    if (!fits) return false;
  }
  return true;
}

// No place is left between the members where another could be. A record that adds to a base cannot be taken
// apart, so this stands in for naming all; a flag that fits into padding escapes it.
constexpr bool WithoutGap(const Record& record, std::size_t begin, std::size_t end, std::size_t align) {
  for (const Member& member : record) {
    if (member.Offset > begin && member.Offset - begin >= member.Align) return false;
    begin = member.Offset + member.Size;
  }
  return end <= begin || end - begin < align;
}

}  // namespace engine::describe
