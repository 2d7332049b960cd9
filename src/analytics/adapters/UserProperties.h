/*
 * Maps the type of a signal to the properties of the player that it changes. Add stores, for one
 * member of a signal, the property, the operation and a function that reads the member. Of later
 * finds these entries by the type of a signal that has arrived.
 */
#pragma once

#include <functional>
#include <map>
#include <string_view>
#include <vector>

#include "engine/base/EnumNames.h"
#include "engine/compose/TypeInfo.h"
#include "engine/describe/Members.h"

namespace analytics::adapters {

// What a value does to a property that a service keeps of the player.
ENUM(UserCustomPropertyOperationType, Set = 0, SetOnce = 1, Increment = 2, IncrementBy = 3, Multiply = 4,
     Max = 5, Min = 6, Push = 7, PushUnique = 8, Pull = 9)

struct UserCustomProperty {
  // Only a view: the text must outlive the table, as a literal does.
  std::string_view UserProperty;
  UserCustomPropertyOperationType OperationType{};
  // The type of the signal is lost here, so the pointer must be to the very type the entry was
  // added for.
  std::function<engine::describe::Value(const void* signal)> Value;
};

// The signals whose members become properties of the player:
//
//   table.Add(&SignalLevelUp::Level, "Level", UserCustomPropertyOperationType::Max);
class UserCustomPropertyUpdaters {
 public:
  // Without an operation the value 0 is used, which is Set. A signal may have several entries,
  // kept in the order of adding.
  template <class Signal, class T>
  UserCustomPropertyUpdaters& Add(T Signal::*member, std::string_view userProperty,
                                  UserCustomPropertyOperationType operation = {}) {
    _properties[&engine::compose::TypeInfoOf<Signal>].push_back(
        {userProperty, operation, [member](const void* signal) {
           return engine::describe::ToValue(static_cast<const Signal*>(signal)->*member);
         }});
    return *this;
  }
  const std::vector<UserCustomProperty>& Of(const engine::compose::TypeInfo& signal) const {
    // Static, so that the reference returned for an unknown signal stays valid.
    static const std::vector<UserCustomProperty> none;
    const auto found = _properties.find(&signal);
    return found == _properties.end() ? none : found->second;
  }

 private:
  // Keyed by address, so a type must have one and the same TypeInfo object everywhere.
  std::map<const engine::compose::TypeInfo*, std::vector<UserCustomProperty>> _properties;
};

}  // namespace analytics::adapters
