#pragma once

#include "engine/describe/Describe.h"
#include "game/interaction/ObjectView.h"

namespace game::interaction {

// An oasis, with the places that its template marks: for its enemies, its notes and its modules.
class OasisView : public ObjectView {
 public:
  float Radius = 0;        // metres; the player enters the oasis when he is closer to its middle
  engine::Vector3 Offset;  // from the object to the middle

  void OnCreated() override;

 protected:
  void OnLink(ecs::GameEntity& entity) override;
};
MARKS(OasisView, {.Of = "Offset", .MayMiss = true})
DESCRIBE_FIELDS(OasisView, Radius, Offset)

}  // namespace game::interaction
