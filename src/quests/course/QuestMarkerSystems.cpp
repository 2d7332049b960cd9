/*
 * Keeps the Marked component in step with what running quests ask for. A request names a quest by
 * uid and either refreshes its marks or takes them away; a second, reactive system sends such a
 * request when a newly linked object fits a running quest. The quest id inside the marker info
 * tells whose mark it is, and a thing holds one mark at a time.
 */
#include "quests/course/QuestMarkerSystems.h"

#include <algorithm>

#include "ecs/model/GameMatcher.h"
#include "ecs/model/QuestMatcher.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/game/Marked.h"
#include "ecs/model/quest/QuestBuilder.h"
#include "quests/IQuestBuilder.h"
#include "quests/QuestExtensions.h"

namespace quests {

using ecs::GameEntity;

SetMarkerToAllQuestItemsSystem::SetMarkerToAllQuestItemsSystem(ecs::QuestContext& quest,
                                                               ecs::GameContext& game)
    : RequestSystem(quest, ecs::QuestMatcher::SetMarkerToAllQuestItems()),
      _quest(quest),
      _marked(game.GetGroup(ecs::GameMatcher::Marked())) {}

void SetMarkerToAllQuestItemsSystem::CarryOut(const Request& request) {
  const ecs::QuestEntity* const quest = _quest.GetEntityWithUid(request.QuestUid);
  if (!quest) return;
  IQuestBuilder& builder = *quest->questBuilder().Value;
  if (request.Marked) return Mark(builder);
  // With nothing excepted, each mark that carries this quest's id goes.
  Unmark(builder, {});
  // What it shared with the quest of another mission has that one's mark now.
  for (const ecs::QuestEntity* other : GetRunningQuests(_quest)) Mark(*other->questBuilder().Value);
}

// Can be repeated at will: marks on things no longer asked for go, marks still wanted stay
// untouched. A thing that carries another quest's id is left to that quest. If quests 3 and 5
// share a thing marked for 3, it passes to 5 only when 3 is unmarked and the running quests are
// marked again.
void SetMarkerToAllQuestItemsSystem::Mark(IQuestBuilder& builder) {
  const std::vector<GameEntity*> items = builder.GetAllQuestItems();
  Unmark(builder, items);
  for (GameEntity* item : items)
    if (!item->hasMarked() || !item->marked().Info.QuestId) item->ReplaceMarked(builder.MarkerInfo());
}

void SetMarkerToAllQuestItemsSystem::Unmark(const IQuestBuilder& builder,
                                            const std::vector<GameEntity*>& except) {
  for (GameEntity& item : _marked)
    if (item.marked().Info.QuestId == builder.Id() && !std::ranges::count(except, &item)) item.RemoveMarked();
}

AddNewObjectToCurrentQuestMarkersSystem::AddNewObjectToCurrentQuestMarkersSystem(ecs::GameContext& game,
                                                                                 ecs::QuestContext& quest)
    : ReactiveSystem(game, {ecs::GameMatcher::Link().Added()}), _quest(quest) {}

void AddNewObjectToCurrentQuestMarkersSystem::React(engine::entities::EntitySpan<GameEntity> entities) {
  for (const ecs::QuestEntity* quest : GetRunningQuests(_quest)) {
    IQuestBuilder& builder = *quest->questBuilder().Value;
    const ecs::EntitySet<GameEntity> candidates = builder.GetGroupForQuestItems();
    // One fitting object is enough, since the request makes Mark go through the quest's whole
    // list; ten new objects still give one request per quest.
    if (std::ranges::any_of(entities, [&](const GameEntity& entity) {
          return candidates.Contains(entity) && builder.VerifyQuestItem(entity);
        }))
      _quest.CreateEntity().AddSetMarkerToAllQuestItems(quest->uid().Value, true);
  }
}

}  // namespace quests
