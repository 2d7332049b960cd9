/*
 * Slides the quest panel in and out, and updates Collapsed and the arrow when it has come to rest.
 */
#include "ui/quests/DailyQuestView.h"

#include "engine/canvas/Motions.h"

namespace ui::quests {

using engine::Vector2;
using engine::tween::Ease;

void DailyQuestView::Slide(bool out) {
  _sliding.Kill();
  // A panel 300 wide goes to x = -300 when out and to 0 when in.
  const Vector2 to{out ? -RootRect->Area().Width : 0, RootRect->AnchoredPosition().Y};
  _sliding = _tweens.Play(
      SlideTo(*RootRect, to, DURATION_S).With(out ? Ease::BackIn() : Ease::BackOut()).OnComplete([this, out] {
        SetCollapsed(out);
        // Emptied before the call, since the function may start another slide.
        if (const auto then = std::exchange(_whenOut, {}); out && then) then();
      }));
}

void DailyQuestView::CollapseAtOnce() {
  RootRect->SetAnchoredPosition({-RootRect->Area().Width, RootRect->AnchoredPosition().Y});
  SetCollapsed(true);
}

void DailyQuestView::SetCollapsed(bool collapsed) {
  Collapsed = collapsed;
  ImageArrow->Owner().SetLocalScale({collapsed ? 1.0f : -1.0f, 1, 1});
}

}  // namespace ui::quests
