/*
 * Starts a player service on files in a test folder, then starts it again to see what was kept. A
 * start loads or makes the player and counts itself; later changes to coins stay in memory until
 * they are stored. Further tests cover the step from experience to level and what a proxy around
 * the service tells its notifier.
 */
#include <gmock/gmock.h>
#include <gtest/gtest.h>

#include "core/profile/PlayerInitializer.h"
#include "core/profile/PlayerService.h"
#include "core/proxies/MarksOfCalls.h"
#include "core/services/EngineRandomProvider.h"
#include "core/storage/LocalStorageDao.h"
#include "engine/base/Errors.h"
#include "engine/files/FilesTest.h"
#include "proxies/PlayerServiceProxy.h"

namespace core::profile {
namespace {

struct Levels : settings::IPlayerXpProgressionVo {
  const std::vector<settings::PlayerLevelProgression>& PlayerXpProgressions() const override { return List; }
  std::vector<settings::PlayerLevelProgression> List{{1, 100}, {2, 201}, {3, 600}};
};

struct PlayerTest : engine::files::FilesTest {
  // As a start of the program does it.
  struct Start {
    // The random source, factory and initializer end with this constructor, so nothing that stays
    // in Service may refer to them.
    explicit Start(PlayerTest& test) : Calculator(test.Progression), Dao(test.Folder, "/plrdata") {
      EngineRandomProvider random(test.Chance);
      DefaultPlayerVoFactory factory(random);
      PlayerInitializer(Service, Service, factory).Initialize();
    }
    PlayerLevelCalculator Calculator;
    core::LocalStorageDao<PlayerVo> Dao;
    // Built from the two members above, so it has to stay below them.
    PlayerService Service{Dao, Calculator};
  };

  Levels Progression;
  engine::Random Chance;
};

TEST_F(PlayerTest, IsMadeOnceAndThenKept) {
  std::string name;
  {
    Start first(*this);
    name = first.Service.GetPlayer()->Name;
    EXPECT_THAT(name, testing::MatchesRegex("Player_[1-9][0-9][0-9][0-9]"));
    EXPECT_EQ(first.Service.StartAppCount(), 1);
    EXPECT_EQ(first.Service.LastMatchMode(), EMatchMode::VersusAi);
    Folder.Finish();
    // The file holds compact JSON in Base64, with the match mode by name and this start already
    // counted, before the test has called StorePlayer.
    EXPECT_EQ(engine::Base64Decode(Content("plrdata")),
              R"({"BestScore":0,"Coins":0,"Experience":0,"LastMatchMode":"VersusAi","Name":")" + name +
                  R"(","BattleCount":0,"StartAppCount":1,"InventorySlots":0,"GasolineHintDisplayed":0})");

    EXPECT_EQ(first.Service.SetCoins(50), 50);
    first.Service.StorePlayer();
    first.Service.SetCoins(70);  // never stored
  }
  // Reads the same folder: 50 was stored, and the end of the first start did not write the later
  // 70.
  Start second(*this);
  EXPECT_EQ(second.Service.StartAppCount(), 2);
  EXPECT_EQ(second.Service.Coins(), 50);
  EXPECT_EQ(second.Service.GetPlayer()->Name, name);
}

TEST_F(PlayerTest, BeginsAnewBesideADamagedFile) {
  Put("plrdata", "what is this?");
  EXPECT_EQ(Start(*this).Service.StartAppCount(), 1);
  // The unreadable content is kept under a second name, so making a new player does not destroy
  // it.
  EXPECT_EQ(Content("plrdata.damaged"), "what is this?");
}

TEST_F(PlayerTest, RisesWithExperience) {
  struct Case {
    int Experience, Level;
    EExpLevelName Name;
    float Progress;
  };
  Start start(*this);
  // A level lasts until its number is reached: 100 is already level 2, 200 is still below 201, and
  // from 600 on the last level holds.
  for (const Case& each : {Case{0, 1, EExpLevelName::Newbie, 0},
                           {100, 2, EExpLevelName::Member, 0},
                           {150, 2, EExpLevelName::Member, 0.5f},
                           {200, 2, EExpLevelName::Member, 0},
                           {600, 3, EExpLevelName::Profi, 0},
                           {9000, 3, EExpLevelName::Profi, 0.11f}}) {
    start.Service.GetPlayer()->Experience = each.Experience;
    EXPECT_EQ(start.Service.Level(), each.Level) << each.Experience;
    EXPECT_EQ(start.Service.ExpLevelName(), each.Name) << each.Experience;
    EXPECT_EQ(start.Calculator.CalcPlayerLevelProgress(each.Experience), each.Progress) << each.Experience;
  }
  // The calculator sees the new list without a new start; the experience is still 9000 from the
  // last case.
  Progression.List = {{5, 10}, {6, 20}};
  EXPECT_EQ(start.Service.ExpLevelName(), EExpLevelName::Immortal);
}

struct Ear : proxies::INotifier {
  void Before(const proxies::MethodMessage&) override {}
  void After(const proxies::ReturnMessage& message) override {
    Heard = std::string(message.MethodInfo.Name) + ": " + message.ReturnValue.ToText();
    const auto* property = message.MethodInfo.FindMark(proxies::marks::SetUserProperty);
    // Property is a view into the mark's key, so that text has to outlive the message.
    Property = property ? property->Key : "";
  }
  std::string Heard;
  std::string_view Property;
};

TEST_F(PlayerTest, TellsReportsOfCoinsAndExperience) {
  Start start(*this);
  Ear ear;
  PlayerServiceProxy proxy(start.Service, ear);
  EXPECT_EQ(proxy.AddCoins(20, EResourceItemType::Reward, EResourceItemId::SpinnerFree), 20);
  EXPECT_EQ(ear.Heard, "AddCoins: 20");
  // AddCoins carries no mark for a user property, unlike SetCoins and AddExperience, which name
  // theirs.
  EXPECT_EQ(ear.Property, "");
  proxy.SetCoins(5);
  EXPECT_EQ(ear.Heard, "SetCoins: 5");
  EXPECT_EQ(ear.Property, "Coins");
  proxy.AddExperience(7, EResourceItemType::Reward, EResourceItemId::SpinnerFree);
  EXPECT_EQ(ear.Property, "Experience");
  proxy.GetPlayer();
  // SetCoins replaced the earlier 20, so the coins are 5 and not 25.
  EXPECT_THAT(ear.Heard, testing::StartsWith("GetPlayer: BestScore: 0, Coins: 5, Experience: 7, "));
}

}  // namespace
}  // namespace core::profile
