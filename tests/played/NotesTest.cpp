/*
 * Starts a flight and follows the one note in it: it lies where its model is, drifts along with
 * the oasis, and goes when the oasis is destroyed, with no new error in the log.
 */
#include <gmock/gmock.h>

#include <filesystem>

#include "app/composition/Application.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/GameMatcher.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/game/NoteModel.h"
#include "ecs/model/game/Parent.h"
#include "ecs/model/game/Transform.h"
#include "engine/base/Log.h"
#include "engine/scene/Object.h"
#include "game/INoteModel.h"
#include "played/EmptyFolder.h"

namespace app {
namespace {

using ecs::GameEntity;
using ecs::GameMatcher;
using engine::Vector3;

struct PlayedNotesTest : testing::Test {
  PlayedNotesTest() {
    std::filesystem::remove_all(Folder);
    Game = std::make_unique<Application>(
        Options{.IsHeadless = true, .DataDir = Folder, .IsDebug = true, .StartsFlight = true});
    Run(1);
  }
  ~PlayedNotesTest() override {
    // The game ends first, as it may still use the folder.
    Game.reset();
    std::filesystem::remove_all(Folder);
  }
  void Run(int seconds) {
    // A second of play is 30 frames, so Run(5) makes 150.
    for (int i = 0; i < seconds * 30; ++i) Game->RunFrame();
  }
  template <class Service>
  Service& Get() {
    return Game->World().FindFirst<SceneContext>()->Services().Get<Service>();
  }

  const std::string Folder = EmptyFolder("wickerwind-notes");
  std::unique_ptr<Application> Game;
};

TEST_F(PlayedNotesTest, ANoteLiesInItsOasisAndGoesWithIt) {
  const int errors = engine::LoggedErrorCount();
  auto& game = Get<ecs::GameContext>();
  // The group follows the entities, so the same object counts 1 now and 0 after the oasis is gone.
  const auto notes = game.GetGroup(GameMatcher::Note());
  ASSERT_EQ(notes.Count(), 1);  // at the camp of the first oasis
  GameEntity& letter = *notes.First();
  const engine::scene::Object& place = letter.noteModel().Value->Transform();
  // The position is copied, while place is a reference that shows where the model has moved to.
  const Vector3 before = place.Position();
  Run(5);
  EXPECT_GT(place.Position().Z, before.Z + 1);  // the oasis drifts by
  EXPECT_LT((letter.transform().Value->Position() - place.Position()).Length(), 0.01f);

  // This only marks the oasis, found through the note's parent. The frames after it do the
  // removal, and letter and place must not be read from then on.
  game.GetEntityWithUid(letter.parent().Uid)->isDestroyed(true);
  Run(1);
  EXPECT_EQ(notes.Count(), 0);
  EXPECT_EQ(engine::LoggedErrorCount(), errors);
}

}  // namespace
}  // namespace app
