#pragma once

#include "game/interaction/views/UsableView.h"

namespace game::interaction {

// The handle that lets the balloon take off and land. It has two colliders, one where the lever stands and
// one where it is pulled to. A single one would hide the burner behind the empty half of the lever's way.
class BalloonHandleView : public UsableView {
 public:
  using UsableView::UsableView;

  void OnUsed(ecs::GameEntity& entity) override;
  void OnUsedRemoved(ecs::GameEntity& entity) override;

 protected:
  void OnLink(ecs::GameEntity& entity) override;

 private:
  void Pull(bool isUp);
};
MARKS(BalloonHandleView, {.Of = "EffectsRoot", .MayMiss = true})
DESCRIBE_FIELDS(BalloonHandleView, EffectsRoot)

}  // namespace game::interaction
