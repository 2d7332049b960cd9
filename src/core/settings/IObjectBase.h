#pragma once

#include <string>
#include <vector>

#include "ecs/model/ObjectType.h"
#include "engine/describe/Describe.h"

namespace core::settings {

// The templates that an object of the type may look like.
struct ObjectData {
  ecs::ObjectType Type{};
  std::vector<std::string> Prefabs;  // at least one
};
DESCRIBE(ObjectData, Type, Prefabs)

class IObjectBase {
 public:
  virtual ~IObjectBase() = default;
  virtual const std::vector<ObjectData>& Objects() const = 0;
  virtual bool Contains(ecs::ObjectType type) const = 0;
  // The name of one of its templates, any of them. Throws for a type that has none.
  virtual const std::string& Get(ecs::ObjectType type) const = 0;
};

}  // namespace core::settings
