#pragma once

#include "core/settings/FindFirst.h"
#include "engine/base/EnumNames.h"

namespace core::settings {

// Adds a record for each type that has none. It holds the type's own name: {Plank, "Plank"}.
template <class Record, class Type>
void AddOwnNames(std::vector<Record>& records, Type Record::*key) {
  for (const engine::EnumEntry& entry : engine::AboutEnum<Type>())
    if (const Type type{entry.Value}; !FindFirst(records, key, type))
      records.push_back({type, {std::string(entry.Name)}});
}

}  // namespace core::settings
