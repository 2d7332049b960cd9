#include <gmock/gmock.h>
#include <malloc.h>

#include "ecs/model/ActionContext.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/GameMatcher.h"
#include "ecs/model/MarkerContext.h"
#include "ecs/model/MissionContext.h"
#include "ecs/model/QuestContext.h"
#include "ecs/model/SignalContext.h"
#include "ecs/model/TutorialContext.h"
#include "engine/base/Log.h"
#include "played/PlayedGame.h"

namespace app {
namespace {

// The sanitizers make it ten times slower, and keep freed memory to themselves.
#ifdef __SANITIZE_ADDRESS__
constexpr bool IsSanitized = true;
#else
constexpr bool IsSanitized = false;
#endif
constexpr int Minutes = IsSanitized ? 15 : 60;

struct HourTest : PlayedGame {
  HourTest() : PlayedGame(Starts::Later) { Start(true); }  // by the game's own numbers

  // Four minutes over the sand and one beside the balloon, with whatever comes there.
  void FlyAndLand() {
    Wait(240);
    Press(Key::F);
    Wait(7);
    Hold(Key::S, 2);
    Wait(45);
    Hold(Key::W, 3);
    Press(Key::F);
    Wait(1);
  }
  // Large pieces lie in the heap or beside it, as it happens.
  static std::size_t MemoryInUse() {
    const auto memory = mallinfo2();
    return memory.uordblks + memory.hblkhd;
  }
  // The least of it within six seconds: saves and walkable ground need memory for moments.
  std::size_t MemoryAtRest() {
    std::size_t least = MemoryInUse();
    for (int i = 0; i < 60; ++i) {
      Wait(0.1f);
      least = std::min(least, MemoryInUse());
    }
    return least;
  }
  // Requests that no system has carried out, by their kind. The marker of a letter near by is none of them.
  std::map<std::string, int> WhatWaits() {
    for (ecs::GameEntity& letter : Get<ecs::GameContext>().GetGroup(ecs::GameMatcher::Note()))
      letter.isDestroyed(true);
    Wait(0.2f);
    std::map<std::string, int> waiting;
    for (engine::entities::Context* context : std::initializer_list<engine::entities::Context*>{
             &Get<ecs::ActionContext>(), &Get<ecs::SignalContext>(), &Get<ecs::QuestContext>(),
             &Get<ecs::MissionContext>(), &Get<ecs::TutorialContext>(), &Get<ecs::MarkerContext>()})
      for (std::size_t kind = 0; kind < context->Info().Kinds.size(); ++kind)
        if (const int count = context->GroupOfKind(int(kind)).Count())
          waiting[std::string(context->Info().Kinds[kind])] = count;
    return waiting;
  }
};

TEST_F(HourTest, NothingIsLeftBehind) {
  const int errors = engine::LoggedErrorCount();
  for (int minute = 0; minute < 10; minute += 5) FlyAndLand();
  const auto waiting = WhatWaits();
  const std::size_t memory = MemoryAtRest();
  int most = 0;
  for (int minute = 10; minute < Minutes; minute += 5) {
    FlyAndLand();
    most = std::max(most, Get<ecs::GameContext>().Count());
  }
  EXPECT_LT(most, 500);
  EXPECT_THAT(WhatWaits(), testing::ContainerEq(waiting));
  if (!IsSanitized) {
    EXPECT_LT(MemoryAtRest(), memory * 1.03);
  }
  EXPECT_EQ(engine::LoggedErrorCount(), errors);
}

}  // namespace
}  // namespace app
