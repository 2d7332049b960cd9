#include "quests/builders/CollectLootQb.h"

#include "ecs/model/GameMatcher.h"
#include "ecs/model/game/ObjectType.h"
#include "quests/builders/ItemConditions.h"
#include "quests/builders/QuestUtils.h"

namespace quests {

using ecs::GameMatcher;

std::shared_ptr<IGameQuestCondition> CollectLootQb::BuildCompleteCondition() {
  return std::make_shared<ObtainItemCondition>(World, ecs::ItemToContainerSource::Loot,
                                               Quest.CollectLootQb->Type);
}

ecs::EntitySet<ecs::GameEntity> CollectLootQb::GetGroupForQuestItems() {
  // What is in a bag or a crate has no object.
  return World.Game.GetGroup(
      GameMatcher::AllOf(GameMatcher::ObjectType(), GameMatcher::Link()).NoneOf(GameMatcher::Destroyed()));
}

bool CollectLootQb::VerifyQuestItem(const ecs::GameEntity& entity) {
  return entity.objectType().Value == Quest.CollectLootQb->Type;
}

std::vector<ecs::GameEntity*> CollectLootQb::GetAllQuestItems() {
  return GetFirstNEntitiesByObjectType(GetGroupForQuestItems(), Quest.CollectLootQb->Count,
                                       Quest.CollectLootQb->Type);
}

}  // namespace quests
