/*
 * Checks the contexts, each a separate store of entities with its own kinds of components.
 * Entities are found by keys such as a Uid, a container or a tile, and these indexes have to
 * follow each change of a component. Unique components belong to the context, which makes and
 * removes the entity that carries them. Matchers are shared by the whole process, while entities
 * and groups belong to one Contexts object.
 */
#include "ecs/model/Contexts.h"

#include <gmock/gmock.h>

#include "ecs/model/ActionContext.h"
#include "ecs/model/ActionMatcher.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/GameMatcher.h"
#include "ecs/model/InputContext.h"
#include "ecs/model/MarkerContext.h"
#include "ecs/model/MissionContext.h"
#include "ecs/model/QuestContext.h"
#include "ecs/model/action/ConsumeItem.h"
#include "ecs/model/action/LookTo.h"
#include "ecs/model/common/Destroyed.h"
#include "ecs/model/game/Count.h"
#include "ecs/model/game/GameMode.h"
#include "ecs/model/game/Health.h"
#include "ecs/model/game/InContainer.h"
#include "ecs/model/game/InteractInfo.h"
#include "ecs/model/game/ObjectType.h"
#include "ecs/model/game/TilePosition.h"
#include "ecs/model/game/Uid.h"
#include "ecs/model/input/MoveVelocity.h"
#include "ecs/model/marker/Offset.h"
#include "ecs/model/marker/Owner.h"
#include "ecs/model/quest/InMission.h"
#include "engine/entities/EntityError.h"

