/*
 * Plays the match pop-ups and timers on a canvas and checks what their animations leave behind and
 * when they report their end. Show creates a view through the scene's panels, shows it and runs
 * one frame, so a test starts from a view that is already up. Animations get Complete as their
 * callback, which raises Completed, and that count runs on through a whole test.
 */
#include "ui/UiFixture.h"
#include "ui/match/MatchViews.h"

namespace ui::match {
namespace {

struct MatchViewsTest : UiFixture {
  template <class View>
  View& Show() {
    View& view = Scene.Get<UiPanels>().Create<View>(Canvas);
    view.Show();
    Frame();
    return view;
  }
  int Completed = 0;
  std::function<void()> Complete = [this] { ++Completed; };
};

TEST_F(MatchViewsTest, MessagesComeAndGo) {
  auto& view = Show<AbstractGamePopUpView>();
  for (int round = 1; round <= 2; ++round) {
    view.ShowTextWithAnimation("Round 2", "Get ready", Complete);
    Run(1);
    EXPECT_EQ(view.TextSmallMessage->Color.A, 1);
    EXPECT_EQ(view.TextSmallMessage->Owner().LocalScale(), engine::Vector3::One());
    EXPECT_EQ(Completed, round - 1);
    Run(0.7f);
    EXPECT_EQ(Completed, round);
    EXPECT_EQ(view.ImageBackground->Color.A, 0);
    EXPECT_EQ(view.TextMessage->Owner().LocalScale(), engine::Vector3::One());
  }
  // Completed already stands at 2 after the two rounds, so a single report makes it 3.
  Show<SizePopUpView>().ShowAnimation(Complete);
  Run(1.7f);
  EXPECT_EQ(Completed, 3);
}

TEST_F(MatchViewsTest, TheLastSecondsSwell) {
  auto& view = Show<RoundTimerFinalView>();
  view.OneSecondAnimation(Complete);
  Run(0.7f);
  EXPECT_EQ(view.Owner().LocalScale(), engine::Vector3::One());
  // TimeLeftAnimation gets no callback, so the count of 1 at 1.6 seconds comes from
  // OneSecondAnimation.
  view.TimeLeftAnimation();
  Run(0.1f);
  EXPECT_NE(view.TimeLeft->Owner().LocalScale(), engine::Vector3::One());
  Run(0.8f);
  EXPECT_EQ(Completed, 1);
  EXPECT_NEAR(view.TimeLeft->Owner().LocalScale().X, 1, 0.001);
}

// Their files fit to what the views name.
TEST_F(MatchViewsTest, TheOtherViewsHaveTheirParts) {
  EXPECT_TRUE(Show<RoundTimerView>().TimeLeft);
  EXPECT_TRUE(Show<EliminationsView>().Eliminations);
  EXPECT_TRUE(Show<InGameLeaderboardView>().PlayerPlaces.Create().TextValue);
}

}  // namespace
}  // namespace ui::match
