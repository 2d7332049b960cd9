#pragma once

#include "engine/canvas/Group.h"
#include "engine/canvas/TextView.h"
#include "engine/tween/Tweens.h"
#include "ui/framework/UiView.h"

namespace ui::quests {

// Shows for a moment how many points a task of the diary has brought.
class QuestsCongratulationsView : public UiView {
 public:
  static constexpr float FadeSeconds = 0.7f;

  explicit QuestsCongratulationsView(engine::tween::Tweens& tweens) : _tweens(tweens) {}

  Link<engine::canvas::Group> CanvasGroup;
  Link<engine::canvas::TextView> TextCongratulation;
  Link<engine::canvas::TextView> TextQuantity;

  void ShowMessage(int quantity, float seconds);
  void SetStateHide() { CanvasGroup->Alpha = 0; }
  void StandAboveWindows(bool isCovered);

 private:
  engine::tween::Tweens& _tweens;
};
DESCRIBE_FIELDS(QuestsCongratulationsView, CanvasGroup, TextCongratulation, TextQuantity)

}  // namespace ui::quests
