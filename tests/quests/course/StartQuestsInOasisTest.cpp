/*
 * Checks that a request naming an oasis starts the stopped quests at that oasis and no others. The
 * fixture puts quests and a request into a QuestContext, executes the system once, and reads the
 * StartQuest entities it has made.
 */
#include <gmock/gmock.h>

#include "ecs/model/GameContext.h"
#include "ecs/model/QuestMatcher.h"
#include "ecs/model/common/IdLong.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/game/Name.h"
#include "ecs/model/quest/QuestBuilder.h"
#include "ecs/model/quest/QuestStatus.h"
#include "ecs/model/quest/StartQuest.h"
#include "ecs/model/quest/StartQuestsInOasis.h"
#include "quests/Sketches.h"
#include "quests/course/StartQuestsInOasisSystem.h"

namespace quests {
namespace {

using ecs::EQuestStatus;
using ecs::QuestMatcher;

struct StartQuestsInOasisTest : testing::Test {
  // The entity keeps the address of the builder, which is why the tests pass fields of the fixture
  // and no temporaries.
  ecs::QuestEntity& Add(std::int64_t id, QuestSketch& builder, EQuestStatus status) {
    ecs::QuestEntity& quest = Quests.CreateEntity();
    quest.isQuest(true);
    quest.AddIdLong(id);
    quest.AddQuestBuilder(&builder);
    quest.AddQuestStatus(status);
    return quest;
  }
  // What is started when the oasis comes.
  std::vector<std::int64_t> Ask(ecs::Uid oasis) {
    ecs::QuestEntity& request = Quests.CreateEntity();
    request.AddStartQuestsInOasis(oasis);
    System.Execute();
    // The request has to be used up even when it starts nothing.
    EXPECT_TRUE(request.isDestroyed());
    std::vector<std::int64_t> started;
    // Start requests are not cleared between calls, so a second call would list those of the first
    // again.
    for (const ecs::QuestEntity& start : Quests.GetGroup(QuestMatcher::StartQuest()))
      started.push_back(start.startQuest().QuestId);
    return started;
  }

  ecs::GameContext Game;
  ecs::QuestContext Quests;
  // Declared after both contexts, because it is built from them.
  StartQuestsInOasisSystem System{Quests, Game};
  QuestSketch Here{"Oasis_first"}, Elsewhere{"Oasis_second"};
};

TEST_F(StartQuestsInOasisTest, WhatStoppedWithAnOasisGoesOnWithIt) {
  ecs::GameEntity& oasis = Game.CreateEntity();
  oasis.AddUid(ecs::Uid(5));
  oasis.AddName("Oasis_first");
  Add(1, Here, EQuestStatus::Created);
  Add(2, Here, EQuestStatus::Stopped);
  Add(3, Here, EQuestStatus::Running);
  Add(4, Here, EQuestStatus::Completed);
  Add(5, Elsewhere, EQuestStatus::Stopped);
  Add(6, Here, EQuestStatus::Stopped).isDestroyed(true);
  // No entity has Uid 8. As this call starts nothing, the next list holds only its own results.
  EXPECT_THAT(Ask(ecs::Uid(8)), testing::IsEmpty());  // one that has gone again
  // Only 2 is both stopped and here: 1, 3 and 4 have another status, 5 belongs elsewhere, and 6 is
  // already marked as destroyed.
  EXPECT_THAT(Ask(ecs::Uid(5)), testing::ElementsAre(2));
}

}  // namespace
}  // namespace quests
