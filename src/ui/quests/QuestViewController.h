#pragma once

#include <cstdint>
#include <string>

#include "ecs/model/QuestContext.h"
#include "engine/compose/Driven.h"
#include "engine/compose/SignalBus.h"
#include "engine/streams/Subscriptions.h"
#include "ui/framework/UiController.h"
#include "ui/quests/QuestView.h"

namespace ui::quests {

// Where the player reads what he has to do. Of several quests it shows the one that SignalShowQuest named
// last, also while its oasis is away, and says nothing of the others. While a quest is being ticked off, the
// next one waits for its turn.
class QuestViewController : public UiController<QuestView>, public engine::compose::IInitializable {
 public:
  QuestViewController(QuestView& view, engine::compose::SignalBus& signals, ecs::QuestContext& quests)
      : UiController(view), _signals(signals), _quests(quests) {}

  void Initialize() override;

  void Show(ecs::QuestEntity& quest);
  void Hide(const ecs::QuestEntity& quest);      // makes room for another
  void Complete(const ecs::QuestEntity& quest);  // ticks it off, and goes then

 private:
  void OnTicked();

  engine::compose::SignalBus& _signals;
  ecs::QuestContext& _quests;
  engine::streams::Subscriptions _heard;
  std::int64_t _shownId = 0;  // also while it is being ticked off
  bool _checkboxProcessing = false;
  std::string _fadeInMessage;
};

}  // namespace ui::quests
