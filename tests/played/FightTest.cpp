/*
 * Plays fights and tree felling from start to end: items go straight into containers, the view is
 * turned by a request, keys strike or shoot, and the outcome is read from the entities. Input
 * needs game time to take effect, so a Wait stands between an act and the check of it, and the
 * lengths of these waits are part of what is tested. The order of press and look matters as well,
 * since a blow lands some moments after its key. Loops that wait for something in the game have a
 * limit, and a check after them tells whether it came about.
 */
#include <gmock/gmock.h>

#include "ecs/model/ActionContext.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/GameMatcher.h"
#include "ecs/model/action/PlayerLook.h"
#include "ecs/model/common/Position.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/game/AiAttack.h"
#include "ecs/model/game/Durability.h"
#include "ecs/model/game/Health.h"
#include "ecs/model/game/InteractInfo.h"
#include "ecs/model/game/ItemInHands.h"
#include "ecs/model/game/ObjectType.h"
#include "ecs/model/game/Rotation.h"
#include "ecs/model/game/Target.h"
#include "engine/base/Log.h"
#include "engine/render/ParticleView.h"
#include "game/GameExtensions.h"
#include "game/building/IFurnitureFactory.h"
#include "game/interaction/FxView.h"
#include "game/items/IContainerService.h"
#include "game/items/IObjectFactory.h"
#include "played/PlayedWindows.h"
#include "ui/framework/IWindowsController.h"

namespace app {
namespace {

using ecs::GameEntity;
using ecs::ObjectType;
using engine::Vector3;

struct FightTest : PlayedWindows {
  // Into the slot for weapons, as the window of his equipment would do it.
  GameEntity& Arm(ObjectType type) {
    // The service answers with a uid and not with an entity, so the item is looked up by it after
    // the wait. It must still exist then, because the pointer is dereferenced as it is.
    const auto given =
        Get<game::items::IContainerService>().AddItem(type, 1, 1, Entities.equipmentEntity()->uid().Value);
    Wait(0.2f);
    return *Entities.GetEntityWithUid(given.CreateOrUpdateItemUid);
  }
  void LookAt(Vector3 place) {
    // The direction runs from the camera and not from his feet, so that the place comes to the
    // middle of the view. The turn is only requested here, and the wait lets it be carried out
    // before the next key.
    Get<ecs::ActionContext>().CreateEntity().AddPlayerLook(
        engine::Quaternion::LookRotation(place - At("Camera")));
    Wait(0.1f);
  }

  // Whether chips, sparks or the like fly.
  bool HasEffects() {
    bool has = false;
    // The tests run from left to right, so the ParticleView is asked for only on active objects
    // with an FxView. Such an object must have both, for the second pointer is not checked.
    Game->World().ForEach([&has](const engine::scene::Object& object) {
      has |= object.IsActive() && object.Get<game::interaction::FxView>() &&
             object.Get<engine::render::ParticleView>()->IsPlaying();
    });
    return has;
  }

