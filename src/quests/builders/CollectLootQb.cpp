/*
 * Derives both the end of the quest and the things to be shown from the type in the settings. The
 * condition waits for loot of that type to reach the inventory, unless none is left in the oasis
 * when it is configured. The things shown start as a group of the game context, are narrowed to
 * type and oasis, and are then sorted by how well the player can get at them.
 */
#include "quests/builders/CollectLootQb.h"

#include <algorithm>
#include <utility>

#include "ecs/model/GameMatcher.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/game/ObjectType.h"
#include "game/GameExtensions.h"
#include "quests/builders/ItemConditions.h"
#include "quests/builders/QuestUtils.h"

namespace quests {

using ecs::GameMatcher;

namespace {

// The base class listens for the item. This one adds only the check that Configure makes before it
// listens.
class CollectLootCondition : public ObtainItemCondition {
 public:
  CollectLootCondition(const QuestWorld& world, ecs::ObjectType type, std::string locationName)
      : ObtainItemCondition(world, ecs::ItemToContainerSource::Loot, type),
        _type(type),
        _locationName(std::move(locationName)) {}

 private:
  // True when the player picked up all that lay there before he was asked to.
  bool AlreadyCompleted() const override {
    const ecs::GameEntity* const oasis = GetOasisByName(World.Game, _locationName);
    // While the oasis is away nothing can be said about what lies there, so the quest is not taken
    // for done.
    if (!oasis) return false;
    // A single thing of the type that is left makes it false. An oasis that never had one counts
    // as picked clean.
    for (const ecs::GameEntity& thing : World.Game.GetEntitiesWithParent(oasis->uid().Value))
      if (thing.hasObjectType() && thing.objectType().Value == _type && !thing.isDestroyed()) return false;
    return true;
  }

  const ecs::ObjectType _type;
  const std::string _locationName;
};

}  // namespace

std::shared_ptr<IGameQuestCondition> CollectLootQb::BuildCompleteCondition() {
  return std::make_shared<CollectLootCondition>(World, Quest.CollectLootQb->Type, LocationName());
}

ecs::EntitySet<ecs::GameEntity> CollectLootQb::GetGroupForQuestItems() {
  // What is in a bag or a crate has no object.
  return World.Game.GetGroup(
      GameMatcher::AllOf(GameMatcher::ObjectType(), GameMatcher::Link()).NoneOf(GameMatcher::Destroyed()));
}

// Reads the type without asking whether there is one, so the entity must have it, as those of
// GetGroupForQuestItems do.
bool CollectLootQb::VerifyQuestItem(const ecs::GameEntity& entity) {
  return entity.objectType().Value == Quest.CollectLootQb->Type;
}

std::vector<ecs::GameEntity*> CollectLootQb::GetAllQuestItems() {
  const ecs::GameEntity* const player = World.Game.playerEntity();
  if (!player) return {};
  std::vector<ecs::GameEntity*> things;
  // Others lie on the sand, so far out that the way there kills.
  for (ecs::GameEntity& thing : GetGroupForQuestItems())
    if (VerifyQuestItem(thing) && VerifyDropContainerInOasis(thing, LocationName(), World.Game))
      things.push_back(&thing);
  // False sorts before true, so a thing within walking range comes before a nearer one that is
  // not. Within each half the squared distance decides, which gives the same order as the distance
  // without a root.
  std::ranges::sort(things, {}, [this, place = game::GetPosition(*player)](const ecs::GameEntity* thing) {
    return std::pair(IsTooFarToWalk(World, *thing), (PositionOf(*thing) - place).LengthSquared());
  });
  // Cuts off the far end only: of 5 things with a Count of 3 the first 3 stay, and of 2 both.
  if (std::ssize(things) > Quest.CollectLootQb->Count) things.resize(Quest.CollectLootQb->Count);
  return things;
}

}  // namespace quests
