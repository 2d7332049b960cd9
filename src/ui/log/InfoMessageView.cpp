/*
 * Shows a message at full strength, then fades it out; killing the earlier sequence first keeps
 * its fade from dimming the new text.
 */
#include "ui/log/InfoMessageView.h"

#include "engine/canvas/Motions.h"

namespace ui::log {

void InfoMessageView::ShowMessage(const std::string& text) {
  _showing.Kill();
  MessageText->SetText(text);
  CanvasGroup->Alpha = 1;
  engine::tween::Sequence showing;
  // Fully visible for 2 s, then faded over 0.5 s, so it is gone after 2.5 s.
  showing.Wait(2).Append(FadeTo(*CanvasGroup, 0, 0.5f));
  _showing = _tweens.Play(showing);
}

void InfoMessageView::ResetMessage() {
  _showing.Kill();
  CanvasGroup->Alpha = 0;
}

}  // namespace ui::log
