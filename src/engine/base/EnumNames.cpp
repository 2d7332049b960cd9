/*
 * Searches an enumeration's entries in declared order, so the first wins where two share a value;
 * no match gives nothing.
 */
#include "engine/base/EnumNames.h"

namespace engine {

std::optional<std::string_view> EnumInfo::NameOf(int value) const {
  for (const EnumEntry& entry : *this)
    if (entry.Value == value) return entry.Name;
  return {};
}

std::optional<int> EnumInfo::ValueOf(std::string_view name) const {
  for (const EnumEntry& entry : *this)
    if (entry.Name == name) return entry.Value;
  return {};
}

}  // namespace engine
