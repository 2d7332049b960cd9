/*
 * Turns an object type into an entity: the settings give the group of the type, and a constructor
 * that accepts the two does the building.
 */
#include "game/building/FurnitureFactory.h"

#include "engine/base/Errors.h"
#include "engine/base/Format.h"

namespace game::building {

ecs::GameEntity& FurnitureFactory::Create(ecs::ObjectType objectType, ecs::ConstructionPlace place,
                                          engine::Quaternion rotation) {
  const auto group = _objectsSettingBase.GetObject(objectType).ObjectGroup;
  for (IConstructor* constructor : _constructors)
    if (constructor->CanConstruct(group, objectType))
      return constructor->Construct(objectType, place, rotation);
  // Also reached when the list of constructors is empty.
  throw engine::Error(engine::Format("[FurnitureFactory] Failed create entity for: {0}", objectType));
}

}  // namespace game::building
