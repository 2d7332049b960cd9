/*
 * Holds the count, the target and the finished flag of one task, and reports changes through two
 * streams. Progress moves step by step with the signals heard, or in one leap when Complete is
 * called from outside.
 */
#pragma once

#include "engine/compose/SignalBus.h"
#include "quests/IQuestCondition.h"
#include "quests/diary/IConditionParamsPersistence.h"

namespace quests {

// Counts the events that a task asks for. Each step is stored.
class QuestCondition : public IQuestCondition {
 public:
  // The persistence is kept by reference and must outlive this object. The bus is used here just
  // to subscribe.
  QuestCondition(const core::settings::DiaryQuestVo& quest, bool isCompleted,
                 IConditionParamsPersistence& persistence, engine::compose::SignalBus& signals);

  core::settings::EQuestConditionType Type() const override { return _type; }
  ecs::QuestProgress GetProgress() const override { return {_count.Value, _target}; }
  bool Completed() const override { return _isCompleted; }
  void Complete(EDailyQuestCompleteType how) override;
  const engine::streams::Subject<ecs::QuestProgress>& UpdateQuestProgress() const override {
    return _progress;
  }
  const engine::streams::Subject<EDailyQuestCompleteType>& OnComplete() const override { return _completed; }

 private:
  engine::Subscription Listen(const core::settings::ConditionSettings& wanted,
                              engine::compose::SignalBus& signals);
  void Count(int added);
  void CountOnce(int uid);

  const int _questIndex;
  const core::settings::EQuestConditionType _type;
  const int _target;
  IConditionParamsPersistence& _persistence;
  // Value is the progress. Counted lists the uids that CountOnce must not count again.
  QuestCount _count;
  bool _isCompleted;
  engine::streams::Subject<ecs::QuestProgress> _progress;
  engine::streams::Subject<EDailyQuestCompleteType> _completed;
  // Declared last and so destroyed first, while the count and the streams that its handlers use
  // still exist. Stays empty for a task that was finished from the start.
  engine::Subscription _heard;
};

}  // namespace quests
