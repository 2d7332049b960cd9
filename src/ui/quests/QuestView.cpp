/*
 * Moves the quest panel through its life: FadeIn unfolds it with a text, EnableCheckBox ticks it
 * off, FadeOut folds it away. Folding and ticking have a tween each, so one can be stopped without
 * the other. An active check box also tells SetProgress to keep the bar hidden, whichever quest is
 * linked by then.
 */
#include "ui/quests/QuestView.h"

#include "engine/base/NumberText.h"
#include "engine/canvas/Motions.h"

namespace ui::quests {

using engine::tween::Ease;
using engine::tween::ScaleTo;
using engine::tween::Sequence;

void QuestView::Listen(ecs::QuestEntity& quest) {
  _progress = quest.SubscribeProgressListener(*this);
  // Shows the present value at once, as the listener speaks up only on later changes.
  SetProgress(quest.progress().Value);
}

// While a quest is being ticked off, the panel is linked to the next one already. Its bar waits for its text.
void QuestView::SetProgress(ecs::QuestProgress progress) {
  Slider->SetActive(progress.TotalValue != 0 && !CheckBox->Owner().IsActive());
  // A total of zero means nothing to count, and would divide by zero below. With 3 of 12 the bar
  // is filled to 0.25 and reads "3/12".
  if (progress.TotalValue == 0) return;
  ImageProgress->Amount = static_cast<float>(progress.CurrentValue) / static_cast<float>(progress.TotalValue);
  TextProgress->SetText(engine::ToText(progress.CurrentValue) + "/" + engine::ToText(progress.TotalValue));
}

void QuestView::FadeIn(const std::string& text) {
  _folding.Kill(engine::tween::Stop::AtItsEnd);
  DescriptionText->SetText(text);
  // Must come before SetProgress, which leaves the bar hidden while the box is active.
  CheckBox->Owner().SetActive(false);
  if (const ecs::QuestEntity* const quest = LinkedEntity()) SetProgress(quest->progress().Value);
  CanvasGroup->Alpha = 0;
  Root->SetLocalScale({1, 0, 1});
  Root->SetActive(true);
  Fold(1, 1, Ease::BackOut(), {});
}

void QuestView::FadeOut(std::function<void()> complete) {
  _folding.Kill(engine::tween::Stop::AtItsEnd);
  Fold(0, 0, Ease::BackIn(), [this, complete = std::move(complete)] {
    // Switched off before the callback, since that may call FadeIn for the next quest, which
    // switches the panel on again.
    Root->SetActive(false);
    if (complete) complete();
  });
}

void QuestView::Fold(float height, float alpha, Ease ease, std::function<void()> complete) {
  Sequence fold;
  fold.Join(ScaleTo(*Root, {1, height, 1}, FadeDuration).With(ease))
      .Join(FadeTo(*CanvasGroup, alpha, FadeDuration))
      .OnComplete(std::move(complete));
  _folding = _tweens.Play(fold);
}

void QuestView::EnableCheckBox(std::function<void()> complete) {
  engine::scene::Object& box = CheckBox->Owner();
  box.SetActive(true);
  Slider->SetActive(false);  // it does not count the last step
  box.SetLocalScale({0.2f, 0.2f, 0.2f});
  Sequence tick;
  // The callback comes after 0.25 + 0.25 + 1 = 1.5 seconds.
  tick.Append(ScaleTo(box, {2, 2, 2}, 0.25f))
      .Append(ScaleTo(box, {1, 1, 1}, 0.25f))
      .Wait(1)
      .OnComplete(std::move(complete));
  _ticking.Kill();
  _ticking = _tweens.Play(tick);
}

}  // namespace ui::quests
