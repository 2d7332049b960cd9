/*
 * Gives each quest that runs or is stopped a pair, the oases still to come and then the metres,
 * and picks the smallest. Pairs compare their first number first, so metres decide only between
 * quests with equally many oases to go. An oasis within reach has 0 there and so comes before one
 * that is next in the queue, which has 1.
 */
#include "quests/QuestToDo.h"

#include <algorithm>

#include "core/settings/IOasisBase.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/MatchContext.h"
#include "ecs/model/QuestContext.h"
#include "ecs/model/QuestMatcher.h"
#include "ecs/model/match/OasisSpawnIndex.h"
#include "ecs/model/quest/QuestBuilder.h"
#include "ecs/model/quest/QuestStatus.h"
#include "game/GameExtensions.h"
#include "quests/IQuestBuilder.h"
#include "quests/builders/QuestUtils.h"

namespace quests {

using ecs::EQuestStatus;

ecs::QuestEntity* QuestToDo::Find() const {
  ecs::QuestEntity* soonest = nullptr;
  std::pair<int, float> shortest;
  for (ecs::QuestEntity& quest : _quests.GetGroup(ecs::QuestMatcher::Quest())) {
    const EQuestStatus status = quest.questStatus().Value;
    if (quest.isDestroyed() || (status != EQuestStatus::Running && status != EQuestStatus::Stopped)) continue;
    const auto way = WayTo(quest.questBuilder().Value->LocationName());
    // The test for soonest must come first: shortest starts as 0 and 0, which no way falls below,
    // so nothing would ever be picked. On a tie the quest found earlier stays.
    if (soonest && way >= shortest) continue;
    soonest = &quest;
    shortest = way;
  }
  return soonest;
}

std::pair<int, float> QuestToDo::WayTo(const std::string& locationName) const {
  // The balloon stays at the world's origin, since the ground moves instead, towards greater z. What has gone
  // by farther than the player may walk is as good as away.
  if (const ecs::GameEntity* const oasis = GetOasisByName(_game, locationName)) {
    const engine::Vector3 place = game::GetPosition(*oasis);
    if (place.Z <= game::GetWalkingDistance(_match)) return {0, place.Length()};
  }
  const std::vector<std::string>& queue = _oases.OasisSpawnQueue();
  const auto count = static_cast<int>(queue.size());
  const auto place = static_cast<int>(std::ranges::find(queue, locationName) - queue.begin());
  const int next = _match.hasOasisSpawnIndex() ? _match.oasisSpawnIndex().Value : 0;
  // An oasis whose turn is past waits for the next round. With 5 names and next at 3, index 3
  // gives 1, index 4 gives 2, and index 1 gives 1 + 5 - 3 + 1 = 4.
  return {place < next ? place + count - next + 1 : place - next + 1, 0};
}

}  // namespace quests
