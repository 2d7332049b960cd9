#pragma once

#include <string>
#include <vector>

#include "ecs/model/ObjectType.h"
#include "engine/describe/Value.h"

namespace ecs {

// The names and numbers of all object types, read from the settings of objects.
class ObjectTypes {
 public:
  // Throws an Error when a Number is missing, or a type that the code names is not there with its number.
  explicit ObjectTypes(const std::string& file);
  ObjectTypes(const ObjectTypes&) = delete;

  const engine::EnumInfo& Info() const { return _info; }

 private:
  engine::describe::Value::Map _file;  // owns the names
  std::vector<engine::EnumEntry> _entries;
  engine::EnumInfo _info{"ObjectType"};
};

}  // namespace ecs
