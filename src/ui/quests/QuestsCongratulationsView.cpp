#include "ui/quests/QuestsCongratulationsView.h"

#include "engine/base/NumberText.h"
#include "engine/canvas/Motions.h"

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

}  // namespace ui::quests
