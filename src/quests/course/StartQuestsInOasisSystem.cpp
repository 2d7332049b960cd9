/*
 * Starts the quests that belong to an oasis. The request gives the oasis by uid, its name is
 * matched against the location name of each quest's builder, and a StartQuest request is sent for
 * each match that waits. StartQuestSystem does the actual start.
 */
#include "quests/course/StartQuestsInOasisSystem.h"

#include "ecs/model/QuestMatcher.h"
#include "ecs/model/common/IdLong.h"
#include "ecs/model/game/Name.h"
#include "ecs/model/quest/QuestBuilder.h"
#include "ecs/model/quest/QuestStatus.h"
#include "ecs/model/quest/StartQuest.h"
#include "quests/IQuestBuilder.h"

namespace quests {

using ecs::QuestMatcher;

StartQuestsInOasisSystem::StartQuestsInOasisSystem(ecs::QuestContext& quest, ecs::GameContext& game)
    : RequestSystem(quest, QuestMatcher::StartQuestsInOasis()),
      _quest(quest),
      _game(game),
      _quests(quest.GetGroup(QuestMatcher::AllOf(QuestMatcher::Quest()).NoneOf(QuestMatcher::Destroyed()))) {}

// An oasis that is not found starts nothing.
void StartQuestsInOasisSystem::CarryOut(const Request& request) {
  if (const ecs::GameEntity* oasis = _game.GetEntityWithUid(request.OasisUid))
    StartQuests(oasis->name().Value);
}

void StartQuestsInOasisSystem::StartQuests(const std::string& locationName) {
  for (const ecs::QuestEntity& quest : _quests)
    if (quest.questBuilder().Value->LocationName() == locationName && WaitsForOasis(quest))
      _quest.CreateEntity().AddStartQuest(quest.idLong().Value);
}

// Created and Completed quests are not started from here. A Running quest counts only if it has
// pre-start actions: starting it again runs them now that the oasis exists, while one without such
// actions has nothing to make up for.
bool StartQuestsInOasisSystem::WaitsForOasis(const ecs::QuestEntity& quest) {
  const ecs::EQuestStatus status = quest.questStatus().Value;
  // After a new game a quest runs before its oasis is there, and what it asks for is still to be put there.
  return status == ecs::EQuestStatus::Stopped ||
         (status == ecs::EQuestStatus::Running && !quest.questBuilder().Value->PreStartActions().empty());
}

}  // namespace quests
