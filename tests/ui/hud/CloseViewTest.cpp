/*
 * Opens a window that has the close view's controller, presses the close button and checks that no
 * window is left open and the view is hidden.
 */
#include "ui/UiFixture.h"
#include "ui/framework/IWindowsController.h"
#include "ui/framework/WindowBase.h"
#include "ui/hud/CloseViewController.h"

namespace ui::hud {
namespace {

struct Chest : Window<"Chest"> {
  void AddControllers() override { AddController<CloseViewController>(); }
};

struct CloseViewTest : UiFixture {};

TEST_F(CloseViewTest, TheCloseButtonLeavesTheWindow) {
  // Bound as initializable too, so that the container can initialize the controller.
  BindUiView<CloseViewController, CloseView>(Scene, Canvas)
      .As<CloseViewController, engine::compose::IInitializable>();
  Scene.Single<Chest>().As<IWindow>();
  Scene.Start();
  Open(signals::SignalOpenWindow::Build<Chest>());
  Press("[CloseView] Button - Close");
  EXPECT_TRUE(Scene.Get<IWindowsController>().Windows().empty());
  EXPECT_FALSE(Scene.Get<CloseView>().IsShow());
}

}  // namespace
}  // namespace ui::hud
