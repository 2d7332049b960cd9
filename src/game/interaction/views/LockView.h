#pragma once

#include "ecs/model/GameEntity.h"
#include "engine/describe/Describe.h"
#include "engine/scene/Link.h"
#include "game/interaction/LinkableView.h"

namespace game::interaction {

// Stands beside the view of a crate. What it costs to open that is told on the spot; that it costs something
// can be seen from afar.
class LockView : public engine::scene::Script {
 public:
  engine::scene::Link<engine::scene::Object> Lock;

  void OnUpdate() override {
    const ecs::GameEntity* const crate = Owner().Get<LinkableView>()->LinkedEntity();
    Lock->SetActive(crate && crate->isLocked());
  }
};
DESCRIBE_FIELDS(LockView, Lock)

}  // namespace game::interaction
