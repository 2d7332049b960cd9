/*
 * Loads the templates of object types and picks one for a type on request.
 */
#include "core/settings/ObjectBase.h"

#include "core/settings/AddOwnNames.h"

namespace core::settings {

void ObjectBase::Read(engine::describe::ContentFile& content) {
  Data = content.Read<std::vector<ObjectData>>();
  // Has to follow the read, which replaces Data as a whole.
  AddOwnNames(Data, &ObjectData::Type);
}

bool ObjectBase::Contains(ecs::ObjectType type) const {
  return FindFirst(Data, &ObjectData::Type, type);
}

const std::string& ObjectBase::Get(ecs::ObjectType type) const {
  const auto& prefabs =
      GetFirst(Data, &ObjectData::Type, type, "[ObjectBase] No object in base: {0}").Prefabs;
  const int count = static_cast<int>(prefabs.size());
  // Without a random source, or with a single template, index 0 is taken; on an empty list at()
  // throws.
  return prefabs.at(_random && count > 1 ? _random->Range(0, count) : 0);
}

}  // namespace core::settings
