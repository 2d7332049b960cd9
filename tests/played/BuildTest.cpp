/*
 * Builds, moves and takes back pieces on the flying deck through the same keys, mouse and windows
 * that a player uses. A test chooses a piece in the bag, turns or looks at a spot, reads the
 * colour of the preview and presses E, then looks for the entity at the expected place. Places are
 * counted from the deck and not from the world, so they hold while it rises or sinks, and heights
 * are compared with that of FurnitureContainer for the same reason. Where a test needs a larger
 * structure, the factory sets it up directly.
 */
#include "core/settings/IConstructionsBase.h"
#include "ecs/model/ActionContext.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/GameMatcher.h"
#include "ecs/model/MatchContext.h"
#include "ecs/model/action/ChangeHealth.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/game/Coins.h"
#include "ecs/model/game/GameMode.h"
#include "ecs/model/game/ObjectType.h"
#include "ecs/model/game/Place.h"
#include "ecs/model/game/Position.h"
#include "ecs/model/game/Rotation.h"
#include "ecs/model/game/Transform.h"
#include "engine/frame/FrameDriver.h"
#include "engine/physics/Collider.h"
#include "engine/render/Looks.h"
#include "engine/render/Material.h"
#include "engine/render/ModelView.h"
#include "game/building/IConstructionPreviewService.h"
#include "game/building/IFurnitureFactory.h"
#include "game/items/IContainerService.h"
#include "game/items/IObjectService.h"
#include "played/PlayedWindows.h"
#include "ui/containers/InventoryView.h"
#include "ui/containers/slots/LinkableItemSlot.h"

