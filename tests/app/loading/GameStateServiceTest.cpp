/*
 * Sends the signals for a pause and a new game to the service and checks in which order it calls
 * its neighbours. Part of the work is done at once, and the rest waits until the scheduler ends
 * the frame, so the test looks at the calls twice.
 */
#include "app/loading/GameStateService.h"

#include <gmock/gmock.h>
#include <gtest/gtest.h>

#include "core/signals/WindowSignals.h"
#include "game/world/GameSignals.h"
#include "persistence/state/GameState.h"

namespace app {
namespace {

// One object stands in for four services. They write into the same list, which is how the order of
// calls across different interfaces becomes visible.
struct Neighbours : ecs::IBootstrap,
                    core::IPersistenceService,
                    core::IDao<persistence::GameState>,
                    game::world::INoiseService {
  void Reset() override { Told.push_back("reset"); }
  void Pause(bool isPaused) override { Told.push_back(isPaused ? "pause" : "go on"); }
  void RemoveStored() override { Told.push_back("remove record"); }
  // Saving and loading leave no trace in the list, so this test says nothing about them.
  void Save(persistence::GameState&) override {}
  std::unique_ptr<persistence::GameState> Load() override { return nullptr; }
  void Remove() override { Told.push_back("remove saved game"); }
  game::world::NoiseResult GetTotalNoise() override { return {}; }
  void DestroyAllNoise() override { Told.push_back("silence"); }
  std::vector<std::string> Told;
};

TEST(GameStateServiceTest, ANewGameBeginsWhenTheFrameIsOver) {
  engine::Clock clock;
  engine::streams::Scheduler scheduler(clock);
  engine::compose::SignalBus bus;
  bus.Declare<signals::SignalNewGame>();
  bus.Declare<signals::SignalPauseGame>();
  bus.Declare<signals::SignalCloseAllWindows>();
  Neighbours all;
  const auto closing =
      bus.On<signals::SignalCloseAllWindows>([&](const auto&) { all.Told.push_back("close"); });
  GameStateService service(all, {&all}, all, all, bus, scheduler);
  service.Initialize();

  bus.Fire(signals::SignalPauseGame{true});
  bus.Fire(signals::SignalNewGame{});
  // Takes the list and leaves it empty, so the check below sees only what the end of the frame
  // adds.
  EXPECT_THAT(std::exchange(all.Told, {}), testing::ElementsAre("pause", "silence"));
  scheduler.EndFrame();
  EXPECT_THAT(all.Told, testing::ElementsAre("remove record", "remove saved game", "close", "reset"));
}

}  // namespace
}  // namespace app
