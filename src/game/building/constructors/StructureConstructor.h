#pragma once

#include "game/building/constructors/AConstructor.h"

namespace game::building {

// Builds objects that nothing can be done with: floors, walls, stairs and beds.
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
