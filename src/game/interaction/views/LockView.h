#pragma once

#include "ecs/model/GameEntity.h"
#include "engine/describe/Describe.h"
#include "engine/scene/Link.h"
#include "game/interaction/LinkableView.h"

namespace game::interaction {

// Shows a lock on a crate that has to be paid for. The price is shown when the player tries to open it.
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
