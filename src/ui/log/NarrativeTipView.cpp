/*
 * Unfolds a tip, ticks it off and folds it away again. FadeIn and FadeOut run two tweens side by
 * side, one for the scale of the root and one for the alpha of the group. Both call ResetAnimation
 * first, so that an earlier pair does not go on writing the same values.
 */
#include "ui/log/NarrativeTipView.h"

#include "engine/canvas/Motions.h"

namespace ui::log {

using engine::Vector3;
using engine::tween::Ease;
using engine::tween::ScaleTo;

namespace {

// Height zero at full width, so the tip opens and closes vertically.
constexpr Vector3 Closed = {1, 0, 1};

}  // namespace

void NarrativeTipView::FadeIn(const std::string& text) {
  ResetAnimation();
  TutorialText->SetText(text);
  // Hides the tick of the previous tip until EnableCheckBox is called.
  CheckBox->SetActive(false);
  CanvasGroup->Alpha = 0;
  TutorialRoot->SetLocalScale(Closed);
  // Activated only after scale and alpha are at their start, or the tip could appear at its old
  // size for a moment.
  TutorialRoot->SetActive(true);
  _tweens.Play(ScaleTo(*TutorialRoot, Vector3::One(), FadeDuration).With(Ease::BackOut()));
  _tweens.Play(FadeTo(*CanvasGroup, 1, FadeDuration));
}

void NarrativeTipView::FadeOut(Action complete) {
  ResetAnimation();
  _tweens.Play(ScaleTo(*TutorialRoot, Closed, FadeDuration).With(Ease::BackIn()));
  _tweens.Play(FadeTo(*CanvasGroup, 0, FadeDuration).OnComplete([this, complete = std::move(complete)] {
    // Switched off before the callback, so that a callback which calls FadeIn for the next tip
    // does not have it hidden again.
    TutorialRoot->SetActive(false);
    if (complete) complete();
  }));
}

void NarrativeTipView::EnableCheckBox(Action complete) {
  CheckBox->SetActive(true);
  // The tick grows from 0.2 to 2 and shrinks to 1 in half a second; after one more second, 1.5 s
  // in all, complete is called.
  CheckBox->SetLocalScale(Vector3::One() * 0.2f);
  engine::tween::Sequence tick;
  tick.Append(ScaleTo(*CheckBox, Vector3::One() * 2, 0.25f))
      .Append(ScaleTo(*CheckBox, Vector3::One(), 0.25f))
      .Wait(1)
      .OnComplete(std::move(complete));
  _tweens.Play(tick);
}

void NarrativeTipView::ResetAnimation() {
  _tweens.Kill(*TutorialRoot, engine::tween::Stop::AtItsEnd);
  _tweens.Kill(*CanvasGroup, engine::tween::Stop::AtItsEnd);
}

}  // namespace ui::log
