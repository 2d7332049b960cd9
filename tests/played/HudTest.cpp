/*
 * Compares what the screen shows with what happens in the game: bites, a walk too far, markers,
 * hints and the button for the tool in hand. Some tests bring the event about by playing, others
 * create the entity or signal that a view reacts to. Places are compared on the canvas, where Area
 * puts panels into common coordinates, so that overlaps and distances can be read from plain
 * numbers. The numbers in HudCorners are held against the real panels in the same way.
 */
#include "ecs/model/GameContext.h"
#include "ecs/model/SignalContext.h"
#include "ecs/model/common/Position.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/game/Health.h"
#include "ecs/model/game/ItemInHands.h"
#include "ecs/model/game/Marked.h"
#include "engine/base/Errors.h"
#include "engine/base/Log.h"
#include "engine/canvas/Canvas.h"
#include "engine/canvas/Rectangle.h"
#include "game/GameExtensions.h"
#include "game/items/IContainerService.h"
#include "played/PlayedGame.h"
#include "ui/hud/indicators/DamageView.h"
#include "ui/hud/indicators/LeaveAreaView.h"
#include "ui/hud/indicators/NoiseIndicatorView.h"
#include "ui/hud/indicators/VitalParametersView.h"
#include "ui/hud/interact/InteractView.h"
#include "ui/markers/HudCorners.h"
#include "ui/markers/MarkerView.h"

