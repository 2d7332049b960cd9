#pragma once

#include <string>

#include "engine/compose/Driven.h"
#include "ui/framework/UiController.h"
#include "ui/quests/IQuestViewController.h"
#include "ui/quests/QuestView.h"

namespace ui::quests {

// While a quest is being ticked off, the next one waits for its turn.
class QuestViewController : public UiController<QuestView>,
                            public IQuestViewController,
                            public engine::compose::IInitializable {
 public:
  using UiController::UiController;

  void Initialize() override { View.CanvasGroup->Alpha = 0; }

  void Show(ecs::QuestEntity& quest) override;
  void Hide() override;
  void Complete() override;

 private:
  void OnTicked();

  bool _checkboxProcessing = false;
  std::string _fadeInMessage;
};

}  // namespace ui::quests
