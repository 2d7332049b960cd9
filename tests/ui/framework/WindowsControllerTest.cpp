/*
 * Tests the stack of windows: which panels are shown, which one has the focus and which signals
 * are told as windows open, close and cover each other. Each test window adds a controller for its
 * own panel, and some add one for the shared coins. The fixture binds these, starts the scene and
 * then writes the signals into Told. Most tests open windows by signal or go back, and compare
 * Visible, Focused and Told afterwards.
 */
#include "ui/framework/WindowsController.h"

#include "ui/UiFixture.h"
#include "ui/framework/UiController.h"
#include "ui/framework/UiView.h"
#include "ui/framework/WindowBase.h"

namespace ui {
namespace {

using engine::compose::Id;
using signals::SignalOpenWindow;
using testing::HasSubstr;

struct PanelView : UiView {};

// Each window has a panel of its own, which shows the state of that window.
template <Id Name>
struct Panel : PanelView {};
template <Id Name>
struct PanelController : UiController<Panel<Name>> {
  using UiController<Panel<Name>>::UiController;
};

// A panel that Gameplay, Equipment and Alert share.
struct CoinsView : PanelView {};
// Story notes the calls of OnShow and OnHide, so a test can tell a panel that stayed shown from
// one that was hidden and shown again.
struct CoinsController : UiController<CoinsView> {
  using UiController::UiController;
  void OnShow() override { Story += "show "; }
  void OnHide() override { Story += "hide "; }
  std::string Story;
};

// The marks decide what stays in sight. Opening an IPopUp leaves the full window below it shown
// but hides earlier pop-ups, unless they carry INoneHidden. A full window hides what lies below,
// except a full window marked INoneHidden.
template <Id Name, bool ShowsCoins, class... Marks>
struct TestWindow : Window<Name, Marks...> {
  void AddControllers() override {
    // The base depends on the template parameters, so the compiler needs "this->template" to read
    // AddController as a member template.
    this->template AddController<PanelController<Name>>();
    if (ShowsCoins) this->template AddController<CoinsController>();
  }
};
struct Gameplay : TestWindow<"Gameplay", true> {};
struct Equipment : TestWindow<"Equipment", true> {};
struct Shelf : TestWindow<"Shelf", false, INoneHidden> {};
struct ItemInfo : TestWindow<"ItemInfo", false, IPopUp> {};
struct Alert : TestWindow<"Alert", true, IPopUp> {};
struct Diary : TestWindow<"Diary", false, IPopUp, INoneHidden> {};

struct WindowsControllerTest : UiFixture {
  WindowsControllerTest() {
    Add<Gameplay, "Gameplay">();
    Add<Equipment, "Equipment">();
    Add<Shelf, "Shelf">();
    Add<ItemInfo, "ItemInfo">();
    Add<Alert, "Alert">();
    Add<Diary, "Diary">();
    AddView<CoinsView>("Coins");
    Scene.Single<CoinsController>();
    Scene.Start();
    // The marks tell the signals apart: opening Gameplay adds "+Gameplay,Gameplay,Gameplay " for
    // active, focus and opened, in that order, and closing Alert adds "-Alert ". Subscribing comes
    // after Start, and the tokens keep the subscriptions for as long as the fixture lives.
    _tokens[0] = Signals.On<signals::SignalActiveWindow>(
        [this](const auto& signal) { Told += "+" + signal.Window->Name(); });
    _tokens[1] = Signals.On<signals::SignalFocusWindow>(
        [this](const auto& signal) { Told += "," + signal.Window->Name(); });
    _tokens[2] = Signals.On<signals::SignalWindowOpened>(
        [this](const auto& signal) { Told += "," + signal.Name + " "; });
    _tokens[3] = Signals.On<signals::SignalCloseWindow>(
        [this](const auto& signal) { Told += "-" + signal.Window->Name() + " "; });
  }

