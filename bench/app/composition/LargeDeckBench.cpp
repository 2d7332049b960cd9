// What players build over weeks. Most of it is hidden behind walls, and must not cost as if it were seen.
#include <benchmark/benchmark.h>

#include <filesystem>

#include "DrawFrames.h"
#include "LeaveSplash.h"
#include "app/composition/Application.h"
#include "ecs/model/ActionContext.h"
#include "ecs/model/action/PlayerLook.h"
#include "engine/canvas/DebugGui.h"
#include "game/building/IFurnitureFactory.h"

namespace app {
namespace {

using ecs::ObjectType;

constexpr int Left = -6, Right = 6, Front = 4, Back = 14;  // of the rooms, behind the first deck

// 51 floors, 61 walls and 30 pieces of furniture, with what a new game has.
void BuildRooms(game::building::IFurnitureFactory& build) {
  constexpr ObjectType Furniture[] = {ObjectType::Chest, ObjectType::Workbench, ObjectType::Bed,
                                      ObjectType::Table, ObjectType::PottedPalm};
  const auto across = engine::Quaternion::Euler(0, 90, 0);
  int count = 0;
  for (int z = Front; z <= Back; z += 2)
    for (int x = Left; x <= Right; x += 2) {
      build.Create(ObjectType::WoodenFloor, {x, 0, z}, {});
      if (x != 0) build.Create(ObjectType::WoodenWall, {x, 0, z + 1}, {});
      if (z % 4 == 0 || x == Left) build.Create(ObjectType::WoodenWall, {x - 1, 0, z}, across);
      if (count < 30 && x != 0) build.Create(Furniture[count++ % std::size(Furniture)], {x, 1, z}, {});
    }
}

void DrawALargeDeck(benchmark::State& state) {
  const auto folder = std::filesystem::temp_directory_path() / "wickerwind-deck-bench";
  std::filesystem::remove_all(folder);
  Application game({.IsHeadless = true,
                    .Frames = 60,  // from then on each one is drawn
                    .Screenshot = "none",
                    .DataDir = folder,
                    .IsDebug = true,
                    .StartsFlight = true});
  LeaveSplash(game);
  game.Project().Get<engine::canvas::DebugGui>().IsShown = false;
  auto& services = game.World().FindFirst<SceneContext>()->Services();
  BuildRooms(services.Get<game::building::IFurnitureFactory>());
  services.Get<ecs::ActionContext>().CreateEntity().AddPlayerLook(engine::Quaternion::Euler(3, 28, 0));
  for (int frame = 0; frame < 90; ++frame) game.RunFrame();
  DrawFrames(state, game);
}
BENCHMARK(DrawALargeDeck)
    ->Unit(benchmark::kMillisecond)
    ->Iterations(100)
    ->MeasureProcessCPUTime()
    ->UseRealTime();

}  // namespace
}  // namespace app
