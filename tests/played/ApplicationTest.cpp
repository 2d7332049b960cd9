/*
 * Starts the whole program without a window and checks how it begins. Most tests construct an
 * Application on an empty data folder, run some frames and look into its scenes and services.
 * Others swap in substitutes for services first, or spoil the content files and expect the start
 * to be refused with an error.
 */
#include "app/composition/Application.h"

#include <gmock/gmock.h>

#include <filesystem>

#include "content/Game.h"
#include "core/profile/IPlayerService.h"
#include "core/settings/DailyQuestsHolder.h"
#include "engine/base/Errors.h"
#include "engine/base/Log.h"
#include "game/world/ISpawnPointValidator.h"
#include "game/world/loot/ILootSpawnService.h"
#include "played/EmptyFolder.h"

namespace app {
namespace {

struct ApplicationTest : testing::Test {
  // An Application made in a test body is gone by now, so nothing still uses the folder.
  ~ApplicationTest() override { std::filesystem::remove_all(Options.DataDir); }

  app::Options Options{.IsHeadless = true, .DataDir = EmptyFolder("wickerwind-application")};
};

void Play(Application& game, int frames) {
  for (int i = 0; i < frames; ++i) game.RunFrame();
}

TEST_F(ApplicationTest, LeadsFromTheSplashToTheGameScene) {
  Application game(Options);
  // The splash is there before the first frame has run.
  EXPECT_TRUE(game.World().FindScene("Splash"));
  Play(game, 30);
  EXPECT_FALSE(game.World().FindScene("Splash"));
  EXPECT_EQ(game.World().ActiveScene().Name(), "Game");
  EXPECT_TRUE(game.World().FindScene("Map_1"));
  auto& services = game.World().FindFirst<SceneContext>()->Services();
  EXPECT_FALSE(services.Get<game::world::ISpawnPointValidator>().Validate({0, 500, 0})) << "in the sky";
}

TEST_F(ApplicationTest, StartsTwentyTimesInOneProcessAndKnowsThePlayer) {
  // The count goes on through the whole process, so errors of earlier tests are in it and just the
  // difference matters.
  const int errorsBefore = engine::LoggedErrorCount();
  for (int start = 1; start <= 20; ++start) {
    // Each game ends with its round, before the next one starts. They share one data folder, which
    // is how the twentieth start can know of the nineteen before it.
    Application game(Options);
    Play(game, 15);
    EXPECT_EQ(game.Project().Get<core::profile::IPlayerService>().StartAppCount(), start);
  }
  EXPECT_EQ(engine::LoggedErrorCount(), errorsBefore);
}

struct NoLoot : game::world::ILootSpawnService {
  void InitLoot() override {}
  void SpawnLootOnMapRound() override {}
};

TEST_F(ApplicationTest, RunsWithAClassInPlaceOfAService) {
  ResourceSubstitute substitutes;
  substitutes.AddSubstitute<game::world::ILootSpawnService, NoLoot>();
  Application game(Options, substitutes);
  Play(game, 30);
  auto& services = game.World().FindFirst<SceneContext>()->Services();
  // The cast gives null for any other class, so this proves that the substitute was built.
  EXPECT_TRUE(dynamic_cast<NoLoot*>(&services.Get<game::world::ILootSpawnService>()));
}

TEST_F(ApplicationTest, HasDailyQuestsWhenAScenarioSetsSome) {
  // Declared before the game, so it outlives the game that is given it.
  core::settings::SimpleDailyQuestsBase quests(0, 0, {});
  ResourceSubstitute substitutes;
  substitutes.AddSubstitute<core::settings::IDailyQuestsBase>(quests);
  Application game(Options, substitutes);
  Play(game, 60);
  EXPECT_TRUE(game.World().Find("DailyQuestView"));
}

TEST_F(ApplicationTest, DoesNotBeginWithASubstituteThatNothingBinds) {
  // An object and not a class is offered here, which the installers do not ask for. A substitute
  // left unused must stop the start, or a test could run with the real service unnoticed.
  NoLoot object;
  ResourceSubstitute substitutes;
  substitutes.AddSubstitute<game::world::ILootSpawnService>(object);  // installers ask for a class
  // Limits Run, so the test also ends if the error does not come.
  Options.Frames = 200;
  EXPECT_THROW(Application(Options, substitutes).Run(), engine::Error);
}

TEST_F(ApplicationTest, DoesNotBeginWithFaultsInTemplatesOrModels) {
  // Three files get a fault each: an unknown script, an unknown effect and a misspelt key.
  content::Game files;
  files.Template("Rope", R"({"Use": "LooseThing", "Scripts": {"ModelVeiw": {"Model": "Rope"}}})");
  files.Template("Env_Bones", R"({"Scripts": {"InteractableView": {"HitFx": "Woodhit"}}})");
  files.Write("Models", "Apple.json", R"({"Parts": [{"Shap": "Ball"}]})");
  // One error must name all the faults, a line for each, with the models before the templates. The
  // pattern has to match the whole message, so a further fault would fail the test.
  EXPECT_THAT([&] { Application game(Options); },
              testing::ThrowsMessage<engine::Error>(testing::MatchesRegex(
                  "Models/Apple.json:1: Parts.0..Shap: unknown key; [^\n]*\n"
                  "Templates/Env_Bones.json:1: Scripts.InteractableView.HitFx: [^\n]*\n"
                  "Templates/Rope.json:1: Scripts.ModelVeiw: there is no such script")));
}

}  // namespace
}  // namespace app
