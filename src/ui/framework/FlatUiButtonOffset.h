#pragma once

#include "engine/canvas/Button.h"
#include "engine/scene/Link.h"
#include "engine/tween/Tweens.h"

namespace ui {

// Makes an element grow a little for as long as a finger holds it.
class FlatUiButtonOffset : public engine::scene::Script {
 public:
  static constexpr float OffsetDuration = 0.1f;

  explicit FlatUiButtonOffset(engine::tween::Tweens& tweens) : _tweens(tweens) {}

  engine::scene::Link<engine::scene::Object> Target;  // its own object when left out
  engine::Vector3 ScaleOffset = {0.05f, 0.05f, 0};

  void OnCreated() override;
  void OnStart() override;
  void OnDestroyed() override;

 private:
  void Press();
  void Release();
  void ScaleTo(engine::Vector3 scale, engine::tween::Ease ease);

  engine::tween::Tweens& _tweens;
  engine::scene::Ref<engine::scene::Object> _target;
  engine::scene::Ref<engine::canvas::Button> _button;
  engine::Vector3 _startScale = engine::Vector3::One();
  bool _isPressed = false;
  engine::Subscription _down;
  engine::Subscription _up;
};
MARKS(FlatUiButtonOffset, {.MayMiss = true})
DESCRIBE_FIELDS(FlatUiButtonOffset, Target, ScaleOffset)

}  // namespace ui
