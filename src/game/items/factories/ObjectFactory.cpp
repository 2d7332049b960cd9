/*
 * Creates an object from the settings of its type. The group picks the method of the item factory,
 * and what does not depend on the group, such as durability, is added afterwards.
 */
#include "game/items/factories/ObjectFactory.h"

#include "ecs/model/game/Durability.h"
#include "engine/base/Errors.h"
#include "game/Kinds.h"

namespace game::items {

using core::settings::ObjectGroupType;
using ecs::GameEntity;

GameEntity& ObjectFactory::Create(ecs::ObjectType type, std::optional<ObjectGroupType> expectedGroup) {
  const core::settings::ObjectSettingVo& setting = _objects.GetObject(type);
  // An expected group overrides only the choice of method; durability and the rest still come from
  // the settings of the type.
  GameEntity& object = CreateOfGroup(expectedGroup.value_or(setting.ObjectGroup), type);
  if (setting.Durability > 0) object.AddDurability(static_cast<float>(setting.Durability));
  CompleteObject(object, setting, _weapons);
  return object;
}

GameEntity& ObjectFactory::CreateOfGroup(ObjectGroupType group, ecs::ObjectType type) {
  switch (group) {
    case ObjectGroupType::Item:
      return _items.CreateItem(type);
    case ObjectGroupType::Resource:
      return _items.CreateResource(type);
    case ObjectGroupType::Consumable:
      return _items.CreateConsumable(type);
    case ObjectGroupType::Structure:
      return _items.CreateStructure(type);
    // The type is dropped here and for FlyingBox, as those methods set their own.
    case ObjectGroupType::Container:
      return _items.CreateDropContainer();
    case ObjectGroupType::Station:
      return _items.CreateStation(type);
    case ObjectGroupType::Tool:
      return _items.CreateTool(type);
    case ObjectGroupType::FlyingBox:
      return _items.CreateFlyingBox();
  }
  // Reached only by a value that is none of the groups above.
  throw engine::OutOfRangeError("group");
}

}  // namespace game::items
