/*
 * Starts the game in each of the scenes made for developing and checks that it shows what it is
 * for: the bag with recipes, notifications, congratulations, a floor to be placed, and rewards.
 * Open sets the first scene and starts the game, after which the tests wait, move the mouse or
 * press buttons and read the views.
 */
#include "engine/canvas/Canvases.h"
#include "game/building/IConstructionPreviewService.h"
#include "played/PlayedWindows.h"
#include "ui/log/NotificationView.h"
#include "ui/rewards/UiCoinsView.h"
#include "ui/rewards/UiExperienceBarView.h"

namespace app {
namespace {

struct DevelopScenesTest : PlayedWindows {
  // The scene has to be set before Start reads it. The buttons for developers are left out here,
  // so the test of the results calls Start itself.
  void Open(const std::string& scene) {
    FirstScene = scene;
    Start(false);
  }
};

TEST_F(DevelopScenesTest, InventoryShowsTheBagAndWhatCanBeMade) {
  Open("DevelopInventory");
  EXPECT_TRUE(IsSeen("CraftContainerView"));
  // Only the first and the last item are fixed; the whole bag is printed if the check fails.
  EXPECT_TRUE(Bag(10).starts_with("StoneBoulder:20 ") && Bag(10).ends_with(" Wood:20")) << Bag(10);
}

TEST_F(DevelopScenesTest, NotificationsComeOneAfterTheOther) {
  Open("DevelopNotifications");
  const engine::canvas::TextView& message =
      *Game->World().FindFirst<ui::log::NotificationView>()->TextMessage;
  EXPECT_EQ(message.Text(), "Test One ");
  // Enough time for the notifications in between to pass. One view shows them all in turn, so the
  // reference taken above still holds.
  Wait(12);
  EXPECT_EQ(message.Text(), "Test Final ");
}

TEST_F(DevelopScenesTest, CongratulationsBringTheirWindowAfterThreeSeconds) {
  Open("DevelopCongratulations");
  EXPECT_FALSE(IsSeen("VitalParametersView"));
  Wait(3);
  EXPECT_TRUE(IsSeen("VitalParametersView"));
}

TEST_F(DevelopScenesTest, ConstructionShowsWhereAFloorWouldStand) {
  Open("DevelopConstruction");
  const auto& preview = Get<game::building::IConstructionPreviewService>();
  // The button stays down through both moves. They add up: the first points at the floor that is
  // there, the second at a place nearer to the player.
  Game->Project().Get<engine::input::Input>().Press(Key::MouseRight);
  MoveMouse({0, -20});
  EXPECT_FALSE(preview.IsValidPlacement()) << "there is a floor already";
  MoveMouse({0, -20});
  EXPECT_TRUE(preview.IsValidPlacement()) << "nearer, beside it";
}

TEST_F(DevelopScenesTest, ResultsLetRewardsFly) {
  using namespace ui::rewards;
  FirstScene = "DevelopResults";
  Start(true);  // with the buttons for developers
  EXPECT_TRUE(IsSeen("PlayerResultPlace"));
  const float right = static_cast<float>(Game->Project().Get<engine::canvas::Canvases>().ScreenWidth()) - 100;
  // The first button lies 115 below the top and each further one 40 lower, so button 3 is at 115 +
  // 3 * 40 = 235. The mouse counts from the bottom, which is why this is taken from the height of
  // the screen.
  const auto press = [&](int button) {  // counted from the top
    const float top = 115 + 40 * static_cast<float>(button);
    const float up = static_cast<float>(Game->Project().Get<engine::canvas::Canvases>().ScreenHeight()) - top;
    Mouse(PointerStep::Down, {right, up});
    Mouse(PointerStep::Up, {right, up});
  };
  press(3);
  Wait(4);
  // The coins are read after four seconds, when the flying ones have arrived and been added.
  EXPECT_EQ(Game->World().FindFirst<UiCoinsView>()->TextCoins->Text(), "100");
  press(1);
  EXPECT_TRUE(IsSeen("GameResultDefeatView"));
  press(5);
  Wait(4);
  EXPECT_EQ(Game->World().FindFirst<UiExperienceBarView>()->TextExperience->Text(), "100");
}

}  // namespace
}  // namespace app
