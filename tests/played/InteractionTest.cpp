/*
 * Drives a running game through simulated keys, clicks and mouse moves and checks what the player
 * is offered, picks up, opens or fires at. The tests put things or the player at known offsets,
 * turn the view, let some game time pass, press a key and wait again before they read the outcome.
 * Outcomes come from entities, the bag, the texts and signs of the interface and the height of one
 * object on the balloon. The waits are part of the logic, because an input or an action entity
 * takes effect only once frames have run.
 */
#include <filesystem>

#include "ecs/model/ActionContext.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/GameMatcher.h"
#include "ecs/model/action/AddItemToFuelSlot.h"
#include "ecs/model/action/PlayerLook.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/game/Durability.h"
#include "ecs/model/game/Fuel.h"
#include "ecs/model/game/InteractInfo.h"
#include "ecs/model/game/Position.h"
#include "ecs/model/game/Rotation.h"
#include "engine/animation/Animator.h"
#include "engine/base/Log.h"
#include "game/GameExtensions.h"
#include "game/building/IFurnitureFactory.h"
#include "game/items/IContainerService.h"
#include "game/items/IObjectFactory.h"
#include "played/PlayedGame.h"
#include "ui/framework/IWindowsController.h"
#include "ui/hud/interact/InteractView.h"
#include "ui/log/InfoMessageView.h"

namespace app {
namespace {

using ecs::ObjectType;
using engine::Vector3;

// A new game, in which the player has to do everything himself.
struct InteractionTest : PlayedGame {
  InteractionTest() {
    // The game that holds the folder is let go before the folder is deleted, and the new one
    // starts last, so it finds no save to go on from.
    Game.reset();
    std::filesystem::remove_all(Folder);
    Start(false);
  }

