#include <gmock/gmock.h>

#include "engine/canvas/TextView.h"
#include "framework/UiTest.h"

// What scenarios rely on. The first scene is enough to see it.
namespace scenarios {

struct FrameworkTest : UiTest {
  void SetUp() override {
    UiTest::SetUp();
    LoadScene("Splash");
  }
  // What a step complains of, and how many frames it took.
  std::pair<std::string, int> Try(const std::function<void()>& step) {
    int frames = 0;
    const auto count = Game->Project().Get<engine::frame::FrameDriver>().On(
        engine::frame::Phase::Input, "frames", [&frames] { ++frames; });
    try {
      step();
      return {"", frames};
    } catch (const engine::Error& error) {
      return {error.what(), frames};
    }
  }
};

TEST_F(FrameworkTest, AWaitChecksFirstAndSaysInTheEndWhatWasMissing) {
  const auto never = [] { return std::string("the reason"); };
  EXPECT_EQ(Try([&] { WaitFor([] { return ""; }, 0); }), std::pair(std::string(), 0));
  EXPECT_EQ(Try([&] { WaitFor(never, 0); }), std::pair(std::string("Operation timed out: the reason"), 1));
}

TEST_F(FrameworkTest, FasterTimeShortensWaitsButNoTimeOuts) {
  Game->Project().Get<engine::Clock>().SetTimeScale(10);
  EXPECT_EQ(Try([&] { Wait(1); }).second, 3);
  EXPECT_EQ(Try([&] { WaitFor([] { return "x"; }, 0.95f); }).second, 29);
}

TEST_F(FrameworkTest, TellsWhatAnElementLacks) {
  engine::scene::Object& label = World().Create("A label");
  World().Keep(label);
  const auto problem = [&] { return LabelTextAppeared(World(), "A label", "DAY 2")(); };
  EXPECT_EQ(problem(), "Label object A label has no Text attached");
  label.Add<engine::canvas::TextView>().SetText("Day 2");
  EXPECT_EQ(problem(), "Label A label\n text expected: DAY 2,\n actual: Day 2");
  EXPECT_THAT(Try([&] { Press("A label"); }).first,
              testing::EndsWith("does not have a Button component attached"));
  label.SetActive(false);
  EXPECT_EQ(problem(), "Label object A label does not exist");
}

}  // namespace scenarios