  template <class TView>
  void AddView(std::string name) {
    engine::scene::Object& panel = World.Create(std::move(name), &Canvas);
    // Switched off before the view is added, so that a panel starts hidden and appears only when a
    // window shows it.
    panel.SetActive(false);
    Scene.Instance(panel.Add<TView>());
  }
  template <class TWindow, Id Name>
  void Add() {
    AddView<Panel<Name>>(std::string(std::string_view(Name)));
    Scene.Single<PanelController<Name>>();
    // Bound as IWindow as well, the interface that the windows have in common.
    Scene.Single<TWindow>().template As<IWindow>();
  }

  // The panels that are shown, the topmost last.
  std::string Visible() const {
    std::string names;
    // Coins is left out because several windows share it. The order follows the canvas and not the
    // order of binding: Shelf is bound after Equipment but is listed below it when Equipment is
    // opened on top.
    for (const auto* child : Canvas.Children())
      if (child->Get<PanelView>()->IsShow() && child->Name() != "Coins") names += child->Name() + " ";
    return names;
  }
  std::string Focused() {
    // FocusOf takes the name as a template argument, so a plain loop cannot call it. Braces are
    // evaluated from left to right, which fixes the order of the names, and two windows in focus
    // would both appear.
    std::string names;
    (void)std::initializer_list<int>{(FocusOf<"Gameplay">(names), 0), (FocusOf<"Equipment">(names), 0),
                                     (FocusOf<"Shelf">(names), 0),    (FocusOf<"ItemInfo">(names), 0),
                                     (FocusOf<"Alert">(names), 0),    (FocusOf<"Diary">(names), 0)};
    return names;
  }

  std::string Told;

