/*
 * Starts the whole game without a window and follows a note from its place in an oasis until both
 * are gone. The test hangs a place for a letter below the oasis, registers it with the entity and
 * asks for the set-up through an action; the frames that follow do the work. Nothing happens
 * between calls of Run, so what an action leads to can be checked only after one.
 */
#include <gmock/gmock.h>

#include <filesystem>

#include "app/composition/Application.h"
#include "core/settings/IPlayerBase.h"
#include "ecs/model/ActionContext.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/GameMatcher.h"
#include "ecs/model/action/SetUpNotesInOasis.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/game/NoteModels.h"
#include "ecs/model/game/Transform.h"
#include "engine/base/Log.h"
#include "engine/render/ModelView.h"
#include "quests/notes/NoteModel.h"
#include "quests/notes/PlayerLevelGainedNct.h"

namespace app {
namespace {

using ecs::GameEntity;
using ecs::GameMatcher;
using engine::Vector3;

struct NotesTest : testing::Test {
  NotesTest() {
    // A run that was broken off may have left its data here, and the game would go on from them.
    std::filesystem::remove_all(Folder);
    Game = std::make_unique<Application>(
        Options{.IsHeadless = true, .DataDir = Folder, .IsDebug = true, .StartsFlight = true});
    Run(1);
  }
  ~NotesTest() override {
    // The game has to end before its folder is removed, since it works with the files in it.
    Game.reset();
    std::filesystem::remove_all(Folder);
  }
  void Run(int seconds) {
    // Counts 30 frames to a second: Run(5) makes 150 of them.
    for (int i = 0; i < seconds * 30; ++i) Game->RunFrame();
  }
  template <class Service>
  Service& Get() {
    return Game->World().FindFirst<SceneContext>()->Services().Get<Service>();
  }

  const std::string Folder = testing::TempDir() + "wickerwind-notes";
  std::unique_ptr<Application> Game;
};

TEST_F(NotesTest, ANoteLiesInItsOasisAndGoesWithIt) {
  // Taken before anything is done, so that only errors logged during this test count at the end.
  const int errors = engine::LoggedErrorCount();
  auto& game = Get<ecs::GameContext>();
  GameEntity& oasis = *game.GetGroup(GameMatcher::Oasis()).First();
  engine::scene::Object& ground = *oasis.transform().Value;

  engine::scene::Object& place = Game->World().Create("Letter");
  place.SetParent(&ground);
  place.SetLocalPosition({4, 0, 3});
  place.Add<quests::PlayerLevelGainedNct>(game, Get<core::settings::IPlayerBase>());  // any level will do
  auto& mark = place.Add<engine::render::ModelView>(Get<engine::render::Renderer>(),
                                                    engine::render::ModelViewSettings{.Model = "Note"});
  auto& letter = place.Add<quests::NoteModel>(quests::NoteModelSettings{.MissionId = 1});
  oasis.ReplaceNoteModels(std::vector<quests::INoteModel*>{&letter});
  Get<ecs::ActionContext>().CreateEntity().AddSetUpNotesInOasis(oasis.uid().Value);

  EXPECT_FALSE(mark.IsEnabled());  // only the note itself is to be seen

  const auto notes = game.GetGroup(GameMatcher::Note());
  // A copy, since the place itself moves on with its oasis during the next frames.
  const Vector3 before = place.Position();
  Run(5);
  ASSERT_EQ(notes.Count(), 1);
  const engine::scene::Object& note = *notes.First()->transform().Value;
  EXPECT_GT(place.Position().Z, before.Z + 1);  // the oasis drifts by
  EXPECT_LT((note.Position() - place.Position()).Length(), 0.01f);

  // Sets only a mark; the second that follows gives the game the frames to take the oasis and its
  // note away.
  oasis.isDestroyed(true);
  Run(1);
  EXPECT_EQ(notes.Count(), 0);
  EXPECT_EQ(engine::LoggedErrorCount(), errors);
}

}  // namespace
}  // namespace app
