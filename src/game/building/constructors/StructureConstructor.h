#pragma once

#include "game/building/constructors/AConstructor.h"

namespace game::building {

// Floors, walls, stairs, beds: what only stands there.
class StructureConstructor : public AConstructor {
 public:
  using AConstructor::AConstructor;

  bool CanConstruct(core::settings::ObjectGroupType groupType, ecs::ObjectType) const override {
    return groupType == core::settings::ObjectGroupType::Structure;
  }
  ecs::GameEntity& Construct(ecs::ObjectType objectType, ecs::ConstructionPlace place,
                             engine::Quaternion rotation) override {
    return CreateStaticObject(objectType, place, rotation);
  }
};

}  // namespace game::building
