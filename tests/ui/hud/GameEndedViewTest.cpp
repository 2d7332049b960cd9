/*
 * Lets time run under an open window and counts the revive actions that appear. The fixture opens
 * the window in its constructor, so the four seconds are already counting when a test starts.
 */
#include "ecs/model/ActionContext.h"
#include "ecs/model/ActionMatcher.h"
#include "ecs/model/common/Revive.h"
#include "ui/UiFixture.h"
#include "ui/framework/WindowBase.h"
#include "ui/hud/GameEndedOnlyLabelViewController.h"

namespace ui::hud {
namespace {

struct GameEnded : Window<"GameEnded"> {
  void AddControllers() override { AddController<GameEndedOnlyLabelViewController>(); }
};

struct GameEndedViewTest : UiFixture {
  ecs::ActionContext Action;
  engine::entities::EntitySet<ecs::ActionEntity> Revivals = Action.GetGroup(ecs::ActionMatcher::Revive());

  GameEndedViewTest() {
    Scene.Instance(Action);
    BindUiView<GameEndedOnlyLabelViewController, GameEndedOnlyLabelView>(Scene, Canvas);
    Scene.Single<GameEnded>().As<IWindow>();
    Scene.Start();
    Open(signals::SignalOpenWindow::Build<GameEnded>());
  }
};

TEST_F(GameEndedViewTest, AfterFourSecondsThePlayerIsCalledBackOnce) {
  // Just short of four seconds. The next run brings it to 8.9, long enough for a second revival if
  // the timer repeated.
  Run(3.9f);
  EXPECT_TRUE(Revivals.IsEmpty());
  Run(5);
  ASSERT_EQ(Revivals.Count(), 1);
  EXPECT_TRUE(Revivals.First()->revive().Full);
}

TEST_F(GameEndedViewTest, ClosedEarlierItDoesNotReviveThePlayer) {
  Run(3.9f);
  Back();
  Run(5);
  EXPECT_TRUE(Revivals.IsEmpty());
}

}  // namespace
}  // namespace ui::hud