namespace ecs {
namespace {

using engine::entities::EntityError;

struct ContextsTest : testing::Test {
  Contexts Root;
  // Refers into Root and is used after Root.Reset, so a reset must empty the context and not
  // replace it.
  GameContext& Game = Root.game();
};

TEST_F(ContextsTest, KnowTheirNamesAndTheNumbersOfTheirKinds) {
  std::string names;
  for (const engine::entities::Context* context : Root.allContexts())
    names += std::string(context->Name()) + " ";
  EXPECT_EQ(names, "Action Game Input Marker Match Mission Quest Signal Tutorial ");
  // The numbers are the places in the tables of names and types, so a kind inserted in the wrong
  // place shows up here.
  EXPECT_EQ(GameComponentsLookup::BTreeListener, 8);
  EXPECT_EQ(GameComponentsLookup::componentNames[168], "EquippableListener");
  EXPECT_EQ(GameComponentsLookup::componentTypes[76], "Ecs.Game.Components.Interact.CanBeInteracted");
  EXPECT_EQ(ActionComponentsLookup::InteractingWithItem, 48);
}

TEST_F(ContextsTest, FindEntitiesByTheirKeys) {
  GameEntity& chest = Game.CreateEntity();
  GameEntity& apple = Game.CreateEntity();
  chest.AddUid(Uid(0));
  apple.AddInContainer(Uid(0));
  EXPECT_EQ(Game.GetEntityWithUid(Uid(0)), &chest);
  // A Uid belongs to one entity at most. The refused call must not leave a half-added component
  // behind, as the next line checks.
  EXPECT_THROW(apple.AddUid(Uid(0)), EntityError);
  EXPECT_FALSE(apple.hasUid());
  EXPECT_EQ(Game.GetEntitiesWithInContainer(Uid(0)).Single(), &apple);
  // Replacing the value moves the apple from key 0 to key 7 in the index.
  apple.ReplaceInContainer(Uid(7));
  EXPECT_TRUE(Game.GetEntitiesWithInContainer(Uid(0)).IsEmpty());
  EXPECT_EQ(Game.GetEntitiesWithInContainer(Uid(7)).Single(), &apple);
  chest.Destroy();
  EXPECT_EQ(Game.GetEntityWithUid(Uid(0)), nullptr);

  apple.AddTilePosition(engine::Vector3Int{-1, 0, 2});
  EXPECT_EQ(Game.GetEntityWithTilePosition({-1, 0, 2}), &apple);
  // The same numbers on other axes are another tile.
  EXPECT_EQ(Game.GetEntityWithTilePosition({2, 0, -1}), nullptr);

  MarkerEntity& marker = Root.marker().CreateEntity();
  marker.AddOwner(Uid(7));
  EXPECT_EQ(Root.marker().GetEntitiesWithOwner(Uid(7)).Single(), &marker);
  QuestEntity& quest = Root.quest().CreateEntity();
  quest.AddInMission(Uid(3));
  EXPECT_EQ(Root.quest().GetEntitiesWithInMission(Uid(3)).Single(), &quest);
  EXPECT_EQ(Root.mission().GetEntityWithUid(Uid(3)), nullptr);
}

TEST_F(ContextsTest, EntitiesSayInTheLogWhatTheyAre) {
  GameEntity& apple = Game.CreateEntity();
  apple.AddUid(Uid(42));
  apple.AddObjectType(ObjectType::Apple);
  apple.AddHealth(2.5f);
  apple.isDestroyed(true);
  // A list of listeners is a component too, but the text of the entity leaves it out.
  struct : game::ICountListener {
    void OnCount(GameEntity&, int) override {}
  } listener;
  apple.AddCountListener(listener);
  // Flags stand with their name alone and the others with their value. The order is not that of
  // adding: the Uid came first and stands third.
  EXPECT_EQ(apple.ToString(), "Game #0 (IsDestroyed, ObjectType: Apple, Uid #42, Health: 2.5)");

  MarkerEntity& marker = Root.marker().CreateEntity();
  marker.isFront(true);
  marker.AddOffset(85);
  EXPECT_EQ(marker.ToString(), "Marker #0 (IsFront, Offset: 85)");
}

TEST_F(ContextsTest, HaveAtMostOneOfAUniqueFlag) {
  Game.isGamePaused(true);
  // Setting the flag again keeps the one entity. Clearing it removes that entity, and clearing it
  // twice does no harm.
  Game.isGamePaused(true);
  EXPECT_EQ(Game.Count(), 1);
  EXPECT_TRUE(Game.gamePausedEntity()->isGamePaused());
  Game.isGamePaused(false);
  Game.isGamePaused(false);
  EXPECT_EQ(Game.Count(), 0);

  Game.CreateEntity().isPlayer(true);
  // Setting the flag on entities directly lets a second one pass; the error comes when the context
  // is asked for the only one.
  Game.CreateEntity().isPlayer(true);  // only the context watches over it
  EXPECT_THROW(Game.playerEntity(), EntityError);
}

TEST_F(ContextsTest, HaveAtMostOneOfAUniqueValue) {
  EXPECT_THROW(Game.gameMode(), EntityError);
  Game.SetGameMode(GameMode::Placement);
  try {
    // Set refuses to overwrite, and the first mode stays. Replace, used further down, makes the
    // entity if there is none and otherwise changes the one there is.
    Game.SetGameMode(GameMode::Game);
    ADD_FAILURE() << "a second one was set";
  } catch (const EntityError& error) {
    EXPECT_STREQ(error.what(),
                 "Could not set GameMode!\n"
                 "Game already has an entity with Ecs.Game.Components.Flags.Unique.GameModeComponent!\n"
                 "You should check if the context already has a gameModeEntity before setting it or use "
                 "context.ReplaceGameMode().");
  }
  EXPECT_EQ(Game.Count(), 1);
  EXPECT_EQ(Game.gameMode().Value, GameMode::Placement);

  Root.action().ReplaceLookTo(Uid(1), engine::Vector3{});
  Root.action().ReplaceLookTo(Uid(2), engine::Vector3{});
  EXPECT_EQ(Root.action().lookTo().TargetUid, Uid(2));
  EXPECT_EQ(Root.action().Count(), 1);
  // The entity goes along with its unique component, so the count falls to 0.
  Root.action().RemoveLookTo();
  EXPECT_FALSE(Root.action().hasLookTo());
  EXPECT_EQ(Root.action().Count(), 0);
}

TEST_F(ContextsTest, HandOutPlainValuesAsCopies) {
  Root.input().SetMoveVelocity(engine::Vector3{1, 0, 0});
  // The reference prolongs the life of a returned copy. If the getter gave a reference into the
  // entity, the 2 set below would show through it.
  const auto& kept = Root.input().moveVelocity();
  Root.input().ReplaceMoveVelocity(engine::Vector3{2, 0, 0});
  EXPECT_EQ(kept.Value.X, 1);
  ActionEntity& request = Root.action().CreateEntity();
  request.AddConsumeItem(Uid(1), Uid(2));
  EXPECT_EQ(request.consumeItem().ItemUid, Uid(2));
}

TEST_F(ContextsTest, ShareTheirMatchers) {
  EXPECT_EQ(&GameMatcher::Player(), &GameMatcher::Player());
  EXPECT_EQ(GameMatcher::AllOf(GameMatcher::Player(), GameComponentsLookup::Health)
                .NoneOf(GameMatcher::Destroyed())
                .ToString(),
            "AllOf(Player, Health).NoneOf(Destroyed)");
  // A matcher that already combines two kinds cannot be a part of another one.
  EXPECT_THROW(GameMatcher::AnyOf(GameMatcher::AllOf(GameMatcher::Player(), GameMatcher::Health())),
               EntityError);
}

TEST_F(ContextsTest, StartCleanInTheSameProcess) {
  Game.CreateEntity().AddHealth(5);
  Root.Reset();
  // Without the reset this would be the second entity, with index 1.
  EXPECT_EQ(Game.CreateEntity().CreationIndex(), 0u);
  Contexts other;
  EXPECT_EQ(other.game().Count(), 0);
  EXPECT_EQ(other.game().GetGroup(GameMatcher::Health()).Count(), 0);
}

// Code for several contexts can ask for what they have in common.
template <IUidEntity E>
Uid UidOf(const E& entity) {
  return entity.uid().Value;
}
// Checked by the compiler: a template limited to IUidEntity takes quests and rejects actions,
// which have no Uid.
static_assert(IUidEntity<QuestEntity> && !IUidEntity<ActionEntity> && IDestroyedEntity<ActionEntity>);

TEST_F(ContextsTest, HaveTheSameFunctionsForSharedComponents) {
  QuestEntity& quest = Root.quest().CreateEntity();
  quest.AddUid(Uid(4));
  EXPECT_EQ(UidOf(quest), Uid(4));
}

}  // namespace
}  // namespace ecs
