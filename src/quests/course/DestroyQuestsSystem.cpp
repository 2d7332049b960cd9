/*
 * Ends the quests of one mission on request: asks for their things to be unmarked, clears their
 * complete conditions and flags them as destroyed. Their status is not touched, and
 * SetQuestStatusSystem passes over destroyed quests, so nothing is stored on this path.
 */
#include "quests/course/DestroyQuestsSystem.h"

#include "ecs/model/QuestMatcher.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/quest/CompleteCondition.h"
#include "ecs/model/quest/SetMarkerToAllQuestItems.h"
#include "quests/IGameQuestCondition.h"
#include "quests/MissionExtensions.h"

namespace quests {

DestroyQuestsSystem::DestroyQuestsSystem(ecs::QuestContext& quest, ecs::MissionContext& mission)
    : RequestSystem(quest, ecs::QuestMatcher::DestroyQuests()), _quest(quest), _mission(mission) {}

void DestroyQuestsSystem::CarryOut(const Request& request) {
  const ecs::MissionEntity* const mission = GetMissionById(_mission, request.MissionId);
  // A mission that cannot be found makes the request a no-op.
  if (!mission) return;
  for (ecs::QuestEntity& quest : _quest.GetEntitiesWithInMission(mission->uid().Value)) {
    _quest.CreateEntity().AddSetMarkerToAllQuestItems(quest.uid().Value, false);
    quest.completeCondition().Value->Clear();
    quest.isDestroyed(true);
  }
}

}  // namespace quests
