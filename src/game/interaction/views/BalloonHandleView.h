#pragma once

#include "game/interaction/views/UsableView.h"

namespace game::interaction {

// The handle that lets the balloon take off and land.
class BalloonHandleView : public UsableView {
 public:
  using UsableView::UsableView;

  void OnUsed(ecs::GameEntity& entity) override;
  void OnUsedRemoved(ecs::GameEntity& entity) override;

 private:
  void Pull(bool isUp);
};
MARKS(BalloonHandleView, {.Of = "EffectsRoot", .MayMiss = true})
DESCRIBE_FIELDS(BalloonHandleView, EffectsRoot)

}  // namespace game::interaction
