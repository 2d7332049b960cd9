/*
 * Joins the settings of an object with the item factory, so that a caller needs to know only the
 * type.
 */
#pragma once

#include "core/settings/IObjectsSettingBase.h"
#include "core/settings/IWeaponBase.h"
#include "game/items/IItemFactory.h"
#include "game/items/IObjectFactory.h"

namespace game::items {

class ObjectFactory : public IObjectFactory {
 public:
  ObjectFactory(IItemFactory& items, const core::settings::IObjectsSettingBase& objects,
                const core::settings::IWeaponBase& weapons)
      : _items(items), _objects(objects), _weapons(weapons) {}

  // Without an expected group, the one in the settings decides. The caller gets a reference to the
  // new entity and can add more components to it.
  ecs::GameEntity& Create(ecs::ObjectType type,
                          std::optional<core::settings::ObjectGroupType> expectedGroup = {}) override;

 private:
  ecs::GameEntity& CreateOfGroup(core::settings::ObjectGroupType group, ecs::ObjectType type);

  IItemFactory& _items;
  const core::settings::IObjectsSettingBase& _objects;
  const core::settings::IWeaponBase& _weapons;
};

}  // namespace game::items
