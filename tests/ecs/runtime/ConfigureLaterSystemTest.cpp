/*
 * Checks that Configure is called once, on the thirtieth scheduler update after the latest
 * Initialize.
 */
#include "ecs/runtime/ConfigureLaterSystem.h"

#include <gtest/gtest.h>

namespace ecs {
namespace {

TEST(ConfigureLater, WaitsThirtyFramesAndANewGameWaitsAnew) {
  struct Journal {
    void Configure() { ++Configured; }
    int Configured = 0;
  } journal;
  engine::Clock clock;
  engine::streams::Scheduler scheduler(clock);
  ConfigureLaterSystem system(journal, scheduler);
  const auto run = [&](int frames) {
    for (int i = 0; i < frames; ++i) scheduler.Update();
    return journal.Configured;
  };
  system.Initialize();
  EXPECT_EQ(run(20), 0);
  // Starting again drops the first wait, which would otherwise end 10 frames into the next 29.
  system.Initialize();
  EXPECT_EQ(run(29), 0);
  EXPECT_EQ(run(1), 1);
  EXPECT_EQ(run(60), 1);
}

}  // namespace
}  // namespace ecs
