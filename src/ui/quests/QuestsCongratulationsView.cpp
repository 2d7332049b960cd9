#include "ui/quests/QuestsCongratulationsView.h"

#include "engine/base/NumberText.h"
#include "engine/canvas/Motions.h"
#include "engine/canvas/Rectangle.h"

namespace ui::quests {

using engine::tween::Ease;

void QuestsCongratulationsView::ShowMessage(int quantity, float seconds) {
  const std::string points = engine::ToText(quantity);
  TextCongratulation->SetText("YOU HAVE RECEIVED " + points + " POINTS\n FOR COMPLETING FOR QUEST !!!");
  TextQuantity->SetText("+" + points);
  engine::tween::Sequence stay;
  stay.Append(FadeTo(*CanvasGroup, 1, FadeSeconds).With(Ease::BackOut()))
      .Insert(FadeSeconds + seconds, FadeTo(*CanvasGroup, 0, FadeSeconds).With(Ease::BackIn()));
  _tweens.Play(stay);
}

// Windows leave it a strip at the top of the screen. In the game there are notices.
void QuestsCongratulationsView::StandAboveWindows(bool isCovered) {
  auto& place = *Owner().Get<engine::canvas::Rectangle>();
  place.SetAnchoredPosition(isCovered ? engine::Vector2{0, -4} : place.Start);
}

}  // namespace ui::quests
