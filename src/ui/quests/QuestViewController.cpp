/*
 * Decides when the quest panel may change its text. A new quest is linked at once, but while the
 * last one is being ticked off its description waits in _fadeInMessage, and OnTicked shows it once
 * the panel has folded away. Outside that time, Show and Hide act on the panel directly.
 */
#include "ui/quests/QuestViewController.h"

#include "ecs/model/quest/QuestBuilder.h"
#include "quests/IQuestBuilder.h"
#include "quests/MissionSignals.h"

namespace ui::quests {

void QuestViewController::Initialize() {
  View.CanvasGroup->Alpha = 0;
  _heard.Add(_signals.On<signals::SignalShowQuest>(
      [this](const auto& shown) { shown.Quest ? Show(*shown.Quest) : Hide(); }));
  _heard.Add(_signals.On<signals::SignalTickOffQuest>([this](const auto& done) { Complete(*done.Quest); }));
}

void QuestViewController::Show(ecs::QuestEntity& quest) {
  if (View.IsLinkedTo(quest)) return;  // it need not unfold again
  View.LinkTo(quest);
  _fadeInMessage = quest.questBuilder().Value->Description();
  // The text is taken out before FadeIn runs, so a fold callback that comes later finds nothing to
  // show twice.
  if (!_checkboxProcessing) View.FadeIn(std::exchange(_fadeInMessage, {}));
}

void QuestViewController::Hide() {
  _fadeInMessage.clear();
  View.Unlink();
  if (!_checkboxProcessing) View.FadeOut();
}

void QuestViewController::Complete(const ecs::QuestEntity& quest) {
  // Only the linked quest can be ticked off.
  if (!View.IsLinkedTo(quest)) return;
  View.Unlink();
  // Its turn had not come yet, so there is nothing of it to tick off.
  if (!std::exchange(_fadeInMessage, {}).empty()) return;
  _checkboxProcessing = true;
  View.EnableCheckBox([this] { OnTicked(); });
}

void QuestViewController::OnTicked() {
  _checkboxProcessing = false;
  View.FadeOut([this] {
    if (!_fadeInMessage.empty()) View.FadeIn(std::exchange(_fadeInMessage, {}));
  });
}

}  // namespace ui::quests
