/*
 * Builds the objects of the Structure group. The base class makes the common entity, and
 * CompleteObject then finishes it from the settings of the object and of the weapons.
 */
#pragma once

#include "game/Kinds.h"
#include "game/building/constructors/AConstructor.h"

namespace game::building {

// Builds objects that nothing can be done with: floors, walls, stairs and beds.
class StructureConstructor : public AConstructor {
 public:
  StructureConstructor(ecs::GameContext& game, ecs::UidGenerator& uids,
                       const core::settings::IObjectsSettingBase& objects,
                       const core::settings::IWeaponBase& weapons)
      : AConstructor(game, uids), _objects(objects), _weapons(weapons) {}

  // The group alone decides, so a new type in it needs no constructor of its own.
  bool CanConstruct(core::settings::ObjectGroupType groupType, ecs::ObjectType) const override {
    return groupType == core::settings::ObjectGroupType::Structure;
  }
  ecs::GameEntity& Construct(ecs::ObjectType objectType, ecs::ConstructionPlace place,
                             engine::Quaternion rotation) override {
    ecs::GameEntity& structure = CreateStaticObject(objectType, place, rotation);
    CompleteObject(structure, _objects.GetObject(objectType), _weapons);
    return structure;
  }

 private:
  // Both settings are held by reference and must outlive the constructor.
  const core::settings::IObjectsSettingBase& _objects;
  const core::settings::IWeaponBase& _weapons;
};

}  // namespace game::building
