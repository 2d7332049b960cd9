/*
 * Runs the log lines, notifications, info messages and narrative tips as animated panels and
 * checks what can be seen at given moments. The fixture binds the four controllers with their
 * views, starts the container and opens a window that holds them. A test then fires signals, lets
 * time pass with Run and reads texts and alpha values. The times add up from one Run to the next,
 * so changing one moves the checks after it.
 */
#include "core/signals/MessageSignals.h"
#include "engine/canvas/Rectangle.h"
#include "ui/UiFixture.h"
#include "ui/framework/QueueHelper.h"
#include "ui/framework/WindowBase.h"
#include "ui/log/DisplayLogViewController.h"
#include "ui/log/InfoMessageViewController.h"
#include "ui/log/NarrativeTipViewController.h"
#include "ui/log/NotificationViewController.h"

namespace ui::log {
namespace {

using engine::compose::IDisposable;
using engine::compose::IInitializable;
using signals::SignalNarrativeTip;

struct Hud : Window<"Hud"> {
  void AddControllers() override {
    AddController<NarrativeTipViewController>();
    AddController<InfoMessageViewController>();
    AddController<DisplayLogViewController>();
    AddController<NotificationViewController>();
  }
};
// Has no controllers; opening it over Hud and going back shows what a covered panel keeps or
// drops.
struct OtherWindow : Window<"Other"> {
  void AddControllers() override {}
};

struct LogPanelsTest : UiFixture {
  LogPanelsTest() {
    Signals.Declare<signals::SignalDisplayLog>();
    Signals.Declare<signals::SignalShowNotification>();
    Signals.Declare<signals::SignalInfoMessage>();
    Signals.Declare<SignalNarrativeTip>();
    Scene.Fresh<ui::QueueHelper>().As<ui::IQueueHelper>();
    BindUiView<DisplayLogViewController, DisplayLogView>(Scene, Canvas)
        .As<DisplayLogViewController, IInitializable, IDisposable>();
    BindUiView<NotificationViewController, NotificationView>(Scene, Canvas)
        .As<NotificationViewController, IInitializable, IDisposable>();
    BindUiView<NarrativeTipViewController, NarrativeTipView>(Scene, Canvas)
        .As<NarrativeTipViewController, IInitializable>();
    BindUiView<InfoMessageViewController, InfoMessageView>(Scene, Canvas)
        .As<InfoMessageViewController, IInitializable, IDisposable>();
    Scene.Single<Hud>().As<Hud, IWindow>();
    Scene.Single<OtherWindow>().As<OtherWindow, IWindow>();
    Scene.Start();
    Open(signals::SignalOpenWindow::Build<Hud>());
    Frame();
  }
  ~LogPanelsTest() override { World.CloseAllScenes(); }  // ends the running animations

