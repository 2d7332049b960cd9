/*
 * Lays things before the player's eyes and checks what the interaction panel offers and which
 * entities are marked as interacting. A test changes an entity or the game mode and calls Aim(),
 * which runs one frame and names the result. Where a collider has to be in its new place before
 * the aim is taken, a RunFrame() comes first. Things are cubes a metre wide, so the distance that
 * counts is to the near face, half a metre short of the position.
 */
#include "ecs/model/ActionMatcher.h"
#include "ecs/model/action/EquipItem.h"
#include "ecs/model/game/ItemInHands.h"
#include "ecs/model/game/Note.h"
#include "ecs/model/game/Owner.h"
#include "ecs/model/game/Place.h"
#include "ecs/model/game/Station.h"
#include "ecs/model/game/Target.h"
#include "ecs/model/game/Transform.h"
#include "game/GameExtensions.h"
#include "game/interaction/aim/AimWorld.h"

namespace game::interaction {
namespace {

using ecs::GameEntity;
using ecs::GameMode;
using ecs::ObjectType;
using engine::Vector3;

using AimTest = AimWorld;

// The flags pile up on one entity, so each step also shows which kind wins: Note over Usable, a
// drop container over Note, Resource over that, Station over Resource, and IgnoreInteracting over
// them all.
TEST_F(AimTest, KnowsWhatCanBeDoneWithEachKindOfThing) {
  EXPECT_EQ(Aim(), "nothing");
  GameEntity& thing = Lay(ObjectType::Stone, {0, 0, 2});
  EXPECT_EQ(Aim(), "nothing");
  EXPECT_EQ(Action.GetGroup(ecs::ActionMatcher::InteractingWithItem()).Count(), 0) << "the request is gone";
  thing.isItem(true);
  EXPECT_EQ(Aim(), "Loot");
  EXPECT_TRUE(thing.isInteracting());
  thing.isUsable(true);
  EXPECT_EQ(Aim(), "Usable");
  thing.AddNote("Oasis");
  EXPECT_EQ(Aim(), "Note");
  thing.isDropContainer(true);
  EXPECT_EQ(Aim(), "Usable");
  thing.isResource(true);
  RunFrame();  // it is let go of first
  EXPECT_EQ(Aim(), "Resource!");
  thing.AddStation(ecs::StationType::Workbench);
  EXPECT_EQ(Aim(), "Station");
  thing.isIgnoreInteracting(true);
  EXPECT_EQ(Aim(), "nothing");
}

TEST_F(AimTest, LooksAtTheNearestThingInReachAndLetsGoOfTheLast) {
  // Reach is 3.5. At 4.4 the near face is at 3.9 and out of reach, at 3.8 it is at 3.3 and within.
  GameEntity& far = Lay(ObjectType::Stone, {0, 0, 4.4f});
  far.isItem(true);
  EXPECT_EQ(Aim(), "nothing");
  far.ReplacePosition(Vector3{0, 0, 3.8f});
  RunFrame();
  EXPECT_EQ(Aim(), "Loot");

  GameEntity& near = Lay(ObjectType::Apple, {0, 0, 2});
  near.isItem(true);
  EXPECT_EQ(Aim(), "Loot");
  EXPECT_TRUE(near.isInteracting());
  EXPECT_FALSE(far.isInteracting());

  // The wall fills 0.9 to 1.1 along z, in front of the apple's face at 1.5.
  Box({0, 0, 1}, {1, 1, 0.2f});
  EXPECT_EQ(Aim(), "nothing") << "behind a wall";
  EXPECT_FALSE(near.isInteracting());
}

TEST_F(AimTest, SeesSmallThingsBesideTheCrosshairAndWhatLiesBehindThemIsNoObstacle) {
  Box({0, 0, 6}, {20, 20, 1});
  // The apple's edge is 0.25 from the line of sight here and 0.35 after the move, so the tolerance
  // lies between the two. The big box begins at 5.5, behind the apple.
  GameEntity& thing = Lay(ObjectType::Apple, {0.75f, 0, 2});
  thing.isItem(true);
  EXPECT_EQ(Aim(), "Loot");
  thing.ReplacePosition(Vector3{0.85f, 0, 2});
  RunFrame();
  EXPECT_EQ(Aim(), "nothing");
}

TEST_F(AimTest, TakesWhatIsUnderTheCrosshairBeforeWhatIsBesideIt) {
  // The boulder is nearer, with its face at 1 against 2.5 for the axe, but its edge is 0.2 off the
  // line. A direct hit wins over distance.
  GameEntity& boulder = Lay(ObjectType::StoneBoulder, {0.7f, 0, 1.5f});
  GameEntity& axe = Lay(ObjectType::Axe, {0, 0, 3});
  boulder.isItem(true);
  axe.isItem(true);
  EXPECT_EQ(Aim(), "Loot");
  EXPECT_TRUE(axe.isInteracting());
  EXPECT_FALSE(boulder.isInteracting());
}

TEST_F(AimTest, FindsAThingAroundThePlayersEyes) {
  // The cube reaches from -0.1 to 0.9 and so holds the eyes. At -0.4 it reaches from -0.9 to 0.1
  // and still holds them, but its middle is behind.
  GameEntity& tree = Lay(ObjectType::Tree, {0, 0, 0.4f});
  tree.isItem(true);
  EXPECT_EQ(Aim(), "Loot");
  tree.ReplacePosition(Vector3{0, 0, -0.4f});
  RunFrame();
  EXPECT_EQ(Aim(), "nothing") << "it is behind him";
}

TEST_F(AimTest, TakesTheToolForAResourceFromTheBag) {
  GameEntity& tree = Lay(ObjectType::Tree, {0, 0, 2});
  tree.isResource(true);
  EXPECT_EQ(Aim(), "Resource!");
  EXPECT_EQ(Resource().ToolTypeRequired, ObjectType::Axe);
  EXPECT_EQ(Resource().RemainToolDurabilityCoeff, -1);
  EXPECT_FALSE(tree.isInteracting());

  Carry(ObjectType::Pickaxe);
  GameEntity& axe = Carry(ObjectType::Axe);
  EXPECT_EQ(Aim(), "Resource");
  // 15 left of 30 gives 0.5. The -1 above stood for having no fitting tool.
  EXPECT_EQ(Resource().RemainToolDurabilityCoeff, 0.5f);
  EXPECT_TRUE(tree.isInteracting());
  const auto wishes = Action.GetGroup(ecs::ActionMatcher::EquipItem());
  ASSERT_EQ(wishes.Count(), 1);
  EXPECT_EQ(wishes.First()->equipItem().ItemUid, axe.uid().Value);

  Game.playerEntity()->AddItemInHands(axe.uid().Value, ObjectType::Axe);
  EXPECT_EQ(Aim(), "Resource");
  // The first wish is still in the group, so asking again would make the count 2.
  EXPECT_EQ(wishes.Count(), 1) << "it is there already";

  axe.Destroy();
  RunFrame();
  EXPECT_EQ(Aim(), "Resource!");
  EXPECT_FALSE(tree.isInteracting()) << "it must not glow on";
}

TEST_F(AimTest, AnEnemyGlowsWithItsRemains) {
  GameEntity& beetle = Make(ObjectType::None);
  GameEntity& remains = Lay(ObjectType::DropContainer, {0, 0, 2});
  remains.isDropContainer(true);
  remains.AddOwner(beetle.uid().Value);
  EXPECT_EQ(Aim(), "Usable");
  EXPECT_TRUE(beetle.isInteracting());
  Eyes.SetRotation(engine::Quaternion::Euler(0, 90, 0));
  EXPECT_EQ(Aim(), "nothing");
  EXPECT_FALSE(remains.isInteracting());
  EXPECT_FALSE(beetle.isInteracting());
}

TEST_F(AimTest, InAFightHeLooksThroughRemainsAtTheLiving) {
  GameEntity& remains = Lay(ObjectType::DropContainer, {0, 0, 2});
  remains.transform().Value->Get<engine::physics::Collider>()->SetTrigger(true);  // as those of enemies are
  remains.isDropContainer(true);
  EXPECT_EQ(Aim(), "Usable");
  // At 5 the beetle counts as a threat once the player is its target. At 7 it does not, nor when
  // it is dead.
  GameEntity& beetle = game::CreateAi(Game, Uids, ecs::EEnemyType::Beetle, {0, 0, 5});
  EXPECT_EQ(Aim(), "Usable") << "it has not noticed him";
  beetle.AddTarget(Game.playerEntity()->uid().Value);
  EXPECT_EQ(Aim(), "nothing");
  RunFrame();
  EXPECT_FALSE(remains.isInteracting());
  beetle.ReplacePosition(Vector3{0, 0, 7});
  EXPECT_EQ(Aim(), "Usable") << "there is time";
  beetle.ReplacePosition(Vector3{0, 0, 5});
  beetle.isDead(true);
  EXPECT_EQ(Aim(), "Usable");
}

TEST_F(AimTest, OnlyBuiltThingsCanBeChosenToMove) {
  GameEntity& piece = Lay(ObjectType::Bonfire, {0, 0, 2});
  piece.AddPlace(ecs::ConstructionPlace{1, 1, 0});
  piece.AddStation(ecs::StationType::Bonfire);
  EXPECT_EQ(Aim(), "Station");
  Game.ReplaceGameMode(GameMode::PreEditPlacement);
  EXPECT_EQ(Aim(), "PlacedObject");
  // Deck.CanMove() refuses only WoodenWall, which gives the "!". The piece is still marked as
  // edited, so a refusal does not undo the choice.
  piece.ReplaceObjectType(ObjectType::WoodenWall);
  EXPECT_EQ(Aim(), "PlacedObject!") << "something rests on it";
  EXPECT_TRUE(piece.isEditingPlacement());
  piece.isBalloon(true);
  EXPECT_EQ(Aim(), "nothing");
  Game.ReplaceGameMode(GameMode::EditPlacement);
  EXPECT_EQ(Aim(), "nothing");
  EXPECT_FALSE(piece.isInteracting());

  piece.ReplacePosition(Vector3{50, 0, 0});
  GameEntity& floor = Lay(ObjectType::WoodenFloor, {0, 0, 2}, core::layers::Floor);
  // Deck.IsFloor() goes by the type, so here the place alone decides: at {0, 0, 0} the floor can't
  // be chosen, at {0, 2, 0} it can.
  floor.AddPlace(ecs::ConstructionPlace{0, 0, 0});
  Game.ReplaceGameMode(GameMode::PreEditPlacement);
  EXPECT_EQ(Aim(), "nothing") << "the floor of the whole deck stays";
  floor.ReplacePlace(ecs::ConstructionPlace{0, 2, 0});
  EXPECT_EQ(Aim(), "PlacedObject");
  Game.ReplaceGameMode(GameMode::Game);
  EXPECT_EQ(Aim(), "nothing");

  GameEntity& apple = Lay(ObjectType::Apple, {0, 0, 2});
  apple.isItem(true);
  EXPECT_EQ(Aim(), "Loot");
  Game.ReplaceGameMode(GameMode::PreEditPlacement);
  EXPECT_EQ(Aim(), "nothing");
  EXPECT_FALSE(apple.isInteracting()) << "it must not glow on";
}

}  // namespace
}  // namespace game::interaction
