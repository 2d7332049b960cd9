#pragma once

#include "engine/canvas/Group.h"
#include "engine/canvas/TextView.h"
#include "engine/tween/Tweens.h"
#include "ui/framework/UiView.h"

namespace ui::log {

class NotificationView : public UiView {
 public:
  static constexpr float DurationFadeS = 0.7f;

  explicit NotificationView(engine::tween::Tweens& tweens) : _tweens(tweens) {}

  Link<engine::canvas::TextView> TextMessage;
  Link<engine::canvas::Group> CanvasGroup;

  void ShowMessage(const std::string& message, float duration);  // seconds between fading in and fading out

 private:
  engine::tween::Tweens& _tweens;
};
DESCRIBE_FIELDS(NotificationView, TextMessage, CanvasGroup)

}  // namespace ui::log
