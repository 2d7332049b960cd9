/*
 * Builds the game scene from a chosen set of installers, without the screens, and checks that the
 * player still appears and walks. The test owns the ECS contexts, so it writes the stick and reads
 * the position there directly.
 */
#include <gtest/gtest.h>

#include <filesystem>

#include "app/Installers.h"
#include "app/composition/Application.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/InputContext.h"
#include "ecs/model/game/Position.h"
#include "ecs/model/input/Stick.h"
#include "ecs/runtime/EcsInstaller.h"
#include "game/TutorialState.h"
#include "played/EmptyFolder.h"

namespace app {
namespace {

TEST(NoScreensTest, ThePlayerWalksInAGameWithoutAPanel) {
  const std::string folder = EmptyFolder("wickerwind-no-screens");
  ecs::Contexts contexts;
  ecs::SystemCatalog systems;
  AddWorldSystems(systems);
  const ResourceSubstitute nothing;
  {
    // The contexts, systems and substitute stand outside this block because the scene refers to
    // them and must end first. The folder is removed after that.
    Application game({.IsHeadless = true, .DataDir = folder});
    game.Project().Get<Installers>().Add("Game", [&](engine::compose::Container& scene) {
      InstallTemplates(scene);
      InstallViews(scene);
      InstallAudio(scene);
      scene.Single<game::TutorialState>();
      InstallWorld(scene, nothing);
      ecs::InstallEcs(scene, contexts, systems, "Ecs");
    });
    for (int i = 0; i < 60; ++i) game.RunFrame();
    ASSERT_TRUE(contexts.game().playerEntity());
    // A copy, so it keeps the starting point while the component changes.
    const engine::Vector3 from = contexts.game().playerEntity()->position().Value;
    contexts.input().ReplaceStick(engine::Vector2{0, 1});
    for (int i = 0; i < 30; ++i) game.RunFrame();
    EXPECT_GT(Distance(contexts.game().playerEntity()->position().Value, from), 1);
  }
  std::filesystem::remove_all(folder);
}

}  // namespace
}  // namespace app
