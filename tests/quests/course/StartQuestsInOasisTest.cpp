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
#include "quests/MissionSignals.h"
#include "quests/QuestExtensions.h"
#include "quests/Sketches.h"
#include "quests/course/StartQuestsInOasisSystem.h"

namespace quests {
namespace {

using ecs::EQuestStatus;
using ecs::QuestMatcher;

struct StartQuestsInOasisTest : testing::Test {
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
    EXPECT_TRUE(request.isDestroyed());
    std::vector<std::int64_t> started;
    for (const ecs::QuestEntity& start : Quests.GetGroup(QuestMatcher::StartQuest()))
      started.push_back(start.startQuest().QuestId);
    return started;
  }

  ecs::GameContext Game;
  ecs::QuestContext Quests;
  engine::compose::SignalBus Signals;
  StartQuestsInOasisSystem System{Quests, Game, Signals};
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
  EXPECT_THAT(Ask(ecs::Uid(8)), testing::IsEmpty());  // one that has gone again
  std::vector<std::int64_t> shown;
  Signals.Declare<signals::SignalShowQuest>();
  const auto listening = Signals.On<signals::SignalShowQuest>(
      [&](const signals::SignalShowQuest& show) { shown.push_back(show.Quest->idLong().Value); });
  EXPECT_THAT(Ask(ecs::Uid(5)), testing::ElementsAre(2));
  EXPECT_THAT(shown, testing::ElementsAre(3)) << "he has come to where it is to be done";
}

TEST_F(StartQuestsInOasisTest, AQuestThatIsGoingIsFoundByItsNumberOnly) {
  Add(5, Here, EQuestStatus::Completed);
  EXPECT_EQ(GetQuestToDo(Quests), nullptr);
  ecs::QuestEntity& waiting = Add(1, Here, EQuestStatus::Stopped);
  ecs::QuestEntity& running = Add(2, Here, EQuestStatus::Running);
  EXPECT_EQ(GetQuestToDo(Quests), &running);
  running.isDestroyed(true);
  EXPECT_EQ(GetQuestToDo(Quests), &waiting);
  EXPECT_EQ(GetQuestById(Quests, 2), &running);
  EXPECT_EQ(GetQuestById(Quests, 4), nullptr);
}

}  // namespace
}  // namespace quests
