#include "ui/log/NotificationView.h"

#include "engine/canvas/Motions.h"

namespace ui::log {

using engine::tween::Ease;

void NotificationView::ShowMessage(const std::string& message, float duration) {
  TextMessage->SetText(message);
  engine::tween::Sequence showing;
  showing.Append(FadeTo(*CanvasGroup, 1, DurationFadeS).With(Ease::BackOut()))
      .Wait(duration)
      .Append(FadeTo(*CanvasGroup, 0, DurationFadeS).With(Ease::BackIn()));
  _tweens.Play(showing);
}

}  // namespace ui::log