  void Log(const std::string& message) { Signals.Fire(signals::SignalDisplayLog{.Message = message}); }
  // Lines come in the order of the search, not by age: in "ROPE +4 ORE +1 " the newer line stands
  // first, in the place that wood has left. Lines faded to zero are passed over even if their
  // objects are active.
  std::string Lines() {
    std::string text;
    for (const auto* line :
         Scene.Get<DisplayLogView>().Owner().GetBelow<LogWithShadow>(engine::scene::Search::Active))
      if (line->CanvasGroup->Alpha > 0) text += line->TextLog->Text() + " ";
    return text;
  }
  // A tip as the player sees it: "" when there is none.
  std::string Tip() {
    const auto& view = Scene.Get<NarrativeTipView>();
    // A tip that is still fading counts as none, so the tests let some time pass, such as 0.4
    // seconds, before they ask.
    if (view.CanvasGroup->Alpha < 0.99f || !view.TutorialRoot->IsActive()) return "";
    return view.TutorialText->Text() + (view.CheckBoxBase->IsActive() ? " [ ]" : "") +
           (view.CheckBox->IsActive() ? " done" : "");
  }
};

TEST_F(LogPanelsTest, LinesComeOneAfterTheOther) {
  for (const char* line : {"wood +2", "ore +1", "rope +4"}) Log(line);
  // Counted from the three signals, wood is alone at 1.6 seconds, ore has joined by 1.8, wood is
  // gone by 2.7 and rope is up by 3.6.
  Run(1.6f);
  EXPECT_EQ(Lines(), "WOOD +2 ");
  Run(0.2f);
  EXPECT_EQ(Lines(), "WOOD +2 ORE +1 ");
  Run(0.9f);
  EXPECT_EQ(Lines(), "ORE +1 ");
  Run(0.9f);
  EXPECT_EQ(Lines(), "ROPE +4 ORE +1 ");
  Run(3);
  EXPECT_EQ(Lines(), "");
}

TEST_F(LogPanelsTest, EqualLinesThatWaitBecomeOne) {
  for (int blow = 0; blow < 4; ++blow) {
    Log("+1 Wood");
    Log("+1 Fiber");
  }
  for (int press = 0; press < 3; ++press) Log("Your bag is full.");
  // The first wood no longer waits when its equals arrive, so it has no count and the other three
  // become ×3; the four fibers wait together and become ×4. The full bag is merged too, but gets
  // no number.
  Run(1.8f);
  EXPECT_EQ(Lines(), "+1 WOOD +1 FIBER ×4 ");
  Run(1.7f);
  EXPECT_EQ(Lines(), "+1 WOOD ×3 +1 FIBER ×4 ");
  Run(1.7f);
  EXPECT_EQ(Lines(), "+1 WOOD ×3 YOUR BAG IS FULL. ");
  Run(1.7f);
  EXPECT_EQ(Lines(), "YOUR BAG IS FULL. ");
}

TEST_F(LogPanelsTest, ALineCanBeReadBeforeItFades) {
  Log("wood +2");
  Run(1.6f);
  const auto& line = *Scene.Get<DisplayLogView>().Owner().GetBelow<LogWithShadow>().front();
  EXPECT_EQ(line.CanvasGroup->Alpha, 1);
  Run(0.7f);
  EXPECT_LT(line.CanvasGroup->Alpha, 0.5f);
}

// A line that is reused must not be hidden by the animation of the line before.
TEST_F(LogPanelsTest, AWindowTakesTheLinesAway) {
  Log("wood +2");
  Run(1);
  Open(signals::SignalOpenWindow::Build<OtherWindow>());
  Back();
  EXPECT_EQ(Lines(), "");
  Log("ore +1");
  // Now 3 seconds have passed since the first line began, more than its fade needs, so an
  // animation left over from it would have hidden the new line.
  Run(2);
  EXPECT_EQ(Lines(), "ORE +1 ");
}

TEST_F(LogPanelsTest, OneNotificationIsGoneBeforeTheNext) {
  const auto& view = Scene.Get<NotificationView>();
  for (const char* place : {"Palm Hollow", "The Warren"})
    Signals.Fire(signals::SignalShowNotification{place});
  Run(1);
  EXPECT_EQ(view.TextMessage->Text(), "Palm Hollow");
  EXPECT_EQ(view.CanvasGroup->Alpha, 1);
  // At 4.5 seconds the first is gone and the second can't be seen yet; at 5.8 the second stands
  // there fully.
  Run(3.5f);
  EXPECT_EQ(view.CanvasGroup->Alpha, 0);
  Run(1.3f);
  EXPECT_EQ(view.TextMessage->Text(), "The Warren");
  EXPECT_EQ(view.CanvasGroup->Alpha, 1);
}

TEST_F(LogPanelsTest, NotificationsWaitUntilTheyCanBeSeen) {
  const auto& view = Scene.Get<NotificationView>();
  for (const char* news : {"Palm Hollow", "New quests are available!"})
    Signals.Fire(signals::SignalShowNotification{news});
  Run(1);
  Open(signals::SignalOpenWindow::Build<OtherWindow>());
  // Long enough for the second notification to come and go, so it would be lost if the queue ran
  // on under the other window.
  Run(10);
  Back();
  Run(1);
  EXPECT_EQ(view.TextMessage->Text(), "New quests are available!");
  EXPECT_EQ(view.CanvasGroup->Alpha, 1);
}

TEST_F(LogPanelsTest, AnInfoMessageStaysTwoSecondsWhateverCameBefore) {
  const auto& view = Scene.Get<InfoMessageView>();
  EXPECT_EQ(view.CanvasGroup->Alpha, 0);
  Signals.Fire(signals::SignalInfoMessage{"first"});
  Run(1.5f);
  Signals.Fire(signals::SignalInfoMessage{"second"});
  // This is 3.4 seconds after the first message, so a timer left over from that one would already
  // have hidden the second.
  Run(1.9f);
  EXPECT_EQ(view.MessageText->Text(), "second");
  EXPECT_EQ(view.CanvasGroup->Alpha, 1);
  Run(0.7f);
  EXPECT_EQ(view.CanvasGroup->Alpha, 0);

  Signals.Fire(signals::SignalInfoMessage{"third"});
  Open(signals::SignalOpenWindow::Build<OtherWindow>());
  Back();
  EXPECT_EQ(view.CanvasGroup->Alpha, 0) << "it was for what the player did before";
}

TEST_F(LogPanelsTest, ATipIsTickedBeforeTheNextOneComes) {
  Signals.Fire(SignalNarrativeTip{.Message = "Look round", .ShowCheckbox = true});
  Run(0.4f);
  EXPECT_EQ(Tip(), "Look round [ ]");
  Signals.Fire(SignalNarrativeTip::BuildComplete(true));
  Signals.Fire(SignalNarrativeTip{.Message = "Take off"});
  Run(1.4f);
  EXPECT_EQ(Tip(), "Look round [ ] done");
  // The next tip waits for the tick: the old one still stands after 1.4 seconds, the new one after
  // 2.3. Without a completion, as with "Land", the change is done within 0.4.
  Run(0.9f);
  EXPECT_EQ(Tip(), "Take off");
  Signals.Fire(SignalNarrativeTip{.Message = "Land"});
  Run(0.4f);
  EXPECT_EQ(Tip(), "Land");
  Signals.Fire(SignalNarrativeTip::BuildComplete(false));
  Run(0.4f);
  EXPECT_EQ(Tip(), "");
}

TEST_F(LogPanelsTest, ATipStaysWhenTheOneBeforeWasNeverShown) {
  for (const bool hasCheckbox : {false, true}) {
    Signals.Fire(SignalNarrativeTip{.Message = "Take the rewards", .ShowCheckbox = true});
    Run(0.4f);
    Signals.Fire(SignalNarrativeTip::BuildComplete(true));
    Signals.Fire(SignalNarrativeTip{.Message = "Close the diary", .ShowCheckbox = hasCheckbox});
    Run(0.5f);
    // The diary tip is completed while the tick of the one before is still running, so before it
    // was shown. Its completion must not take away the tip that follows.
    Signals.Fire(SignalNarrativeTip::BuildComplete(hasCheckbox));
    Signals.Fire(SignalNarrativeTip{.Message = "Take down flying boxes", .ShowCheckbox = true});
    Run(3);
    EXPECT_EQ(Tip(), "Take down flying boxes [ ]");
  }
}

TEST_F(LogPanelsTest, ATipStandsWhereItsSpeakerWants) {
  const auto& place = *Scene.Get<NarrativeTipView>().Owner().Get<engine::canvas::Rectangle>();
  Signals.Fire(
      SignalNarrativeTip{.Message = "Down here",
                         .ViewSettings = signals::RectTransformSettings{{0, 0}, {0, 0}, {0, 0}, {40, 20}}});
  Frame();
  // The lower left corner lies at (-960, -540), and the offset (40, 20) leads from there to (-920,
  // -520).
  EXPECT_EQ(place.Owner().Position(), (engine::Vector3{-920, -520, 0}));
  // A tip without settings leaves the panel where the last one put it.
  Signals.Fire(SignalNarrativeTip{.Message = "Here too"});
  Frame();
  EXPECT_EQ(place.Owner().Position(), (engine::Vector3{-920, -520, 0}));
  Signals.Fire(SignalNarrativeTip::BuildEnd());
  EXPECT_EQ(Tip(), "");
}

}  // namespace
}  // namespace ui::log
