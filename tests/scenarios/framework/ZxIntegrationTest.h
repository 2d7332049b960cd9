#pragma once

#include <deque>

#include "engine/base/Log.h"
#include "played/PlayedGame.h"

namespace scenarios {

// A scenario: plays the real game from its first scene on, and looks at the screen and at the world.
// A failing ASSERT ends it, also in a step that it calls. It then leaves a picture of its last frame and the
// end of the log in the build folder. An error in the log is a failure, too.
class ZxIntegrationTest : public app::PlayedGame {
 protected:
  ZxIntegrationTest() : PlayedGame(Starts::Later) {}

  // Registers doubles in `Substitutes`, before the game starts. They are members of the scenario's class.
  virtual void SubstituteResources() {}

  void SetUp() override;
  void TearDown() override;

  bool HasTutorial = true;

 private:
  void TakePicture();

  const int _errors = engine::LoggedErrorCount();
  std::deque<std::string> _log;  // its last lines
  engine::Subscription _lines;
};

}  // namespace scenarios
