/*
 * Checks which quest QuestToDo picks as the one that can be done soonest. Each Situation is turned
 * into fresh contexts: oases that are there, quests with a status, and the index of the next oasis
 * in a queue of four. The place of the quest found is then compared with the expected one, where
 * an empty text means that there is none.
 */
#include "quests/QuestToDo.h"

#include <gtest/gtest.h>

#include <list>

#include "core/settings/IOasisBase.h"
#include "core/settings/MapVo.h"
#include "core/settings/MatchSettings.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/MatchContext.h"
#include "ecs/model/QuestContext.h"
#include "ecs/model/game/Name.h"
#include "ecs/model/game/Position.h"
#include "ecs/model/match/OasisSpawnIndex.h"
#include "ecs/model/match/Settings.h"
#include "ecs/model/quest/QuestBuilder.h"
#include "ecs/model/quest/QuestStatus.h"
#include "quests/Sketches.h"

namespace quests {
namespace {

using enum ecs::EQuestStatus;

// Four oases come one after the other, again and again.
struct Queue : core::settings::IOasisBase {
  const std::vector<std::string>& OasisSpawnQueue() const override { return Names; }
  const core::settings::OasisVo& GetOasisByName(const std::string&) const override {
    throw engine::Error("has none");
  }
  const core::settings::OasisVo* GetTutorialOasis() const override { return nullptr; }
  const std::vector<core::settings::OasisVo>& GetOases() const override { throw engine::Error("has none"); }

  std::vector<std::string> Names{"Hollow", "Kiln", "Pools", "Warren"};
};

struct Situation {
  const char* Name;
  std::vector<std::pair<const char*, ecs::EQuestStatus>> Quests;
  std::vector<std::pair<const char*, float>> Oases;  // that are there, and how far ahead
  int Next;                                          // which one of the queue comes next
  const char* ToDo;                                  // where the quest to do is
};

struct QuestToDoTest : testing::TestWithParam<Situation> {};

TEST_P(QuestToDoTest, IsTheOneThatHeCanDoSoonest) {
  const Situation& now = GetParam();
  ecs::GameContext game;
  ecs::MatchContext match;
  ecs::QuestContext quests;
  const Queue queue;
  match.ReplaceOasisSpawnIndex(now.Next);
  // Both settings are handed on by address, so they have to live until the end of the test.
  const core::settings::MapVo map{.SafeAreaRadius = 70};
  core::settings::MatchSettings settings{.MapSettings = &map};
  match.ReplaceSettings(&settings);
  for (const auto& [name, ahead] : now.Oases) {
    ecs::GameEntity& oasis = game.CreateEntity();
    oasis.isOasis(true);
    oasis.AddName(name);
    // Ahead is towards negative z: 250 ahead gives z = -250, while -60 means behind and gives z =
    // 60.
    oasis.AddPosition(engine::Vector3{20, 0, -ahead});
  }
  // A list, because the entities keep pointers to the sketches; a growing vector would move them.
  std::list<QuestSketch> sketches;
  for (const auto& [place, status] : now.Quests) {
    ecs::QuestEntity& quest = quests.CreateEntity();
    quest.isQuest(true);
    quest.AddQuestBuilder(&sketches.emplace_back(place));
    quest.AddQuestStatus(status);
  }
  const ecs::QuestEntity* const toDo = QuestToDo(quests, game, match, queue).Find();
  // The conditional yields a std::string, so the texts are compared, not the pointers.
  EXPECT_EQ(toDo ? toDo->questBuilder().Value->LocationName() : "", now.ToDo);
}

// Kiln 60 behind is still within the radius of 70 and wins, even with the 20 aside (about 63); 80
// behind is outside, so Pools wins. With no oasis there, the queue decides. Next 2 means Pools,
// Warren, Hollow, Kiln, so Warren comes before Hollow. Next 4 is past the end and starts again at
// Hollow, then Kiln, so Kiln comes before Warren.
INSTANTIATE_TEST_SUITE_P(
    Quests, QuestToDoTest,
    testing::Values(
        Situation{"Nothing", {{"Kiln", Created}, {"Hollow", Completed}}, {}, 0, ""},
        Situation{"HereOrLater", {{"Pools", Running}, {"Kiln", Running}}, {{"Kiln", 0}}, 2, "Kiln"},
        Situation{"OfTwoOases",
                  {{"Pools", Running}, {"Kiln", Running}},
                  {{"Pools", 250}, {"Kiln", -60}},
                  3,
                  "Kiln"},
        Situation{
            "GoneBy", {{"Kiln", Running}, {"Pools", Running}}, {{"Kiln", -80}, {"Pools", 250}}, 3, "Pools"},
        Situation{
            "ComesNext", {{"Hollow", Running}, {"Warren", Stopped}, {"Kiln", Stopped}}, {}, 2, "Warren"},
        Situation{"ComesRoundAgain", {{"Warren", Running}, {"Kiln", Stopped}}, {}, 4, "Kiln"}),
    [](const auto& info) { return std::string(info.param.Name); });

}  // namespace
}  // namespace quests
