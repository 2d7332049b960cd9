#include "core/settings/ObjectBase.h"

#include "core/settings/FindFirst.h"

namespace core::settings {

bool ObjectBase::Contains(ecs::ObjectType type) const {
  return FindFirst(Data, &ObjectData::Type, type);
}

const std::string& ObjectBase::Get(ecs::ObjectType type) const {
  const auto& prefabs =
      GetFirst(Data, &ObjectData::Type, type, "[ObjectBase] No object in base: {0}").Prefabs;
  return prefabs.at(_random.Range(0, static_cast<int>(prefabs.size())));
}

}  // namespace core::settings
