#pragma once

namespace ecs {
class QuestEntity;
}

namespace ui::quests {

// Where the player reads what he has to do.
class IQuestViewController {
 public:
  virtual ~IQuestViewController() = default;
  virtual void Show(ecs::QuestEntity& quest) = 0;
  virtual void Hide() = 0;
  virtual void Complete() = 0;  // ticks it off, and goes then
};

}  // namespace ui::quests
