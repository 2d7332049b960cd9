/*
 * Clicks real buttons and toggles on a test canvas and checks what an AbstractUiEventHandler
 * reports of them, and when. The fixture is itself the view that lists its controls, and
 * WritingHandler collects the reports in Told. Time passes only when WaitFrames updates the
 * scheduler.
 */
#include "analytics/events/AbstractUiEventHandler.h"

#include "engine/base/Log.h"
#include "engine/canvas/Button.h"
#include "engine/canvas/CanvasFixture.h"
#include "engine/canvas/Toggle.h"

namespace analytics::events {
namespace {

using Lines = std::vector<std::string>;

struct Windows : core::IOpenWindows {
  // The handler joins these from last to first, each after a colon: ":Gameplay:Craft".
  std::vector<std::string> WindowNames() const override { return {"Craft", "Gameplay"}; }
};

struct WritingHandler : AbstractUiEventHandler {
  using AbstractUiEventHandler::AbstractUiEventHandler;
  void SendButtonClickEvent(std::string_view key, bool applyPreviousWindowsNames) override {
    Told.push_back(std::string(key) + (applyPreviousWindowsNames ? GetWindowNamesInQueue() : ""));
  }
  void SendChangeToggleEvent(std::string_view key, bool isOn, bool) override {
    Told.push_back(std::string(key) + (isOn ? " on" : " off"));
  }
  Lines Told;
};

struct AbstractUiEventHandlerTest : engine::canvas::CanvasFixture, IAnalyticable {
  std::string_view ViewName() const override { return "TestView"; }
  // The null control must cost one logged error and not stop the rest. Spin and Sound set the
  // second value, which delays their report by three frames, and Spin's third value turns the
  // window names off. Sound is listed again under a SettingsAttribute, which adds no report here.
  std::vector<AnalyticControl> AnalyticControls() const override {
    return {{"Missing", nullptr, UiEventAttribute{"never"}},
            {"Open", &Open, UiEventAttribute{"open"}},
            {"Spin", &Spin, UiEventAttribute{"spin", true, false}},
            {"Sound", &Sound, UiEventAttribute{"sound", true}},
            {"Music", &Sound, SettingsAttribute{"music"}}};
  }
  void WaitFrames(int frames) {
    for (int i = 0; i < frames; ++i) Scheduler.Update();
  }

  engine::canvas::Button& Open = Box("Open", {1, 1}).Add<engine::canvas::Button>();
  engine::canvas::Button& Spin = Box("Spin", {1, 1}).Add<engine::canvas::Button>();
  engine::canvas::Toggle& Sound = Box("Sound", {1, 1}).Add<engine::canvas::Toggle>();
  engine::streams::Scheduler Scheduler{Clock};
  Windows OpenWindows;
};

TEST_F(AbstractUiEventHandlerTest, TellsOfEachUseAtOnceOrThreeFramesLater) {
  WritingHandler handler(OpenWindows, Scheduler);
  const int errors = engine::LoggedErrorCount();
  handler.HandleAnalyticables({this});
  EXPECT_EQ(engine::LoggedErrorCount(), errors + 1) << "one control is missing, and the others are followed";

  Open.Click();
  Spin.Click();
  Sound.Click();
  EXPECT_EQ(handler.Told, Lines{"open:Gameplay:Craft"});
  WaitFrames(2);
  EXPECT_EQ(handler.Told.size(), 1u);
  // Two frames after the first click the toggle is switched back, so the report due in the next
  // frame reads "off".
  Sound.Click();
  WaitFrames(1);
  EXPECT_EQ(handler.Told, (Lines{"open:Gameplay:Craft", "spin", "sound off"})) << "as it is by now";

  Spin.Click();
  // The button goes while its report is waiting, and that report must be dropped.
  Spin.Owner().Destroy();
  WaitFrames(3);
  EXPECT_EQ(handler.Told.size(), 4u) << "the toggle's second change, but no button that is gone";
}

}  // namespace
}  // namespace analytics::events
