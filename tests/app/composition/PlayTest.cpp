/*
 * Lets the game run frame by frame while a test presses keys and moves the mouse, then compares
 * where things have come to. Keys and movements wait in two fields until the next input phase
 * hands them to the game, so they take effect only while frames run. Wait drives the frames and
 * also keeps the greatest height of the player.
 */
#include <gtest/gtest.h>

#include <filesystem>

#include "app/composition/Application.h"
#include "engine/input/Input.h"

namespace app {
namespace {

using engine::Vector3;
using engine::input::Key;

// Plays the whole game with keys and mouse, as a person at a desktop does.
struct PlayTest : testing::Test {
  PlayTest() {
    std::filesystem::remove_all(Folder);
    Game = std::make_unique<Application>(
        Options{.IsHeadless = true, .DataDir = Folder, .IsDebug = true, .StartsFlight = true});
    _hands =
        Game->Project().Get<engine::frame::FrameDriver>().On(engine::frame::Phase::Input, "hands", [this] {
          auto& input = Game->Project().Get<engine::input::Input>();
          // The exchange empties the list, so a key that was queued once is pressed in one frame
          // and not again in the next.
          for (const Key key : std::exchange(_pressed, {})) input.Press(key);
          input.MoveMouse({}, std::exchange(_mouse, {}));
        });
    Wait(1);
  }
  ~PlayTest() override {
    Game.reset();
    std::filesystem::remove_all(Folder);
  }

  void Wait(float seconds) {
    // The 0.01 absorbs the rounding of the added steps, which could otherwise cost one frame too
    // many.
    for (float t = 0; t < seconds - 0.01f; t += engine::Clock::FixedStep) {
      Game->RunFrame();
      Highest = std::max(Highest, At("Player").Y);
    }
  }
  void Press(Key key) {
    _pressed.push_back(key);
    Game->RunFrame();
    Game->Project().Get<engine::input::Input>().Release(key);
  }
  void Hold(Key key, float seconds) {
    _pressed.push_back(key);
    Wait(seconds);
    Game->Project().Get<engine::input::Input>().Release(key);
    Wait(0.1f);
  }
  void MoveMouse(engine::Vector2 by) {
    _mouse = by;
    Wait(0.1f);
  }
  Vector3 At(std::string_view name) {
    const engine::scene::Object* object = Game->World().Find(name);
    // An object that isn't there yet counts as standing at zero, so Wait can ask for the player
    // from the first frame on.
    return object ? object->Position() : Vector3{};
  }

  const std::string Folder = testing::TempDir() + "wickerwind-play";
  std::unique_ptr<Application> Game;
  float Highest = 0;

 private:
  std::vector<Key> _pressed;
  engine::Vector2 _mouse;
  engine::Subscription _hands;
};

TEST_F(PlayTest, FliesLandsWalksOffTheDeckJumpsAndClimbsBack) {
  Wait(14);
  EXPECT_NEAR(At("FurnitureContainer").Y, 14, 0.2f);
  EXPECT_NEAR(At("Player").Y, 14.1f, 0.2f);
  Press(Key::F);
  Wait(7);
  EXPECT_NEAR(At("FurnitureContainer").Y, 0, 0.01f);
  EXPECT_LT(Distance(At("Player"), {0, 0.1f, -1.8f}), 0.05f);

  Hold(Key::S, 2);
  EXPECT_LT(Distance(At("Player"), {0, 0, -9.8f}), 0.3f);
  // The flight has brought this to about 14, which would hide the height of the jump.
  Highest = 0;
  Press(Key::Space);
  Wait(2);
  EXPECT_NEAR(Highest, 1.9f, 0.05f);

  // 900 to the right turn him by 90 degrees. What was forward now lies to his left, so A takes him
  // back the way that S took him.
  MoveMouse({900, 0});
  EXPECT_NEAR(Game->World().Find("Camera")->Rotation().EulerAngles().Y, 90, 0.1f);
  Hold(Key::A, 2);
  EXPECT_LT(Distance(At("Player"), {0, 0.1f, -1.8f}), 0.3f);
}

}  // namespace
}  // namespace app
