#pragma once

#include "ecs/model/ObjectType.h"
#include "engine/describe/Describe.h"
#include "game/interaction/ObjectView.h"

namespace game::interaction {

// One thing that comes with a composite, such as a stone beside a cairn.
class ObjectPoint : public engine::scene::Script {
 public:
  ecs::ObjectType Type{};
};
DESCRIBE_FIELDS(ObjectPoint, Type)

// Scenery that brings things to collect.
class EnvironmentCompositeView : public ObjectView {
 protected:
  void OnLink(ecs::GameEntity& entity) override;
};

}  // namespace game::interaction
