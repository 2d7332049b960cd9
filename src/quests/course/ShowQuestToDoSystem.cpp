#include "quests/course/ShowQuestToDoSystem.h"

#include "ecs/model/QuestMatcher.h"
#include "ecs/model/common/Uid.h"
#include "quests/MissionSignals.h"

namespace quests {

using ecs::QuestMatcher;

ShowQuestToDoSystem::ShowQuestToDoSystem(ecs::QuestContext& quest, const QuestToDo& toDo,
                                         engine::compose::SignalBus& signals)
    : _toDo(toDo),
      _signals(signals),
      _changes(quest.GetGroup(QuestMatcher::AnyOf(QuestMatcher::StartQuest(), QuestMatcher::CompleteQuest())
                                  .NoneOf(QuestMatcher::Destroyed()))) {}

void ShowQuestToDoSystem::Execute() {
  // In the next frame one is ticked off, or the one that follows it starts. Until then the old one stays.
  if (!_changes.IsEmpty()) return;
  ecs::QuestEntity* const quest = _toDo.Find();
  const ecs::Uid uid = quest ? quest->uid().Value : ecs::Uid::Empty;
  if (uid == _shown) return;
  _shown = uid;
  _signals.Fire(signals::SignalShowQuest{quest});
}

}  // namespace quests
