/*
 * Checks that alerts and questions open as pop-ups, that a button or a touch beside them closes
 * them, and that a question's action runs on a yes alone. The text travels by signal and the
 * window is opened as a second step; Ask does both for a question, while the tests do it by hand
 * for alerts. Signals, views and windows are bound before Scene.Start, and Confirmed counts how
 * often the plain action ran.
 */
#include "ui/UiFixture.h"
#include "ui/framework/IWindowsController.h"
#include "ui/framework/WindowBase.h"
#include "ui/messages/AlertController.h"
#include "ui/messages/ConfirmationViewController.h"

namespace ui::messages {
namespace {

struct AlertWindow : Window<"Alert", IPopUp> {
  void AddControllers() override { AddController<AlertController>(); }
};
struct ConfirmationWindow : Window<"Confirmation", IPopUp> {
  void AddControllers() override { AddController<ConfirmationViewController>(); }
};

struct MessagesTest : UiFixture {
  MessagesTest() {
    Signals.Declare<signals::SignalAlert>();
    Signals.Declare<signals::SignalConfirmation>();
    BindUiView<AlertController, AlertView>(Scene, Canvas)
        .As<AlertController, engine::compose::IInitializable>();
    BindUiView<ConfirmationViewController, ConfirmationView>(Scene, Canvas)
        .As<ConfirmationViewController, engine::compose::IInitializable>();
    Scene.Single<AlertWindow>().As<IWindow>();
    Scene.Single<ConfirmationWindow>().As<IWindow>();
    Scene.Start();
  }
  void Ask(signals::Color color) {
    Ask([this] { ++Confirmed; }, color);
  }
  void Ask(std::function<void()> action, signals::Color color) {
    Signals.Fire(signals::SignalConfirmation{"Sure?", std::move(action), color});
    Open(signals::SignalOpenWindow::Build<ConfirmationWindow>());
  }
  int Confirmed = 0;
};

TEST_F(MessagesTest, AlertsAndQuestionsGoAtATouchBesideThem) {
  // Down and up at one point make a single touch, and that point has to lie outside both pop-ups.
  const auto touchBeside = [this] {
    Frame();
    Touch(engine::input::PointerStep::Down, {-900, 500});
    Touch(engine::input::PointerStep::Up, {-900, 500});
    Frame();
  };
  Signals.Fire(signals::SignalAlert{"No free space"});
  Open(signals::SignalOpenWindow::Build<AlertWindow>());
  const auto& view = Scene.Get<AlertView>();
  EXPECT_TRUE(view.IsShow());
  EXPECT_EQ(view.Message->Text(), "No free space");
  touchBeside();
  EXPECT_FALSE(view.IsShow());

  Ask(signals::Color::Red);
  touchBeside();
  EXPECT_FALSE(Scene.Get<ConfirmationView>().IsShow());
  // A touch beside the question counts as a no.
  EXPECT_EQ(Confirmed, 0);
}

// As when the disk is full after the last save was damaged.
TEST_F(MessagesTest, AnAlertLeavesWhatIsStillToBeRead) {
  // Alerts that come before the first is closed are joined with a blank line between them. The
  // second "Two" adds nothing, so the text stays "One\n\nTwo".
  for (const char* message : {"One", "Two", "Two"}) {
    Signals.Fire(signals::SignalAlert{message});
    Open(signals::SignalOpenWindow::Build<AlertWindow>());
  }
  const auto& view = Scene.Get<AlertView>();
  EXPECT_EQ(view.Message->Text(), "One\n\nTwo");
  Press("[Alert] Button - Close");
  EXPECT_FALSE(view.IsShow());
  // Closing the alert marks its text as read, so the next one starts afresh instead of giving
  // "One\n\nTwo\n\nThree". The signal alone sets the text, before any window opens.
  Signals.Fire(signals::SignalAlert{"Three"});
  EXPECT_EQ(view.Message->Text(), "Three");
}

TEST_F(MessagesTest, OnlyAYesCarriesTheActionOut) {
  const auto& view = Scene.Get<ConfirmationView>();
  Ask(signals::Color::Red);
  EXPECT_TRUE(view.ImageRedButton->IsActiveItself());
  EXPECT_FALSE(view.ImageGreenButton->IsActiveItself());
  Press("[ConfirmationView] Button - Close");
  EXPECT_FALSE(view.IsShow());
  // The view is closed, but its button can still be clicked from code; the refused action must not
  // run then.
  view.ConfirmButton->Click();
  EXPECT_EQ(Confirmed, 0);

  Ask(signals::Color::Green);
  Press("[ConfirmationView] Button - Confirm");
  EXPECT_EQ(Confirmed, 1);
  EXPECT_FALSE(view.IsShow());
  // A colour outside the known ones throws out of Ask itself, so whoever asks gets the error.
  EXPECT_THROW(Ask(signals::Color{2}), engine::OutOfRangeError);
}

TEST_F(MessagesTest, AQuestionIsStillAskedAfterAnAlertOverIt) {
  Ask(signals::Color::Green);
  Signals.Fire(signals::SignalAlert{"The disk is full"});
  Open(signals::SignalOpenWindow::Build<AlertWindow>());
  // The alert lies over the question. Closing it must uncover the question with its action still
  // in place, which the count of 1 then proves.
  Press("[Alert] Button - Close");
  Press("[ConfirmationView] Button - Confirm");
  EXPECT_EQ(Confirmed, 1);
}

TEST_F(MessagesTest, AnAlertOfTheActionStaysWhenTheQuestionCloses) {
  // The action opens the alert while the press on Confirm is still being handled. Closing whatever
  // window is on top would then take the alert away and leave the question.
  Ask([this] { Open(signals::SignalOpenWindow::Build<AlertWindow>()); }, signals::Color::Green);
  Press("[ConfirmationView] Button - Confirm");
  EXPECT_TRUE(Scene.Get<AlertView>().IsShow());
  Scene.Get<AlertView>().CloseButton->Click();
  EXPECT_FALSE(Scene.Get<AlertView>().IsShow());
  EXPECT_FALSE(Scene.Get<ConfirmationView>().IsShow());
}

}  // namespace
}  // namespace ui::messages