namespace app {
namespace {

using engine::Vector3;

struct HudTest : PlayedGame {
  // Of a panel or a part of it, on the canvas.
  engine::Rect Area(std::string_view name) {
    const engine::scene::Object* const panel = Game->World().Find(name);
    if (!panel) throw engine::Error(std::string(name) + " is not on the screen");
    engine::Rect area = panel->Get<engine::canvas::Rectangle>()->Area();
    // The rectangle is relative to its own object, so the object's position is added to make
    // panels comparable.
    area.X += panel->Position().X;
    area.Y += panel->Position().Y;
    return area;
  }
};

TEST_F(HudTest, AnArrowShowsWhereABiteCameFrom) {
  const int errors = engine::LoggedErrorCount();
  Press(Key::F);
  Wait(7);
  Hold(Key::S, 2);  // off the deck, with his eyes on it
  ecs::GameEntity& player = *Get<ecs::GameContext>().playerEntity();
  const Vector3 at = player.position().Value;
  const ecs::GameEntity& beetle = game::CreateAi(Get<ecs::GameContext>(), Get<ecs::UidGenerator>(),
                                                 ecs::EEnemyType::Beetle, at + Vector3{6, 0, 0});
  // Ends with the first bite, or after ten seconds without one.
  for (int i = 0; i < 100 && player.health().Value == 100; ++i) Wait(0.1f);
  // A bite takes 8 of 100. The exact number also makes sure that there was just one, as the single
  // arrow below requires.
  ASSERT_EQ(player.health().Value, 92);
  Wait(0.1f);

  const auto& arrows = Get<ui::hud::DamageView>().DamageDirectionCollection.GetItems();
  ASSERT_EQ(arrows.size(), 1u);
  // The arrow's picture points up, so its rotation applied to up gives the direction it shows on
  // the screen.
  const Vector3 shown = arrows[0]->Owner().LocalRotation() * Vector3::Up();
  const Vector3 beetleIs = (beetle.position().Value - player.position().Value).Flat();
  // The beetle came from the side of positive X, which is to his right while he faces the deck.
  // More than 0.7 means within about 45 degrees of right.
  EXPECT_GT(shown.X, 0.7f);
  // Up on the screen stands for ahead in the world, so the arrow's Y becomes Z before the two are
  // compared.
  EXPECT_LT(Angle({shown.X, 0, shown.Y}, beetleIs), 15);
  EXPECT_EQ(Get<ui::hud::VitalParametersView>().HealthIndicator->TextValue->Text(),
            "<b><size=20>92</size></b> / 100");
  EXPECT_EQ(engine::LoggedErrorCount(), errors);
}

TEST_F(HudTest, APlayerWhoWalksTooFarIsCalledBack) {
  Press(Key::F);
  Wait(7);
  const ui::hud::LeaveAreaView& view = Get<ui::hud::LeaveAreaView>();
  // A reference, so that each check below reads the value of its moment.
  const float& shown = view.LeaveSafeAreaMessageGroup->Alpha;
  // Sixteen seconds of walking are still allowed and twenty are too many. By then the countdown
  // has about eight seconds left, and the way back ends it.
  Hold(Key::S, 16);
  EXPECT_EQ(shown, 0);
  Hold(Key::S, 4);
  EXPECT_EQ(shown, 1);
  EXPECT_NEAR(std::stoi(view.LeaveSafeAreaSecondsText->Text()), 8, 1);
  Hold(Key::W, 6);
  EXPECT_EQ(shown, 0);
}

TEST_F(HudTest, TheNoiseMeterIsSeenByWhoWalksToAMarker) {
  ecs::GameEntity& goal = Get<ecs::GameContext>().CreateEntity();
  goal.AddUid(Get<ecs::UidGenerator>().Next());
  // Straight ahead, so that the marker comes to the middle column of the screen, where the meter
  // is.
  goal.AddPosition(At("Camera") + Game->World().Find("Camera")->Forward() * 50);
  goal.AddMarked(ecs::MarkerInfo{.Type = ecs::EMarkerType::Exclamation});
  Wait(0.1f);
  const auto& markers = Get<ui::markers::MarkerView>().ExclamationMarkerCollection.GetItems();
  ASSERT_EQ(markers.size(), 1u);
  const Vector3 marker = markers[0]->Owner().Position();
  const Vector3 meter = Get<ui::hud::NoiseIndicatorView>().Owner().Position();
  EXPECT_NEAR(marker.X, meter.X, 1);
  // Both positions are centres, so the two are clear of each other when more than 66 apart.
  EXPECT_GT(std::abs(marker.Y - meter.Y), (76 + 56) / 2) << "half the height of both";
}

TEST_F(HudTest, WhatCanBeMovedHidesNeitherTheHelpWithFuelNorTheNoiseMeter) {
  Get<ecs::SignalContext>().CreateEntity().isSignalDisplayOutOfFuelHint(true);
  Press(Key::B);
  Wait(1);
  // Y is the lower edge of an area, so the hint has to end below where the other two begin.
  const float top = Area("Edit placement/Hint").Top();
  EXPECT_LT(top, Area("HintView").Y);
  EXPECT_LT(top, Area("NoiseIndicatorView").Y);
}

TEST_F(HudTest, MarkersKnowHowLargeTheCornersAre) {
  using Parts = std::vector<std::string_view>;
  // The rows stand in the order of HudCorners, for they are matched by index. Each lists the parts
  // that its corner must cover.
  const Parts corners[] = {
      {"VitalParametersView/Health", "PlayerExperienceView"},
      {"VitalParametersView/Hunger", "VitalParametersView/Thirst"},
      {"DiaryOpenView", "[InteractView] Button - Settings", "CoinsView"},
      {"BalloonFuelIndicatorView/Fuel"},
      {"InteractView/Interact left"},
      {"InteractView/Interact", "[InteractView] Button - Jump", "[InteractView] Button - Inventory",
       "[InteractView] Button - Craft", "[InteractView] Button - Edit place"}};
  const engine::Rect screen =
      Game->World().FindFirst<engine::canvas::Canvas>()->Owner().Get<engine::canvas::Rectangle>()->Area();
  // Must hold before the loop, which uses one index for both arrays.
  ASSERT_EQ(std::size(corners), std::size(ui::markers::HudCorners));
  for (std::size_t i = 0; i < std::size(corners); ++i) {
    const ui::markers::HudCorner& corner = ui::markers::HudCorners[i];
    engine::Vector2 size;
    for (const std::string_view part : corners[i]) {
      const engine::Rect area = Area(part);
      // How far the part comes in from the edges its corner touches; a negative side means left or
      // bottom. On a screen from 0 to 1000, a part from 900 to 980 reaches 100 from the right, the
      // gap at the edge included.
      const engine::Vector2 reach = {corner.Side.X < 0 ? area.Right() - screen.X : screen.Right() - area.X,
                                     corner.Side.Y < 0 ? area.Top() - screen.Y : screen.Top() - area.Y};
      EXPECT_LE(reach.X, corner.Size.X + 0.1f) << part;
      EXPECT_LE(reach.Y, corner.Size.Y + 0.1f) << part;
      size = {std::max(size.X, reach.X), std::max(size.Y, reach.Y)};
    }
    // The checks above find a corner that is too small. This one also finds a corner larger than
    // its parts need, which would keep markers away from free space.
    EXPECT_NEAR(size.X, corner.Size.X, 0.1f) << corners[i][0];
    EXPECT_NEAR(size.Y, corner.Size.Y, 0.1f) << corners[i][0];
  }
}

TEST_F(HudTest, TheButtonDoesNotBlinkWhenTheWeaponTakesTheToolsPlace) {
  using ecs::ObjectType;
  Press(Key::F);
  Wait(7);
  Hold(Key::S, 2);
  ecs::GameContext& game = Get<ecs::GameContext>();
  auto& containers = Get<game::items::IContainerService>();
  containers.AddItem(ObjectType::Axe, 1, 1, game.inventoryEntity()->uid().Value);
  const Vector3 foot = At("Player") + Vector3{0, 0, -2};
  Lay(ObjectType::Tree, foot);

  const engine::scene::Object& idleSign = *Get<ui::hud::InteractView>().InteractLinkableButton->IdleSign;
  int idleFrames = 0;
  // Adds one for each frame in which the idle sign is on, so that even a single frame of blinking
  // is noticed.
  const auto watching = Game->Project().Get<engine::streams::Scheduler>().EveryFrame(
      [&] { idleFrames += idleSign.IsActive(); });
  const auto lookAway = [&] {
    LookAt(foot + Vector3{0, 1.2f, 0});
    Wait(0.2f);
    EXPECT_EQ(game.playerEntity()->itemInHands().ObjectType, ObjectType::Axe);
    // Counts only from here, when the axe is in his hands and he is about to look away.
    idleFrames = 0;
    MoveMouse({700, 0});
    Wait(0.1f);
    return idleFrames;
  };
  // Shows that the counter does notice the sign. Without this, the zero below would prove nothing.
  EXPECT_GT(lookAway(), 0) << "he has no weapon yet";
  containers.AddItem(ObjectType::StoneSpear, 1, 1, game.equipmentEntity()->uid().Value);
  EXPECT_EQ(lookAway(), 0);
  EXPECT_EQ(game.playerEntity()->itemInHands().ObjectType, ObjectType::StoneSpear);
}

}  // namespace
}  // namespace app