 private:
  template <Id Name>
  void FocusOf(std::string& names) {
    // Adds the name without a space, unlike Visible, so it can be compared directly with the Focus
    // of a step.
    if (Scene.Get<PanelController<Name>>().InFocus()) names += std::string_view(Name);
  }
  engine::Subscription _tokens[4];
};

// One move and what must hold after it. Visible has a space after each name and Focus has none.
// Closes may be left out of the braces and is then empty.
struct Step {
  std::string Open;  // empty: go back
  std::string Visible;
  std::string Focus;
  std::string Closes;
};
struct Case {
  const char* Name;
  std::vector<Step> Steps;
};

// In the first case Alert hides ItemInfo but leaves Equipment, and going back brings ItemInfo out
// again. Going back from the last window leaves nothing shown, and one more step back changes
// nothing and tells nothing. In the third case Equipment covers even Diary, whose mark helps it
// only against other pop-ups.
const Case Cases[] = {
    {"a day in the game",
     {{"Gameplay", "Gameplay ", "Gameplay"},
      {"Equipment", "Equipment ", "Equipment"},
      {"ItemInfo", "Equipment ItemInfo ", "ItemInfo"},
      {"Alert", "Equipment Alert ", "Alert"},
      {"", "Equipment ItemInfo ", "ItemInfo", "Alert"},
      {"", "Equipment ", "Equipment", "ItemInfo"},
      {"", "Gameplay ", "Gameplay", "Equipment"},
      {"", "", "", "Gameplay"},
      {"", "", ""}}},
    {"a pop-up leaves a diary in sight",
     {{"Gameplay", "Gameplay ", "Gameplay"},
      {"Diary", "Gameplay Diary ", "Diary"},
      {"Alert", "Gameplay Diary Alert ", "Alert"},
      {"", "Gameplay Diary ", "Diary", "Alert"}}},
    {"a full window covers all pop-ups, and they come back as they lay",
     {{"Gameplay", "Gameplay ", "Gameplay"},
      {"ItemInfo", "Gameplay ItemInfo ", "ItemInfo"},
      {"Diary", "Gameplay Diary ", "Diary"},
      {"Alert", "Gameplay Diary Alert ", "Alert"},
      {"Equipment", "Equipment ", "Equipment"},
      {"", "Gameplay Diary Alert ", "Alert", "Equipment"},
      {"", "Gameplay Diary ", "Diary", "Alert"},
      {"", "Gameplay ItemInfo ", "ItemInfo", "Diary"},
      {"", "Gameplay ", "Gameplay", "ItemInfo"}}},
    {"a marked full window stays in sight under another",
     {{"Shelf", "Shelf ", "Shelf"},
      {"Equipment", "Shelf Equipment ", "Equipment"},
      {"", "Shelf ", "Shelf", "Equipment"}}},
    {"pop-ups without a full window below",
     {{"ItemInfo", "ItemInfo ", "ItemInfo"},
      {"Alert", "Alert ", "Alert"},
      {"Equipment", "Equipment ", "Equipment"},
      {"", "Alert ", "Alert", "Equipment"},
      {"Diary", "Diary ", "Diary"},
      {"", "Alert ", "Alert", "Diary"},
      {"", "ItemInfo ", "ItemInfo", "Alert"}}},
    {"the same window twice takes two steps back",
     {{"Gameplay", "Gameplay ", "Gameplay"},
      {"Alert", "Gameplay Alert ", "Alert"},
      {"Gameplay", "Gameplay ", "Gameplay"},
      {"", "Gameplay Alert ", "Alert", "Gameplay"},
      {"", "Gameplay ", "Gameplay", "Alert"}}},
};

TEST_F(WindowsControllerTest, WindowsCoverEachOtherAndComeBack) {
  for (const Case& each : Cases) {
    for (std::size_t i = 0; i < each.Steps.size(); ++i) {
      SCOPED_TRACE(each.Name + (", step " + std::to_string(i + 1)));
      const Step& step = each.Steps[i];
      Told.clear();
      step.Open.empty() ? Back() : Open(SignalOpenWindow::Build(step.Open));
      EXPECT_EQ(Visible(), step.Visible);
      EXPECT_EQ(Focused(), step.Focus);
      // A close is told before the window below takes over. The fifth step of the first case gives
      // "-Alert +ItemInfo,ItemInfo,ItemInfo ", and closing the last window gives just "-Gameplay
      // ".
      const std::string closed = step.Closes.empty() ? "" : "-" + step.Closes + " ";
      const std::string& top = step.Focus;
      EXPECT_EQ(Told, closed + (top.empty() ? "" : "+" + top + "," + top + "," + top + " "));
    }
    // The cases share one fixture, so the stack has to be emptied before the next one begins.
    Scene.Get<IWindowsController>().Reset();
    EXPECT_EQ(Visible(), "") << each.Name;
  }
}

TEST_F(WindowsControllerTest, ResetGoesBackStepByStep) {
  Open(SignalOpenWindow::Build<Gameplay>());
  Open(SignalOpenWindow::Build<Equipment>());
  Open(SignalOpenWindow::Build<Alert>());
  auto& windows = Scene.Get<IWindowsController>();
  ASSERT_EQ(windows.Windows().size(), 3u);
  // The window opened last is at the front of the list.
  EXPECT_EQ(windows.Windows().front()->Name(), "Alert");
  Told.clear();
  windows.Reset();
  // Reset does not drop the stack at once: it closes the top window and makes the next one active,
  // over and over, so listeners hear of Equipment and Gameplay on the way down.
  EXPECT_EQ(Told, "-Alert +Equipment,Equipment,Equipment -Equipment +Gameplay,Gameplay,Gameplay -Gameplay ");
  EXPECT_TRUE(windows.Windows().empty());
}

TEST_F(WindowsControllerTest, AWindowBelowOthersClosesWithThoseAboveIt) {
  const auto close = [&](const IUiController& panel) { Signals.Fire(signals::SignalCloseWindowOf{&panel}); };
  auto& itemInfo = Scene.Get<PanelController<"ItemInfo">>();
  Open(SignalOpenWindow::Build<Gameplay>());
  Open(SignalOpenWindow::Build<ItemInfo>());
  close(itemInfo);
  EXPECT_EQ(Visible(), "Gameplay ");
  close(itemInfo);  // it is closed already
  EXPECT_EQ(Visible(), "Gameplay ");

  Open(SignalOpenWindow::Build<ItemInfo>());
  Open(SignalOpenWindow::Build<Alert>());
  Told.clear();
  // Alert lies above, so for now the request shows no effect: the focus stays and no signal is
  // told. It is carried out when Alert closes. ItemInfo then goes in the same step, without
  // becoming active in between.
  close(itemInfo);
  EXPECT_EQ(Focused(), "Alert");
  EXPECT_EQ(Told, "");
  Back();
  EXPECT_EQ(Visible(), "Gameplay ");
  EXPECT_EQ(Told, "-Alert -ItemInfo +Gameplay,Gameplay,Gameplay ");

  // Two presses in one frame.
  for (int i = 0; i < 2; ++i) Open(SignalOpenWindow::Build<ItemInfo>());
  // The stack holds ItemInfo twice, and a single request takes both off, so the focus falls to
  // Gameplay.
  close(itemInfo);
  EXPECT_EQ(Focused(), "Gameplay");
}

TEST_F(WindowsControllerTest, AControllerOfSeveralWindowsFollowsAllOfThem) {
  auto& coins = Scene.Get<CoinsController>();
  // Clears the story, acts, and returns what was called, then "seen" if the coins are shown and
  // "!" if they have the focus.
  const auto does = [&](auto action) {
    coins.Story.clear();
    action();
    return coins.Story + (coins.IsActive() ? "seen" : "") + (coins.InFocus() ? "!" : "");
  };
  const auto back = [this] { Back(); };
  EXPECT_EQ(does([&] { Open(SignalOpenWindow::Build<Gameplay>()); }), "show seen!");
  // ItemInfo has no coins, but Gameplay stays in sight below it, so they remain shown and lose
  // only the focus.
  EXPECT_EQ(does([&] { Open(SignalOpenWindow::Build<ItemInfo>()); }), "seen");
  // Alert has the coins too, so they regain the focus without a second "show". Shelf then covers
  // everything and has none, hence "hide ".
  EXPECT_EQ(does([&] { Open(SignalOpenWindow::Build<Alert>()); }), "seen!");
  EXPECT_EQ(does([&] { Open(SignalOpenWindow::Build<Shelf>()); }), "hide ");
  EXPECT_EQ(does(back), "show seen!");
  EXPECT_EQ(does(back), "seen");
  EXPECT_EQ(does(back), "seen!");
  EXPECT_EQ(does(back), "hide ");
}

TEST_F(WindowsControllerTest, AListenerMayOpenTheNextWindowWhenOneCloses) {
  Open(SignalOpenWindow::Build<Gameplay>());
  Open(SignalOpenWindow::Build<Alert>());
  // Declared before the lambda so that the lambda can end its own subscription. Without that, the
  // later Back would open Equipment again.
  engine::Subscription next;
  next = Signals.On<signals::SignalCloseWindow>([&](const auto&) {
    next.End();
    Open(SignalOpenWindow::Build<Equipment>());
  });
  Told.clear();
  Back();
  EXPECT_EQ(Visible(), "Equipment ");
  // Gameplay is not told as active in between: the window opened by the listener takes the place
  // of Alert directly.
  EXPECT_EQ(Told, "-Alert +Equipment,Equipment,Equipment ");
  Back();
  EXPECT_EQ(Visible(), "Gameplay ");
  EXPECT_EQ(Focused(), "Gameplay");
}

TEST_F(WindowsControllerTest, AWindowThatIsNotThereChangesNothing) {
  Open(SignalOpenWindow::Build<Gameplay>());
  // A declaration is enough, as no object of this type is made. Whether asked for by type or by
  // name, an unbound window throws and leaves the stack as it was.
  struct Unbound;
  EXPECT_THROW(Open(SignalOpenWindow::Build<Unbound>()), engine::Error);
  EXPECT_THROW(Open(SignalOpenWindow::Build("Nowhere")), engine::Error);
  EXPECT_EQ(Visible(), "Gameplay ");
  EXPECT_EQ(Scene.Get<IWindowsController>().Windows().size(), 1u);
}

}  // namespace
}  // namespace ui
