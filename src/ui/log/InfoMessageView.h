/*
 * Shows one message at a time. ShowMessage and ResetMessage both stop the running sequence through
 * _showing before they touch the alpha, so that no old fade works against them.
 */
#pragma once

#include "engine/canvas/Group.h"
#include "engine/canvas/TextView.h"
#include "engine/tween/Tweens.h"
#include "ui/framework/UiView.h"

namespace ui::log {

class InfoMessageView : public UiView {
 public:
  explicit InfoMessageView(engine::tween::Tweens& tweens) : _tweens(tweens) {}

  Link<engine::canvas::Group> CanvasGroup;
  Link<engine::canvas::TextView> MessageText;

  void ShowMessage(const std::string& text);  // for two seconds, in place of an earlier one
  void ResetMessage();

 private:
  engine::tween::Tweens& _tweens;
  // The sequence played last, kept so that it can be stopped early.
  engine::tween::Tween _showing;
};
DESCRIBE_FIELDS(InfoMessageView, CanvasGroup, MessageText)

}  // namespace ui::log
