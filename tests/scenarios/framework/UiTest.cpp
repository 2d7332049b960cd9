/*
 * Plays frames of the running game until a condition holds or time is up. A condition returns the
 * text of what is missing, and an empty text means that it is met. Loading, pressing and the
 * assertions all go through WaitFor, which throws on a time-out and so ends the scenario.
 */
#include "framework/UiTest.h"

#include <limits>

#include "engine/canvas/PointerTarget.h"
#include "engine/scene/SceneLoader.h"

namespace scenarios {

void UiTest::WaitFor(const Condition& condition, float timeout) {
  const auto& clock = Game->Project().Get<engine::Clock>();
  float waited = 0;
  // Asked before the first frame, so a condition that is met already costs none. With a time-out
  // of 0, 0 > 0 is false, one frame runs, and the next miss throws.
  for (std::string missing = condition(); !missing.empty(); missing = condition()) {
    if (waited > timeout) throw engine::Error("Operation timed out: " + missing);
    Game->RunFrame();
    waited += clock.RealDeltaTime();
  }
}

void UiTest::Wait(float gameSeconds) {
  const auto& clock = Game->Project().Get<engine::Clock>();
  // Game time would not advance, and the loop below would run forever.
  if (clock.TimeScale() == 0) throw engine::Error("Time stands still");
  // The millisecond absorbs rounding in the summed frame times, which could otherwise cost one
  // frame more.
  for (const double end = clock.Time() + gameSeconds - 0.001; clock.Time() < end;) Game->RunFrame();
}

void UiTest::LoadScene(const std::string& name) {
  if (Game)
    Game->Project().Get<engine::scene::SceneLoader>().Load(name, engine::scene::LoadMode::Single, [] {});
  else
    // Icons and the picture of a failure are drawn, frames are not: that would take too long.
    Begin({.IsHeadless = true,
           .Frames = std::numeric_limits<int>::max(),
           .Screenshot = "none",
           .DataDir = Folder,
           .Scene = name,
           .ForcesTutorial = HasTutorial});
  WaitFor(SceneLoaded(World(), name));
}

void UiTest::Press(Object& button) {
  WaitFor(ButtonAccessible(button));
  engine::LogInfo("Button pressed: " + button.Name());
  engine::canvas::PointerTarget::Send(button, engine::canvas::Gesture::Click);
  Game->RunFrame();
}

void UiTest::Press(const std::string& buttonName) {
  AssertObjectActive(buttonName);
  Press(*World().Find(buttonName));
}

void UiTest::AssertObjectArrayActive(const std::vector<std::string>& ids) {
  for (const std::string& id : ids) AssertObjectActive(id);
  Game->RunFrame();
}

void UiTest::AssertObjectArrayInactive(const std::vector<std::string>& ids) {
  for (const std::string& id : ids) AssertObjectInactive(id);
  Game->RunFrame();
}

}  // namespace scenarios