  // The point is counted from the balloon's own position, so the same numbers hold wherever the
  // balloon stands. The moved body and the position told to the game get the same value before any
  // frame runs.
  void StandAt(Vector3 onDeck) {
    auto& game = Get<ecs::GameContext>();
    const Vector3 feet = game::GetPosition(*game.balloonEntity()) + onDeck;
    game::MoveAtOnce(*game.playerEntity(), feet);
    ecs::TellGamePosition(*game.playerEntity(), feet);
    Wait(0.1f);
  }
  // The container stands on the balloon and serves as its altimeter: about 0 on the ground, more
  // than 5 after five seconds of rising.
  float Height() { return At("FurnitureContainer").Y; }
};

TEST_F(InteractionTest, TakesOffAndLandsByTheHandle) {
  // Only errors logged from here on count, so the test compares two readings instead of asking for
  // zero.
  const int errors = engine::LoggedErrorCount();
  const ecs::GameEntity& slot = *Get<ecs::GameContext>().GetGroup(ecs::GameMatcher::FuelSlot()).First();
  // The planks go straight into the slot by an action, without any window. The wait after the
  // first key press gives it time to be carried out.
  Get<ecs::ActionContext>().CreateEntity().AddAddItemToFuelSlot(ObjectType::Plank, 4, slot.uid().Value,
                                                                nullptr);
  Press(Key::E);
  Wait(2);
  EXPECT_NEAR(Height(), 0, 0.01f) << "he looks at the horizon";
  const engine::scene::Object& hand = *Get<ui::hud::InteractView>().InteractCrosshair->SignGround;
  EXPECT_FALSE(hand.IsActive());
  // This turn brings the handle under the crosshair. The hand sign was off before and must be on
  // now, which shows that the next E differs from the first only in its aim.
  MoveMouse({-160, -160});
  EXPECT_TRUE(hand.IsActive());
  const auto& lever = *Game->World().Find("Handle")->Get<engine::animation::Animator>();
  EXPECT_TRUE(lever.IsPlaying("Down"));
  Press(Key::E);
  Wait(5);
  EXPECT_GT(Height(), 5);
  EXPECT_TRUE(lever.IsPlaying("Up"));
  // The left mouse button works the same handle as E did. Coming down gets ten seconds, twice the
  // time of the rise.
  Press(Key::MouseLeft);
  Wait(10);
  EXPECT_NEAR(Height(), 0, 0.01f);
  EXPECT_TRUE(lever.IsPlaying("Down"));
  EXPECT_EQ(engine::LoggedErrorCount(), errors);
}

TEST_F(InteractionTest, IsOfferedWhatIsUnderTheCrosshair) {
  auto& game = Get<ecs::GameContext>();
  const Vector3 balloon = game::GetPosition(*game.balloonEntity());
  const Vector3 knob{-0.55f, 1.2f, 0.12f}, lid{-0.1f, 1.04f, 0.75f};
  // Both points are relative to the balloon, whose position is read once because it never takes
  // off here. If nothing is offered the result is the empty Uid, so a miss shows up as a failed
  // comparison.
  const auto offered = [&](Vector3 feet, Vector3 target) {
    StandAt(feet);
    LookAt(balloon + target);
    Wait(0.1f);
    const auto& aim = game.interactInfo().Value;
    return aim ? ecs::GetInteractedObjectUid(aim->Parameters) : ecs::Uid::Empty;
  };
  const ecs::Uid handle = game::GetBalloonHandle(game)->uid().Value,
                 burner = game.balloonEntity()->uid().Value;
  // Each standing place has to tell the two neighbours apart. Their X values all differ, so feet.X
  // in the message names the failing one.
  for (const Vector3 feet :
       {Vector3{0, 0.1f, -1.5f}, {-1.1f, 0.1f, -0.6f}, {0.9f, 0.1f, 1.8f}, {1.5f, 0.1f, 0.9f}}) {
    EXPECT_EQ(offered(feet, knob), handle) << feet.X;
    EXPECT_EQ(offered(feet, lid), burner) << feet.X;
  }
  const Vector3 besideHandle{-1.6f, 0.1f, -0.2f};
  EXPECT_EQ(offered(besideHandle, knob), handle);
  // Seen from above, the line from his feet to this point passes X -0.55 at about Z 0.37, while
  // the knob is at 0.12. He looks closely past the lever and must still get the burner.
  EXPECT_EQ(offered(besideHandle, {-0.3f, 0.95f, 0.5f}), burner) << "the lever does not stand there";
}

TEST_F(InteractionTest, PicksUpWhatLiesOnTheSandAndOpensCrates) {
  const int errors = engine::LoggedErrorCount();
  Hold(Key::S, 2);
  const Vector3 feet = At("Player");
  const int before = InBag(ObjectType::Apple);
  Lay(ObjectType::Apple, feet + Vector3{0, 0, 2});
  Press(Key::E);
  EXPECT_EQ(InBag(ObjectType::Apple), before) << "he does not look at it yet";
  // Turns the view down to the apple two steps ahead. It stays there, so the later presses and the
  // crate laid on the same spot need no new aim.
  MoveMouse({0, -350});
  Press(Key::E);
  Wait(0.2f);
  EXPECT_EQ(InBag(ObjectType::Apple), before + 1);
  Press(Key::E);
  Wait(0.2f);
  EXPECT_EQ(InBag(ObjectType::Apple), before + 1) << "it is gone";

  Lay(ObjectType::DropContainer, feet + Vector3{0, 0, 2}).isLocked(false);  // some are
  Press(Key::E);
  Wait(0.2f);
  EXPECT_EQ(Get<ui::IWindowsController>().Windows().front()->Name(), "DropContainer");
  EXPECT_EQ(engine::LoggedErrorCount(), errors);
}

TEST_F(InteractionTest, WhoTurnsWhilePressingTakesWhatHeWasOffered) {
  auto& game = Get<ecs::GameContext>();
  Hold(Key::S, 2);
  // The two places lie 0.7 to either side of him, so a turn from one to the other changes what is
  // under the crosshair.
  const Vector3 left = At("Player") + Vector3{-0.7f, 0, 2}, right = left + Vector3{1.4f, 0, 0};
  // The view moves on to a second apple, to a boulder or to bare sand. With a second apple, a bag
  // that grows by one and the vanished Uid together prove that the left one was taken.
  for (const ObjectType next : {ObjectType::Apple, ObjectType::StoneBoulder, ObjectType::None}) {
    SCOPED_TRACE(engine::NameOf(next));
    const int before = InBag(ObjectType::Apple);
    const ecs::Uid apple = Lay(ObjectType::Apple, left).uid().Value;
    const ecs::Uid other = next == ObjectType::None ? ecs::Uid::Empty : Lay(next, right).uid().Value;
    LookAt(left);
    // The camera is turned directly and only one frame runs, whereas LookAt had first let the
    // offer settle on the left apple.
    game.cameraEntity()->ReplaceRotation(engine::Quaternion::LookRotation(right - At("Camera")));
    Game->RunFrame();
    Press(Key::E);  // in the frame in which what he looks at changes
    Wait(0.2f);
    EXPECT_FALSE(game.GetEntityWithUid(apple));
    EXPECT_EQ(InBag(ObjectType::Apple), before + 1);
    // Whatever is left on the right is cleared away, so the next round starts with an empty place.
    if (ecs::GameEntity* rest = game.GetEntityWithUid(other)) rest->isDestroyed(true);
  }
}

TEST_F(InteractionTest, TakesLongThingsByTheirEnds) {
  Hold(Key::S, 2);
  const Vector3 place = At("Player") + Vector3{0, 0, 2};
  // The offsets lead from the middle of the thing to a point near its end, 0.55 along a plank and
  // 0.85 along a spear. Aiming at the middle would not test the whole length.
  for (const auto& [type, end] : {std::pair{ObjectType::Plank, Vector3{0.55f, 0.08f, 0}},
                                  {ObjectType::StoneSpear, {0.85f, 0.04f, 0}}}) {
    SCOPED_TRACE(engine::NameOf(type));
    const int before = InBag(type);
    Lay(type, place);
    LookAt(place + end);
    Press(Key::E);
    Wait(0.2f);
    EXPECT_EQ(InBag(type), before + 1);
  }
}

TEST_F(InteractionTest, ARifleIsNotFiredAtACrateThatIsAStepTooFarAway) {
  auto& game = Get<ecs::GameContext>();
  const auto rifle = Get<game::items::IContainerService>().AddItem(ObjectType::Rifle, 1, 1,
                                                                   game.equipmentEntity()->uid().Value);
  const ecs::GameEntity& gun = *game.GetEntityWithUid(rifle.CreateOrUpdateItemUid);
  // Durability shows whether a shot was fired: it stays equal while the click is meant for the
  // crate and drops once he shoots.
  const float whole = gun.durability().Value;
  Hold(Key::S, 2);
  ecs::GameEntity& crate = Lay(ObjectType::DropContainer, At("Player") + Vector3{0, 0, -7});
  crate.isLocked(false);  // some are
  LookAt(game::GetPosition(crate) + Vector3{0, 0.5f, 0});
  Wait(0.3f);
  Press(Key::MouseLeft);
  Wait(0.2f);
  EXPECT_EQ(gun.durability().Value, whole);
  EXPECT_EQ(Get<ui::log::InfoMessageView>().MessageText->Text(), "Crate: too far away");
  // Walking on without a new aim brings the same crate within reach, and the same button now opens
  // it.
  Hold(Key::W, 1.2f);
  Press(Key::MouseLeft);
  Wait(0.2f);
  EXPECT_EQ(Get<ui::IWindowsController>().Windows().front()->Name(), "DropContainer");
  Press(Key::Escape);
  LookAt(At("Player") + Vector3{-20, 1, 0});
  Wait(0.3f);
  Press(Key::MouseLeft);
  Wait(0.2f);
  EXPECT_LT(gun.durability().Value, whole) << "over open sand he shoots as he likes";
}

TEST_F(InteractionTest, TheHandleSaysFromTheSandThatItIsUsedOnDeck) {
  auto& game = Get<ecs::GameContext>();
  game.balloonEntity()->ReplaceFuel(8);
  const auto caption = [&] { return Get<ui::hud::InteractView>().InteractObjectText->Text->Text(); };
  const Vector3 handle = game::GetPosition(*game::GetBalloonHandle(game)) + Vector3{0, 0.3f, 0};
  StandAt({-5, 0.1f, 0});
  LookAt(handle);
  Hold(Key::W, 1.5f);  // until the railing stops him. He reaches the handle over it
  // The walk has changed the angle to the handle, so he has to aim anew.
  LookAt(handle);
  Wait(0.1f);
  EXPECT_EQ(caption(), "Jump on deck to use the handle");
  Press(Key::E);
  Wait(2);
  EXPECT_NEAR(Height(), 0, 0.01f);
  // Only his place changes, not his view. The caption and the effect of E must follow from where
  // he stands.
  StandAt({-2.6f, 0.1f, 0});
  EXPECT_EQ(caption(), "Balloon handle") << "he still looks at it";
  Press(Key::E);
  Wait(2);
  EXPECT_GT(Height(), 0.5f);
}

// The eyes of a player who leans on a tree are as near to it as can be.
TEST_F(InteractionTest, AimsAtWhatHeLeansOn) {
  auto& game = Get<ecs::GameContext>();
  const auto look = [&](Vector3 way) {
    Get<ecs::ActionContext>().CreateEntity().AddPlayerLook(engine::Quaternion::LookRotation(way));
    Wait(0.1f);
  };
  const auto aimedAt = [&] {
    const auto& info = game.interactInfo().Value;
    return info ? ecs::GetInteractedObjectUid(info->Parameters) : ecs::Uid::Empty;
  };
  // Puts him two units before the thing, on the side he looks from, and walks him against it. For
  // way {0, 0, 1} and a thing at Z 14 he starts at Z 12.
  const auto lean = [&](const ecs::GameEntity& thing, Vector3 way) {
    game::MoveAtOnce(*game.playerEntity(), game::GetPosition(thing).Flat() - way * 2);
    look(way);
    Hold(Key::W, 1);
  };
  const Vector3 far{0, 0, 14};
  for (const ObjectType type :
       {ObjectType::Tree, ObjectType::PalmTree, ObjectType::Cactus, ObjectType::GoldVein, ObjectType::OreVein,
        ObjectType::StoneBoulder, ObjectType::Furnace, ObjectType::Smelter, ObjectType::Smithy}) {
    SCOPED_TRACE(engine::NameOf(type));
    const bool isStation =
        type == ObjectType::Furnace || type == ObjectType::Smelter || type == ObjectType::Smithy;
    ecs::GameEntity& thing =
        isStation ? Get<game::building::IFurnitureFactory>().Create(type, {0, 1, 14}, {}) : Lay(type, far);
    Wait(0.2f);
    for (const Vector3 way : {Vector3{0, 0, 1}, Vector3{1, 0, 0}, Vector3{0, 0, -1}, Vector3{-1, 0, 0}}) {
      lean(thing, way);
      // Proves that he really stands close, without which the aim checks below would say nothing
      // about leaning.
      EXPECT_LT(Distance(At("Player").Flat(), far), 1.5f);
      // Half a unit down for each unit ahead is a look of about 27 degrees below the horizon.
      look(way - Vector3{0, 0.5f, 0});
      EXPECT_EQ(aimedAt(), thing.uid().Value) << way.X << ", " << way.Z;
      look(-way);
      EXPECT_EQ(aimedAt(), ecs::Uid::Empty) << "with his back to it";
    }
    // All types share one spot, so the old thing has to be gone before the next is made.
    thing.isDestroyed(true);
    Wait(0.1f);
  }
}

}  // namespace
}  // namespace app