  // Bound while the fixture is built, so it belongs to the game that runs then. After another
  // Start the context has to be fetched anew.
  ecs::GameContext& Entities = Get<ecs::GameContext>();
};

TEST_F(FightTest, ABeetleThatComesNearIsStruckDown) {
  const int errors = engine::LoggedErrorCount();
  // The balloon comes down during the wait, and S then takes him backwards off the deck.
  Press(Key::F);
  Wait(5);
  Hold(Key::S, 2);
  const GameEntity& spear = Arm(ObjectType::StoneSpear);
  EXPECT_EQ(Entities.playerEntity()->itemInHands().ItemUid, spear.uid().Value);
  // Kept as a number, because the reference shows the worn spear later on.
  const float whole = spear.durability().Value;

  const GameEntity& beetle = game::CreateAi(Entities, Get<ecs::UidGenerator>(), ecs::EEnemyType::Beetle,
                                            At("Player") + Vector3{6, 0, -4});
  int blows = 0;
  // The beetle runs about, so he aims anew before each blow. With 0.1 seconds in LookAt and 0.3
  // after the press, sixty blows give it about 24 seconds to die.
  for (; blows < 60 && !beetle.isDead(); ++blows) {
    LookAt(beetle.position().Value + Vector3{0, 0.5f, 0});
    Press(Key::MouseLeft);
    Wait(0.3f);
  }
  EXPECT_TRUE(beetle.isDead()) << "after " << blows << " blows it has " << beetle.health().Value;
  EXPECT_LT(spear.durability().Value, whole);
  EXPECT_EQ(engine::LoggedErrorCount(), errors);
}

TEST_F(FightTest, WhatADeadBeetleLeavesWaitsUntilTheOtherOneIsDead) {
  Press(Key::F);
  Wait(5);
  Hold(Key::S, 3);
  Arm(ObjectType::StoneSpear);
  auto& uids = Get<ecs::UidGenerator>();
  const Vector3 feet = At("Player");
  ecs::GameEntity& dead = game::CreateAi(Entities, uids, ecs::EEnemyType::Beetle, feet + Vector3{0, 0, -2});
  Wait(0.2f);
  // Dies without a fight, and before the other beetle exists, so that its remains are there when
  // the second attack begins.
  dead.ReplaceHealth(0.0f);
  Wait(0.5f);
  ecs::GameEntity& other =
      game::CreateAi(Entities, uids, ecs::EEnemyType::Beetle, feet + Vector3{1.5f, 0, 0});
  // Up to five seconds, a hundred times 0.05. The loop also ends when the time is up, hence the
  // ASSERT.
  for (int i = 0; i < 100 && !other.hasAiAttack(); ++i) Wait(0.05f);
  ASSERT_TRUE(other.hasAiAttack());
  LookAt(dead.position().Value);
  Wait(0.2f);
  // He looks at the remains, yet the press is meant for his weapon as long as the other beetle
  // attacks.
  EXPECT_EQ(Entities.interactInfo().Value->Type, ecs::InteractType::Weapon);
  Press(Key::MouseLeft);
  Wait(0.3f);
  EXPECT_FALSE(Entities.isGamePaused()) << "no window has opened";
  Arm(ObjectType::Rifle);
  // Puts all three in one line: he stands 1.4 before the remains and the living beetle 0.5 behind
  // them, so his look has to pass the dead one to find a target 1.9 away.
  game::MoveAtOnce(*Entities.playerEntity(), dead.position().Value + Vector3{0, 0, 1.4f});
  game::MoveAtOnce(other, dead.position().Value + Vector3{0, 0, -0.5f});
  for (int i = 0; i < 100 && !other.hasAiAttack(); ++i) Wait(0.05f);
  LookAt(other.position().Value + Vector3{0, 0.3f, 0});
  ASSERT_TRUE(Entities.playerEntity()->hasTarget()) << "the dead one hides the other, and stops shots";
  EXPECT_EQ(Entities.playerEntity()->target().Uid, other.uid().Value);

  // With no attacker left, the same press that struck before now opens the remains and pauses the
  // game.
  other.ReplaceHealth(0.0f);
  Wait(1);
  Press(Key::MouseLeft);
  Wait(0.3f);
  EXPECT_TRUE(Entities.isGamePaused());
  using ecs::GameMatcher;
  // The group follows the entities, so the same object counts two remains here and one after the
  // first has been emptied.
  const auto remains =
      Entities.GetGroup(GameMatcher::AllOf(GameMatcher::DropContainer(), GameMatcher::Invisible()));
  ASSERT_EQ(remains.Count(), 2);
  Click("[DropContainer] Button - TakeAll");
  Tap(Key::Escape);
  Wait(0.1f);
  EXPECT_EQ(remains.Count(), 1) << "there is nothing left to open";
}

// He strikes at nothing, and by the time the spear is there he looks at something that a press would open.
TEST_F(FightTest, ABlowOpensNothing) {
  Arm(ObjectType::WoodenSpear);
  Get<game::building::IFurnitureFactory>().Create(ObjectType::Workbench, {2, 1, -2}, {});
  Wait(0.2f);
  const auto open = [this] { return Get<ui::IWindowsController>().Windows().front()->Name(); };
  Press(Key::MouseLeft);
  LookAt(At("Workbench") + Vector3{0, 0.6f, 0});
  // Long enough for the blow to be over. The bench was in view meanwhile, and the second press
  // shows that it could have been opened all along.
  Wait(1);
  EXPECT_EQ(open(), "Gameplay");
  Press(Key::MouseLeft);
  Wait(0.2f);
  EXPECT_EQ(open(), "Craft");
}

TEST_F(FightTest, FlyingBoxesAreShotFromTheDeck) {
  Arm(ObjectType::Rifle);
  const auto boxes = Entities.GetGroup(ecs::GameMatcher::FlyingBox());
  const auto distance = [this](const GameEntity& box) {
    return Distance(box.position().Value, At("Camera"));
  };
  bool isHit = false;
  // A try without a box in reach is used up too, so the loop ends after some 90 seconds at the
  // latest.
  for (int shots = 0; shots < 60 && !isHit; ++shots) {
    Wait(1.5f);
    // A list of this moment, whose size is compared with the living group after the shot.
    const auto all = boxes.ToVector();
    const auto nearest =
        std::ranges::min_element(all, {}, [&](const GameEntity* box) { return distance(*box); });
    // With no boxes the search gives the end of the list, which must be ruled out before the
    // distance is taken.
    if (nearest == all.end() || distance(**nearest) > 60) continue;
    LookAt((*nearest)->position().Value + Vector3{0, 0.3f, 0});
    Press(Key::MouseLeft);
    Wait(0.1f);
    isHit = boxes.Count() < static_cast<int>(all.size());
  }
  EXPECT_TRUE(isHit);
}

TEST_F(FightTest, TheToolForATreeComesOutOfTheBagByItself) {
  const int errors = engine::LoggedErrorCount();
  Press(Key::F);
  Wait(5);
  Hold(Key::S, 2);
  const ecs::Uid bag = Entities.inventoryEntity()->uid().Value;
  auto& containers = Get<game::items::IContainerService>();
  containers.AddItem(ObjectType::Axe, 1, 1, bag);
  const GameEntity& spear = Arm(ObjectType::StoneSpear);

  GameEntity& tree = Get<game::items::IObjectFactory>().Create(ObjectType::Tree);
  tree.AddPosition(At("Player") + Vector3{0, 0, -2});
  tree.AddRotation(engine::Quaternion());
  tree.isInstantiate(true);
  Wait(0.1f);
  // The felled tree's entity goes away, so it is looked for by a copy of its uid and not through
  // the reference.
  const ecs::Uid uid = tree.uid().Value;
  LookAt(tree.position().Value + Vector3{0, 1.2f, 0});
  Wait(0.2f);
  EXPECT_EQ(Entities.playerEntity()->itemInHands().ObjectType, ObjectType::Axe);

  // One blow in steps: after 0.2 seconds there is neither wood nor chips, after 0.4 the chips fly,
  // and after 2.4 they are gone.
  Press(Key::E);
  Wait(0.2f);
  EXPECT_EQ(containers.GetCurrentItemCountInContainerByType(ObjectType::Wood, bag), 0)
      << "the axe is still up";
  EXPECT_FALSE(HasEffects());
  Wait(0.2f);
  EXPECT_TRUE(HasEffects()) << "chips fly";
  Wait(2);
  EXPECT_FALSE(HasEffects());
  for (int blows = 0; blows < 30 && Entities.GetEntityWithUid(uid); ++blows) {
    Wait(0.6f);
    Press(Key::E);
  }
  EXPECT_FALSE(Entities.GetEntityWithUid(uid));
  EXPECT_GT(containers.GetCurrentItemCountInContainerByType(ObjectType::Wood, bag), 0);
  // With the tree gone, the axe has to make room for the spear from the equipment.
  Wait(1);
  EXPECT_EQ(Entities.playerEntity()->itemInHands().ItemUid, spear.uid().Value);
  EXPECT_EQ(engine::LoggedErrorCount(), errors);
}

TEST_F(FightTest, WhoFellsATreeStrikesTheBeetleBesideItWhenHeLooksThere) {
  Press(Key::F);
  Wait(5);
  Hold(Key::S, 2);
  Get<game::items::IContainerService>().AddItem(ObjectType::Axe, 1, 1,
                                                Entities.inventoryEntity()->uid().Value);
  Arm(ObjectType::StoneSpear);
  const Vector3 feet = At("Player");
  const GameEntity& tree = Lay(ObjectType::Tree, feet + Vector3{0, 0, -2});
  LookAt(feet + Vector3{0, 1.2f, -2});
  Wait(0.2f);
  Press(Key::E);
  Wait(1);
  ASSERT_EQ(Entities.playerEntity()->itemInHands().ObjectType, ObjectType::Axe);
  // Taken when the first blow is over, so that a later loss could only come from the blow meant
  // for the beetle.
  const float wood = tree.durability().Value;
  GameEntity& beetle = game::CreateAi(Entities, Get<ecs::UidGenerator>(), ecs::EEnemyType::Beetle,
                                      feet + Vector3{0.75f, 0, -2.6f});
  Wait(0.1f);
  const float health = beetle.health().Value;
  // The rounds keep the beetle in place and his eyes on it while time passes. After the press in
  // the fourth round, six more rounds leave 0.6 seconds for the blow to land.
  for (int i = 0; i < 10; ++i) {
    game::MoveAtOnce(beetle, feet + Vector3{0.75f, 0, -2.6f});  // it would run to him
    LookAt(feet + Vector3{0.6f, 0.6f, -2.2f});
    if (i == 3) Press(Key::E);
  }
  EXPECT_LT(beetle.health().Value, health);
  EXPECT_EQ(tree.durability().Value, wood);
}

TEST_F(FightTest, HoldsHisWeaponStillWhenTheGameGoesOn) {
  Arm(ObjectType::Rifle);
  // No save is asked for here, so the rifle must have been saved without a request by the time the
  // game starts again.
  Wait(30);
  Start(false);
  Wait(1);
  const GameEntity& player = *Get<ecs::GameContext>().playerEntity();
  ASSERT_TRUE(player.hasItemInHands());
  EXPECT_EQ(player.itemInHands().ObjectType, ObjectType::Rifle);
  // The entity may know of the rifle while nothing is seen, so the hand must also have an object
  // in it.
  EXPECT_FALSE(Game->World().Find("Right hand")->Children().empty());
}

}  // namespace
}  // namespace app
