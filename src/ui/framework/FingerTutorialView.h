#pragma once

#include "engine/animation/Animator.h"
#include "engine/describe/Describe.h"
#include "engine/scene/Link.h"

namespace ui {

// The finger that shows the player what to press.
class FingerTutorialView : public engine::scene::Script {
 public:
  engine::scene::Link<engine::animation::Animator> FingerAnimator;

  void SetTrigger(engine::animation::Animator::ParameterId trigger) { _trigger = trigger; }

  void OnStart() override { FingerAnimator->SetTrigger(_trigger); }
  // Each time: panels that have been opened meanwhile lie on top of it.
  void OnEnabled() override { Owner().MoveToFront(); }

 private:
  engine::animation::Animator::ParameterId _trigger = 0;
};
DESCRIBE_FIELDS(FingerTutorialView, FingerAnimator)

}  // namespace ui