namespace app {
namespace {

using ecs::ConstructionPlace;

// The player builds on his deck, in flight. He stands behind the burner and looks ahead (z); the way off the
// deck is in his back.
struct BuildTest : PlayedWindows {
  // In degrees. The mouse does one in ten pixels.
  void Turn(float right, float down) { MoveMouse({right * 10, -down * 10}); }
  // Selects the first stack of that type and goes on to placement, which closes the search. It
  // throws when there is none, since the steps that follow would make no sense without a piece.
  void Choose(ObjectType type) {
    Tap(Key::Tab);
    for (const ui::containers::LinkableItemSlot* slot : Get<ui::containers::InventoryView>().GetItems())
      if (slot->IsBound() && slot->ObjectType() == type) {
        Click(slot->Owner());
        return Click("[InventoryView] Button - Placement");
      }
    throw engine::Error("That is not in the bag");
  }
  // Builds the only floor that he has, and aims at the place of the next one.
  void BuildTheOnlyFloor() {
    Choose(ObjectType::WoodenFloor);
    // Half a turn makes him look off the deck, and 36 degrees down he aims at {0, 0, -4}. The
    // later 17 degrees up leave 19, which is enough for the next cell at z = -6.
    Turn(180, 36);
    Tap(Key::E);
    // A fatal assertion leaves only this function. The calling test goes on with its next line.
    ASSERT_TRUE(Find(ObjectType::WoodenFloor, {0, 0, -4}));
    Turn(0, -17);
    EXPECT_EQ(Preview(), "it fits");
  }
  // Takes the type and the exact place, and gives null when nothing matches. The pointer belongs
  // to the running game and must be looked up again after Start().
  const ecs::GameEntity* Find(ObjectType type, ConstructionPlace place) {
    for (const ecs::GameEntity& object : Get<ecs::GameContext>().GetGroup(ecs::GameMatcher::Place()))
      if (object.objectType().Value == type && object.place().Value == place) return &object;
    return nullptr;
  }
  // What the preview's colour says.
  std::string Preview() {
    const auto& settings = Get<core::settings::IConstructionsBase>();
    auto& looks = Get<engine::render::Looks>();
    std::string seen = "nothing";
    // Searches all active objects for one that wears either of the preview's materials. If there
    // is none, the answer stays "nothing", so a missing preview differs from a refused one.
    Game->World().ForEach([&](engine::scene::Object& object) {
      const auto* shape = object.IsActive() ? object.Get<engine::render::ModelView>() : nullptr;
      if (!shape) return;
      if (shape->GetMaterial() == looks.GetMaterial(settings.PreviewSuccess())) seen = "it fits";
      if (shape->GetMaterial() == looks.GetMaterial(settings.PreviewFail())) seen = "no";
    });
    return seen;
  }
};

TEST_F(BuildTest, TheDeckGrowsAndThePlayerWalksOnIt) {
  Give(ObjectType::WoodenFloor, 2);
  Choose(ObjectType::WoodenFloor);
  EXPECT_TRUE(IsSeen("[PlacementView] Button - Interact"));
  EXPECT_TRUE(IsSeen("How to go on"));
  EXPECT_TRUE(IsSeen("VitalParametersView")) << "the world goes on";
  Turn(180, 60);
  EXPECT_EQ(Preview(), "no");  // there is one already
  Tap(Key::E);
  // The refused piece must stay in the bag.
  EXPECT_EQ(InBag(ObjectType::WoodenFloor), 2);

  Turn(0, -24);
  EXPECT_EQ(Preview(), "it fits");
  Tap(Key::E);
  EXPECT_TRUE(Find(ObjectType::WoodenFloor, {0, 0, -4}));
  EXPECT_EQ(InBag(ObjectType::WoodenFloor), 1);
  EXPECT_EQ(Preview(), "nothing") << "a copy lies over what he has just built";
  // Looking away and back brings the preview again, now red, since the place is taken.
  Turn(0, 24);
  EXPECT_EQ(Preview(), "no");

  Tap(Key::Escape);
  EXPECT_FALSE(IsSeen("[PlacementView] Button - Interact"));
  EXPECT_EQ(Preview(), "nothing");
  // He still looks backwards, so W leads over the old edge at z = -3 onto the new floor, whose
  // middle is at -4.
  Hold(Key::W, 0.8f);
  EXPECT_LT(At("Player").Z, -3.2f);
  // The surface of a floor is 0.1 above its place. He neither falls nor is lifted by the new
  // piece.
  EXPECT_NEAR(At("Player").Y, At("FurnitureContainer").Y + 0.1f, 0.05f);

  Wait(6);  // until it is saved
  Start(false);
  Wait(4);  // it sinks, since the player is not flying
  EXPECT_TRUE(Find(ObjectType::WoodenFloor, {0, 0, -4}));
  EXPECT_EQ(InBag(ObjectType::WoodenFloor), 1);
  EXPECT_NEAR(At("Player").Y, At("FurnitureContainer").Y + 0.1f, 0.05f);
}

TEST_F(BuildTest, ABedThatWouldStickThroughTheRailingIsTurnedOn) {
  Give(ObjectType::Bed, 1);
  Give(ObjectType::WoodenStairs, 1);
  Choose(ObjectType::Bed);
  Turn(90, 38);
  const auto& preview = Get<game::building::IConstructionPreviewService>();
  EXPECT_NEAR(preview.Rotation().EulerAngles().Y, 270, 0.01f) << "its foot is not towards him";
  std::string fits;
  // Four quarter turns come back to the start: 270, 180, 90 and 0 degrees, of which the first and
  // the last fit. That gives "+--+".
  for (int step = 0; step < 4; ++step) {
    fits += Preview() == "it fits" ? '+' : '-';
    Tap(Key::R);
  }
  EXPECT_EQ(fits, "+--+");
  // One turn back from 270 reaches 0 again, the other position that fits.
  Tap(Key::Q);
  Tap(Key::E);
  const ecs::GameEntity* bed = Find(ObjectType::Bed, {2, 1, -2});
  ASSERT_TRUE(bed);
  EXPECT_NEAR(bed->rotation().Value.EulerAngles().Y, 0, 0.01f);

  // Turns the next bed before giving up, so that there is a rotation that the stairs could wrongly
  // take over.
  Tap(Key::R);
  Tap(Key::Escape);
  Choose(ObjectType::WoodenStairs);
  EXPECT_NEAR(preview.Rotation().EulerAngles().Y, 0, 0.01f) << "each kind begins unturned";
}

TEST_F(BuildTest, TheNextPieceIsMadeWhileHeBuildsAndThenOffered) {
  Give(ObjectType::WoodenFloor, 1);
  // Just enough for one more floor. When that is built, neither planks nor floors remain, and the
  // last E can only bring the offer.
  Give(ObjectType::Plank, 3);
  BuildTheOnlyFloor();
  Tap(Key::E);
  Wait(1);
  EXPECT_TRUE(Find(ObjectType::WoodenFloor, {0, 0, -6}));
  EXPECT_EQ(InBag(ObjectType::Plank), 0);
  EXPECT_TRUE(IsSeen("[PlacementView] Button - Interact"));
  Hold(Key::W, 0.5f);
  EXPECT_EQ(Preview(), "it fits");
  Tap(Key::E);
  EXPECT_TRUE(IsSeen("[FrictionlessCraftView] Button - AddResourcesForAd"));
}

TEST_F(BuildTest, TheNextPieceCanBeBoughtWhileBuilding) {
  Give(ObjectType::WoodenFloor, 1);
  Player().ReplaceCoins(100);
  BuildTheOnlyFloor();
  Tap(Key::E);
  // The bag is empty and there are no planks, so E opens the offer instead of building.
  EXPECT_FALSE(Find(ObjectType::WoodenFloor, {0, 0, -6}));
  Click("[FrictionlessCraftView] Button - AddResourcesForCoins");
  // The bought floor goes straight to the place he aimed at. It does not remain in the bag, and
  // building goes on.
  EXPECT_TRUE(Find(ObjectType::WoodenFloor, {0, 0, -6}));
  EXPECT_EQ(InBag(ObjectType::WoodenFloor), 0);
  EXPECT_LT(Player().coins().Value, 100);
  EXPECT_TRUE(IsSeen("[PlacementView] Button - Interact"));
}

TEST_F(BuildTest, AThirdStoreyFitsBesideTheEnvelope) {
  auto& factory = Get<game::building::IFurnitureFactory>();
  // In places the second storey has y = 2, which is 4 units up in the scene. He is put slightly
  // above that, on the first of these floors.
  for (const int z : {-2, -4}) factory.Create(ObjectType::WoodenFloor, {0, 2, z}, {});
  factory.Create(ObjectType::WoodenWall, {0, 2, -3}, {});
  Give(ObjectType::WoodenFloor, 1);
  const engine::Vector3 upstairs = At("FurnitureContainer") + engine::Vector3{0, 4.2f, -2};
  Player().ReplacePosition(upstairs);
  ecs::TellGamePosition(Player(), upstairs);
  Choose(ObjectType::WoodenFloor);
  // Looks up steeply, where the place is refused. 25 degrees lower, still 55 above the horizon, he
  // aims at the third storey beside it.
  Turn(180, -80);
  EXPECT_EQ(Preview(), "no");
  Turn(0, 25);
  EXPECT_EQ(Preview(), "it fits");
  Tap(Key::E);
  EXPECT_TRUE(Find(ObjectType::WoodenFloor, {0, 4, -4}));
}

TEST_F(BuildTest, WhoHasClosedHisHouseFromWithinCanOpenItAgain) {
  Start(false);
  Wait(6);  // until it has landed
  auto& factory = Get<game::building::IFurnitureFactory>();
  // The railing goes first, since the walls are to stand at the edges where it was.
  for (ecs::GameEntity& object : Get<ecs::GameContext>().GetGroup(ecs::GameMatcher::Place()))
    if (object.objectType().Value == ObjectType::WoodenRail) object.isDestroyed(true);
  // The same three numbers serve twice, as z for the walls at the left and right and as x for
  // those before and behind. The floors at y = 2 are the roof.
  for (const int x : {-2, 0, 2}) {
    for (const int side : {-3, 3}) {
      factory.Create(ObjectType::WoodenWall, {side, 0, x}, engine::Quaternion::Euler(0, 90, 0));
      // Leaves out just one wall, the one at {0, 0, -3}. The player closes this gap himself from
      // within.
      if (x != 0 || side == 3) factory.Create(ObjectType::WoodenWall, {x, 0, side}, {});
    }
    for (const int z : {-2, 0, 2}) factory.Create(ObjectType::WoodenFloor, {x, 2, z}, {});
  }
  Give(ObjectType::WoodenWall, 1);
  const auto onDeck = [this](float x, float y, float z) {
    return At("FurnitureContainer") + engine::Vector3{x, y, z};
  };

  Choose(ObjectType::WoodenWall);
  LookAt(onDeck(0, 0.1f, -3));
  Tap(Key::E);
  const ecs::GameEntity* wall = Find(ObjectType::WoodenWall, {0, 0, -3});
  ASSERT_TRUE(wall);
  Tap(Key::Escape);
  Hold(Key::W, 1);
  // He has walked against the wall for a second and must still be inside.
  EXPECT_GT(At("Player").Z, -3) << "it is open";

  Tap(Key::B);
  Wait(0.1f);
  Tap(Key::E);
  EXPECT_TRUE(wall->isHidden()) << "it can't be moved";
  LookAt(onDeck(1, 0.1f, -2));
  Tap(Key::E);
  // The wall is set across the inside of the room, so the opening at z = -3 is free for the walk
  // that follows.
  EXPECT_EQ(wall->place().Value, (ConstructionPlace{1, 0, -2}));
  LookAt(onDeck(0, 1.6f, -5));
  Hold(Key::W, 1);
  EXPECT_LT(At("Player").Z, -3.5f);
}

TEST_F(BuildTest, APieceFitsAtOnceWhereItHasBeenTakenUp) {
  Get<game::building::IFurnitureFactory>().Create(ObjectType::WoodenWall, {0, 0, -3}, {});
  Wait(10);  // until it has risen
  LookAt(At("FurnitureContainer") + engine::Vector3{0, 0.2f, -3});
  Tap(Key::B);
  Wait(0.1f);
  // The preview is asked right after the press. The wall that was taken up must no longer count as
  // standing in its own way.
  Press(Key::E);
  EXPECT_EQ(Preview(), "it fits");
}

// On a slow machine the deck moves several steps between two frames.
TEST_F(BuildTest, NoFloorFitsOverTheHeadOfStairsWhileTheDeckMoves) {
  auto& factory = Get<game::building::IFurnitureFactory>();
  factory.Create(ObjectType::WoodenStairs, {2, 1, -2}, {});
  // A wall beside the stairs gives the new floor something to rest on, so only the stairs can be
  // the reason for a refusal.
  factory.Create(ObjectType::WoodenWall, {1, 0, -2}, engine::Quaternion::Euler(0, 90, 0));
  Wait(10);  // until it has risen
  Give(ObjectType::WoodenFloor, 1);
  Choose(ObjectType::WoodenFloor);
  LookAt(At("FurnitureContainer") + engine::Vector3{2, 4, -2});
  const auto& preview = Get<game::building::IConstructionPreviewService>();
  for (const bool rises : {false, true}) {
    Get<ecs::MatchContext>().isPlayerFly(rises);
    int fits = 0;
    for (int frame = 0; frame < 300; ++frame) {
      // Long and short frames take turns, 0.1 and 0.03 seconds, so the number of physics steps
      // between two previews keeps changing.
      Game->Project().Get<engine::frame::FrameDriver>().RunFrame(frame % 2 ? 0.03 : 0.1);
      // Adds 1 for each frame in which the floor would be allowed. Even a single one is too many,
      // since a press could fall into it.
      fits += preview.IsValidPlacement();
    }
    // Makes sure that he still aims at the head of the stairs. Otherwise the zero below would say
    // nothing about them.
    EXPECT_EQ(preview.Place(), (ConstructionPlace{2, 2, -2}));
    EXPECT_EQ(fits, 0) << "of 300 frames, " << (rises ? "rising" : "landing");
  }
}

TEST_F(BuildTest, WhatStandsUnderAWideDeckLiesFlatUntilItLiftsOff) {
  Start(false);
  Wait(6);
  // Widens the deck to the right until it covers the first boulder at x = 8. The second has the
  // same x but lies at z = 4, outside the floors.
  for (const int x : {4, 6, 8})
    Get<game::building::IFurnitureFactory>().Create(ObjectType::WoodenFloor, {x, 0, 0}, {});
  Get<game::items::IObjectService>().SpawnLoot(ObjectType::StoneBoulder, {8, 0, 0});
  Get<game::items::IObjectService>().SpawnLoot(ObjectType::StoneBoulder, {8, 0, 4});
  Get<game::items::IObjectService>().SpawnLoot(ObjectType::Nail, {6, 0, 0});
  Wait(0.2f);
  // Gives the height of whatever is on top at that point. The ray goes from y = 2 down to -1, and
  // -1 is also the answer if it strikes nothing.
  const auto height = [this](engine::Vector3 at) {
    const auto top = Get<engine::physics::IPhysics>().RayCast(
        {at.Flat() + engine::Vector3{0, 2, 0}, {0, -1, 0}, 3},
        {.Layers = Game->World().Layers().MaskOf({"Default", "Floor", "Ground"}),
         .Triggers = engine::physics::Triggers::Ignore});
    return top ? top->Point.Y : -1;
  };
  EXPECT_NEAR(height({8, 0, 0}), 0.1f, 0.05f) << "a boulder sticks through the floor";
  EXPECT_NEAR(height({8, 0, 4}), 1, 0.1f) << "that one is beside the deck";

  const ecs::GameEntity* under = nullptr;
  // There are two boulders of the same type, so only the position tells which one is under the
  // deck.
  for (const ecs::GameEntity& thing : Get<ecs::GameContext>().GetGroup(ecs::GameMatcher::ObjectType()))
    if (thing.objectType().Value == ObjectType::StoneBoulder && thing.hasPosition() &&
        Distance(thing.position().Value, {8, 0, 0}) < 0.1f)
      under = &thing;
  ASSERT_TRUE(under);
  Get<ecs::MatchContext>().isPlayerFly(true);
  Wait(4);
  // The deck is gone from above it, and the boulder has its full height again.
  EXPECT_NEAR(height(under->position().Value), 1, 0.1f);
  Game->World().ForEach([](const engine::scene::Object& object) {
    if (object.Name() != "Nail") return;
    // A flattened thing is lower than wide. Equal scales show that the nail, too, has its old
    // form.
    EXPECT_NEAR(object.LocalScale().Y, object.LocalScale().X, 0.01f);
  });
}

TEST_F(BuildTest, WhatStandsCanBeMovedAndTheMoveTakenBack) {
  Give(ObjectType::Chest, 1);
  Choose(ObjectType::Chest);
  Turn(90, 38);
  Tap(Key::E);
  const ecs::GameEntity* chest = Find(ObjectType::Chest, {2, 1, -2});
  ASSERT_TRUE(chest);
  const ecs::Uid uid = chest->uid().Value;
  Add(ObjectType::Wood, 5, *chest);
  Tap(Key::Escape);

  // True while the chest wears a rim of light, the sign that he aims at it.
  const auto shines = [chest] {
    return chest->transform().Value->GetBelow<engine::render::ModelView>().front()->GetMaterial()->Rim;
  };
  ASSERT_TRUE(shines());
  // The first B begins the moving of things and the second ends it. The light must survive both,
  // since his aim has not changed.
  Tap(Key::B);
  Tap(Key::B);
  EXPECT_TRUE(shines()) << "he still aims at it";

  // Takes up what he aims at. The piece itself is only hidden until it is set down, so its entity
  // and contents stay.
  const auto take = [this] {
    Tap(Key::B);
    Wait(0.1f);
    Tap(Key::E);
  };
  take();
  EXPECT_TRUE(chest->isHidden());
  EXPECT_FALSE(IsSeen("How to go on")) << "he only moves it";
  Turn(180, 0);
  // He looks elsewhere by now, but giving up returns the chest to its old place and not to where
  // he aims.
  Tap(Key::Escape);
  EXPECT_FALSE(chest->isHidden());
  EXPECT_EQ(chest->place().Value, (ConstructionPlace{2, 1, -2}));

  Turn(180, 0);
  take();
  Turn(180, 0);
  EXPECT_EQ(Preview(), "it fits");
  Tap(Key::E);
  EXPECT_FALSE(IsSeen("[PlacementView] Button - Interact"));
  // The same entity must be found at the new place. A new chest in its stead would have lost the
  // wood.
  EXPECT_EQ(Find(ObjectType::Chest, {-2, 1, -2}), chest);
  EXPECT_FALSE(chest->isHidden());

  take();
  EXPECT_TRUE(chest->isHidden());
  // Far more than the player's health, so he dies with the chest still taken up. It must come back
  // by itself.
  Get<ecs::ActionContext>().CreateEntity().AddChangeHealth(Player().uid().Value, -1000);
  Wait(5);
  EXPECT_FALSE(chest->isHidden()) << "he has died meanwhile";
  Wait(6);
  Start(false);
  // The old pointer went with the former game. The uid, noted at the beginning, proves that it is
  // the same chest, and the wood is counted by it.
  chest = Find(ObjectType::Chest, {-2, 1, -2});
  ASSERT_TRUE(chest);
  EXPECT_EQ(chest->uid().Value, uid);
  EXPECT_EQ(Get<game::items::IContainerService>().GetCurrentItemCountInContainerByType(ObjectType::Wood, uid),
            5);
}

// The same key has two meanings. The first press only leaves the moving of things, and only the
// second one opens the settings.
TEST_F(BuildTest, EscapeEndsTheMovingOfThingsBeforeItOpensTheSettings) {
  Tap(Key::B);
  EXPECT_TRUE(IsSeen("[InteractView] Button - Close edit place"));
  Tap(Key::Escape);
  EXPECT_FALSE(IsSeen("[InteractView] Button - Close edit place"));
  EXPECT_FALSE(IsSeen("[InGameSettingsView] Button - Save"));
  Tap(Key::Escape);
  EXPECT_TRUE(IsSeen("[InGameSettingsView] Button - Save"));
}

TEST_F(BuildTest, DeathEndsBuilding) {
  Give(ObjectType::WoodenFloor, 1);
  Choose(ObjectType::WoodenFloor);
  Get<ecs::ActionContext>().CreateEntity().AddChangeHealth(Player().uid().Value, -1000);
  Wait(5);
  // After his death the game has to be back in its normal mode, or the new life would begin with
  // the buttons for placing.
  EXPECT_EQ(Get<ecs::GameContext>().gameMode().Value, ecs::GameMode::Game);
  EXPECT_FALSE(IsSeen("[PlacementView] Button - Interact"));
  EXPECT_TRUE(IsSeen("[InteractView] Button - Interact"));
  // Looks down at the deck, where a preview that was left over would appear.
  Turn(0, 40);
  EXPECT_EQ(Preview(), "nothing");

  // The same for the other mode, in which nothing has been taken up yet.
  Tap(Key::B);
  Get<ecs::ActionContext>().CreateEntity().AddChangeHealth(Player().uid().Value, -1000);
  Wait(5);
  EXPECT_EQ(Get<ecs::GameContext>().gameMode().Value, ecs::GameMode::Game) << "while choosing what to move";
}

}  // namespace
}  // namespace app
