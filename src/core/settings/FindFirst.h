#pragma once

#include <string>
#include <string_view>
#include <type_traits>
#include <vector>

#include "engine/base/Errors.h"
#include "engine/base/Format.h"

// How all databases look things up: the first record with the key, in the order of the file.
namespace core::settings {

// Null when there is none.
template <class Record, class Key>
const Record* FindFirst(const std::vector<Record>& records, Key Record::*member,
                        const std::type_identity_t<Key>& key) {
  for (const Record& record : records)
    if (record.*member == key) return &record;
  return nullptr;
}

// Throws when there is none. The text says where the key goes: "[MapsBase] Can't find map with name: {0}".
template <class Fault = engine::Error, class Record, class Key>
const Record& GetFirst(const std::vector<Record>& records, Key Record::*member,
                       const std::type_identity_t<Key>& key, std::string_view fault) {
  if (const Record* found = FindFirst(records, member, key)) return *found;
  throw Fault(engine::Format(fault, key));
}

// The same for a list that is nothing but names.
const std::string& GetFirst(const std::vector<std::string>& names, const std::string& name,
                            std::string_view fault);

}  // namespace core::settings
