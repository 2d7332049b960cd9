#include "quests/course/QuestMarkerSystems.h"

#include "ecs/model/GameMatcher.h"
#include "ecs/model/QuestMatcher.h"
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
  if (request.Marked) {
    for (GameEntity* item : builder.GetAllQuestItems()) item->ReplaceMarked(builder.MarkerInfo());
  } else {
    for (GameEntity& item : _marked)
      if (item.marked().Info.QuestId == builder.Id()) item.RemoveMarked();
  }
}

AddNewObjectToCurrentQuestMarkersSystem::AddNewObjectToCurrentQuestMarkersSystem(ecs::GameContext& game,
                                                                                 ecs::QuestContext& quest)
    : ReactiveSystem(game, {ecs::GameMatcher::Link().Added()}), _quest(quest) {}

void AddNewObjectToCurrentQuestMarkersSystem::React(engine::entities::EntitySpan<GameEntity> entities) {
  const ecs::QuestEntity* const quest = GetFirstRunningQuest(_quest);
  if (!quest) return;
  IQuestBuilder& builder = *quest->questBuilder().Value;
  const ecs::EntitySet<GameEntity> candidates = builder.GetGroupForQuestItems();
  for (GameEntity& entity : entities)
    if (!entity.hasMarked() && candidates.Contains(entity) && builder.VerifyQuestItem(entity))
      entity.AddMarked(builder.MarkerInfo());
}

}  // namespace quests
