#pragma once

#include <gtest/gtest.h>

#include <functional>
#include <memory>
#include <string>
#include <string_view>
#include <vector>

#include "app/composition/Application.h"
#include "ecs/model/ObjectType.h"
#include "engine/base/Subscription.h"
#include "engine/base/Vector.h"
#include "engine/input/Input.h"

namespace ecs {
class GameEntity;
}

namespace app {

// The whole game without a window, played with keys and mouse as a person at a desktop does. The balloon
// takes off by itself; F lands it and takes off again. It is played by steady numbers, see UseSteadySettings.
struct PlayedGame : testing::Test {
  using Key = engine::input::Key;

  PlayedGame();
  ~PlayedGame() override;

  // Ends the game that runs, as suddenly as a power cut, and starts it again.
  void Start(bool takesOff, bool hasTutorial = false);
  // Saves in each of the next frames. After each the power could be cut, so `look` is called in a game that
  // is started from there.
  void CutPowerInEachFrame(const std::function<void()>& look);

  void Wait(float seconds);
  void Press(Key key);
  void Hold(Key key, float seconds);
  void MoveMouse(engine::Vector2 by);
  // A free mouse on the screen, in pixels from the bottom left.
  void Mouse(engine::input::PointerStep step, engine::Vector2 at);
  engine::Vector3 At(std::string_view name);
  // One movement of the mouse. Answers how many degrees were missing before it.
  float TurnTo(engine::Vector3 at);
  void LookAt(engine::Vector3 at);
  void GoTo(engine::Vector3 at, float near);

  int InBag(ecs::ObjectType type);
  ecs::GameEntity& Lay(ecs::ObjectType type, engine::Vector3 at);
  // Of the running game scene.
  template <class Service>
  Service& Get() {
    return SceneServices().Get<Service>();
  }
  engine::compose::Container& SceneServices();

  const std::string Folder;
  std::string FirstScene = "Splash";
  std::unique_ptr<Application> Game;
  float Highest = 0;  // the player's

 protected:
  // For a test that prepares something first, and calls Start or Begin itself.
  enum class Starts { Later };
  explicit PlayedGame(Starts);

  // Plays by core/settings/SteadySettings.h, except where the test has put something in their place before.
  // Without this call the game's own numbers count, which suits a test of the content.
  void UseSteadySettings();

  void Begin(const Options& options);

  ResourceSubstitute Substitutes;

 private:
  void CutPower();

  bool _hasTutorial = false;
  std::vector<Key> _pressed;
  engine::Vector2 _mouse;
  std::vector<engine::input::PointerChange> _pointer;
  engine::Subscription _hands;
};

}  // namespace app
