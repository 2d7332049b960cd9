#pragma once

#include "engine/canvas/ImageView.h"
#include "engine/tween/Tweens.h"
#include "ui/framework/UiView.h"

namespace ui::hud {

// An arrow that points for a moment to where a hit came from.
class DamageDirectionView : public UiView {
 public:
  explicit DamageDirectionView(engine::tween::Tweens& tweens) : _tweens(tweens) {}

  Link<engine::canvas::ImageView> Image;
  float HideDelayTime = 0;
  float HideTime = 0;

  bool IsVisible = false;

  void Invoke();

 private:
  engine::tween::Tweens& _tweens;
};
DESCRIBE_FIELDS(DamageDirectionView, Image, HideDelayTime, HideTime)

}  // namespace ui::hud
