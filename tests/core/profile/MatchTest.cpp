/*
 * Checks three pieces around a match: the board of leaders, the nicknames handed out and the
 * rewards for the result. The board finds leaders both by place and by uid, the nickname service
 * goes through its whole list before a name returns, and the calculator rounds to whole amounts.
 */
#include <gmock/gmock.h>
#include <gtest/gtest.h>

#include <set>

#include "core/profile/GameResultRewardCalculator.h"
#include "core/profile/Leaderboard.h"
#include "core/profile/NicknameService.h"
#include "core/services/EngineRandomProvider.h"
#include "engine/base/Errors.h"

namespace core::profile {
namespace {

using ecs::Uid;
using testing::ThrowsMessage;

TEST(LeaderboardTest, SortsByFollowersAndKnowsEachLeaderOnce) {
  Leaderboard board;
  board.Add({.FollowerCount = 3, .Name = "Ann", .Uid = Uid(1)});
  board.Add({.FollowerCount = 9, .Name = "Ben", .Uid = Uid(2)});
  board.Sort();
  EXPECT_EQ(board.ToList()[0].Name, "Ben");
  // Sorting has moved Ann from first to second place, so the lookup by uid must follow the move.
  EXPECT_EQ(board[Uid(1)].Name, "Ann");
  EXPECT_THAT([&] { board.Add({.Uid = Uid(2)}); },
              ThrowsMessage<engine::Error>("[Leaderboard] Contain leader uid: Uid #2"));
  EXPECT_THAT([&] { board[Uid(7)]; },
              ThrowsMessage<engine::Error>("[Leaderboard] No leader in board uid: Uid #7"));
  EXPECT_THROW(board.Remove(Uid(7)), engine::OutOfRangeError);
  board.Remove(Uid(2));
  EXPECT_EQ(board.Count(), 1);
}

struct ThreeNames : INicknameDao {
  std::optional<NicknamesVo> Load() const override { return NicknamesVo{{"Ann", "Ben", "Cid"}}; }
};

TEST(Nicknames, ComeAgainOnlyWhenAllAreUsed) {
  ThreeNames list;
  engine::Random chance;
  EngineRandomProvider random(chance);
  NicknameService service(list, random);
  // Before Initialize there are no names to draw, which gives an empty text and no error.
  EXPECT_EQ(service.GetRandomNickname(), "");
  service.Initialize();
  for (int round = 0; round < 3; ++round) {
    std::set<std::string> names;
    for (int i = 0; i < 3; ++i) names.insert(service.GetRandomNickname());
    // A set drops repeats, so three names after three draws mean that none came twice in the
    // round.
    EXPECT_THAT(names, testing::ElementsAre("Ann", "Ben", "Cid"));
  }
}

struct Rewards : settings::IPlayerGameRewardVo {
  const settings::RewardXpCoefficients& XpForFollowersCoeffs() const override { return Followers; }
  const settings::RewardXpCoefficients& XpForEliminationsCoeffs() const override { return Eliminations; }
  float CoinsPerCapturedFollower() const override { return 0.5f; }
  float CoinsPerElimination() const override { return 2; }
  settings::RewardXpCoefficients Followers{1, 3, 2}, Eliminations{10, 0, 1};
};

TEST(MatchRewards, RoundHalvesToTheEvenNeighbour) {
  const Rewards rewards;
  const GameResultRewardCalculator calculator(rewards);
  // The 2.5 is rounded to 2 before it is multiplied: 8 + 20 = 28, where rounding at the end would
  // give 30.
  EXPECT_EQ(calculator.CalcXpReward(1, 4, 2), 4 * 2 + 2 * 10);  // 2.5 for each follower
  // 5 * 0.5 + 1 * 2 lies halfway between 4 and 5, and 4 is the even one.
  EXPECT_EQ(calculator.CalcCoinsReward(5, 1), 4);               // 4.5
}

}  // namespace
}  // namespace core::profile
