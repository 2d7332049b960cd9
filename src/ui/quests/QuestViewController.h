#pragma once

#include <string>

#include "ecs/model/QuestContext.h"
#include "engine/compose/Driven.h"
#include "engine/compose/SignalBus.h"
#include "engine/streams/Subscriptions.h"
#include "ui/framework/UiController.h"
#include "ui/quests/QuestView.h"

namespace ui::quests {

// Where the player reads what he has to do: the quest that SignalShowQuest named last, also while its oasis
// is away. While a quest is being ticked off, the next one waits for its turn.
class QuestViewController : public UiController<QuestView>, public engine::compose::IInitializable {
 public:
  QuestViewController(QuestView& view, engine::compose::SignalBus& signals)
      : UiController(view), _signals(signals) {}

  void Initialize() override;

  void Show(ecs::QuestEntity& quest);
  void Hide();
  void Complete(const ecs::QuestEntity& quest);  // ticks it off, and goes then

 private:
  void OnTicked();

  engine::compose::SignalBus& _signals;
  engine::streams::Subscriptions _heard;
  bool _checkboxProcessing = false;
  std::string _fadeInMessage;
};

}  // namespace ui::quests
