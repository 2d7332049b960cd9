#pragma once

#include "core/settings/DiaryQuestVo.h"
#include "ecs/model/QuestProgress.h"
#include "engine/streams/Subject.h"

namespace quests {

// What has completed a task: an advert, or what the player did. Only daily quests offer adverts.
ENUM(EDailyQuestCompleteType, VideoAd = 0, Progress = 1)

// Counts what a task of the diary asks for, or a daily quest.
class IQuestCondition {
 public:
  virtual ~IQuestCondition() = default;
  virtual core::settings::EQuestConditionType Type() const = 0;
  virtual ecs::QuestProgress GetProgress() const = 0;
  virtual bool Completed() const = 0;
  virtual void Complete(EDailyQuestCompleteType how) = 0;  // at once, whatever is still to be done

  virtual const engine::streams::Subject<ecs::QuestProgress>& UpdateQuestProgress() const = 0;
  // Fires after the last progress.
  virtual const engine::streams::Subject<EDailyQuestCompleteType>& OnComplete() const = 0;
};

}  // namespace quests
