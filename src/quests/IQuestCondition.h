#pragma once

#include "core/settings/DiaryQuestVo.h"
#include "ecs/model/QuestProgress.h"
#include "engine/streams/Subject.h"

namespace quests {

// Counts what a task of the diary asks for.
class IQuestCondition {
 public:
  virtual ~IQuestCondition() = default;
  virtual core::settings::EQuestConditionType Type() const = 0;
  virtual ecs::QuestProgress GetProgress() const = 0;
  virtual bool Completed() const = 0;
  virtual void Complete() = 0;  // at once, whatever is still to be done

  virtual const engine::streams::Subject<ecs::QuestProgress>& UpdateQuestProgress() const = 0;
  virtual const engine::streams::Subject<>& OnComplete() const = 0;  // after the last progress
};

}  // namespace quests
