/*
 * Checks how rewards fly from the result view to the counters for coins and experience, with their
 * sounds, and how the ranking is laid out. RunRewardAnimation gets the reward, the amount the
 * counter starts from, the counter and a callback; the tests then run the time out and read the
 * counter's text. Ears records the sounds by name, and Least takes the chance out of the flight.
 */
#include "core/audio/Ears.h"
#include "ui/UiFixture.h"
#include "ui/rewards/GameResultView.h"
#include "ui/rewards/UiCoinsView.h"
#include "ui/rewards/UiExperienceBarView.h"

namespace ui::rewards {
namespace {

// Answers with the lowest value each time, so that the animations run alike in each test.
struct Least : core::IRandomProvider {
  float Value() override { return 0; }
  int Range(int min, int) override { return min; }
  float Range(float min, float) override { return min; }
  engine::Vector2 GetNormalizedVector2() override { return {}; }
};

struct GameResultTest : UiFixture {
  GameResultTest() {
    Scene.Instance<core::audio::IZxAudio>(Audio);
    Scene.Instance<core::IRandomProvider>(Random);
  }
  template <class View>
  View& Show() {
    View& view = Scene.Get<UiPanels>().Create<View>(Canvas);
    view.Show();
    Frame();
    return view;
  }
  core::audio::Ears Audio;
  Least Random;
};

TEST_F(GameResultTest, RewardsFlyToTheirCounter) {
  const struct {
    int Amount;
    std::size_t Icons;
    const char* Shown;
  } cases[] = {{3, 4, "10"}, {20, 21, "27"}, {100, 21, "107"}, {0, 0, "7"}};
  for (const auto& [amount, icons, shown] : cases)
    for (const bool hasLost : {false, true}) {
      UiCoinsView& coins = Show<UiCoinsView>();
      GameResultView& view = hasLost ? Show<GameResultDefeatView>() : Show<GameResultView>();
      coins.TextCoins->SetText("7");
      // Audio lives as long as the fixture, so sounds of the round before would be counted too.
      Audio.Heard.clear();
      int completed = 0;
      view.RunRewardAnimation({.RewardType = ecs::ERewardType::Coins, .Amount = amount}, 7, coins.Counter(),
                              [&] { ++completed; });
      Run(4);
      EXPECT_EQ(completed, 1);
      EXPECT_EQ(coins.TextCoins->Text(), shown);
      EXPECT_EQ(Audio.Heard, std::vector<std::string>(icons, "AddCoin"));
      EXPECT_EQ(coins.ImageCoins->Owner().LocalScale(), engine::Vector3::One());
      // Both views are created anew in each round, so the old ones have to go first.
      view.Destroy();
      coins.Destroy();
    }
}

TEST_F(GameResultTest, CoinsAndExperienceFlyTogether) {
  UiCoinsView& coins = Show<UiCoinsView>();
  UiExperienceBarView& experience = Show<UiExperienceBarView>();
  GameResultView& view = Show<GameResultView>();
  int completed = 0;
  view.RunRewardAnimation({.RewardType = ecs::ERewardType::Coins, .Amount = 3}, 0, coins.Counter(),
                          [&] { ++completed; });
  // Starts while the coins are still flying. Each flight keeps its own counter and callback, so
  // both must report and neither may cut the other short.
  view.RunRewardAnimation({.RewardType = ecs::ERewardType::Experience, .Amount = 5}, 0, experience.Counter(),
                          [&] { ++completed; });
  Run(4);
  EXPECT_EQ(completed, 2);
  EXPECT_EQ(coins.TextCoins->Text(), "3");
  EXPECT_EQ(experience.TextExperience->Text(), "5");
}

TEST_F(GameResultTest, ClosingTheViewEndsItsSounds) {
  UiCoinsView& coins = Show<UiCoinsView>();
  GameResultView& view = Show<GameResultView>();
  view.TestRewardAnimation(ecs::ERewardType::Coins, true);
  Run(1);
  view.Destroy();
  // Leaves a moment for the view to go before the sounds are counted; from then on 3 seconds must
  // pass in silence.
  Run(0.1f);
  const std::size_t heard = Audio.Heard.size();
  Run(3);
  EXPECT_EQ(Audio.Heard.size(), heard);
  // Proves that the view was closed in mid-flight. With the counter already at 100, the silence
  // would say nothing.
  EXPECT_NE(coins.TextCoins->Text(), "100");
}

// Their files fit to what the views name.
TEST_F(GameResultTest, TheRankingHasRows) {
  GameResultView& view = Show<GameResultView>();
  view.Ranking.Create().TextName->SetText("Ada");
  // The player's own row is a type of its own, put by hand under the same root as the rows from
  // Ranking.Create, so the two together make 2 children.
  auto& own = Scene.Get<UiPanels>().Create<PlayerResultPlace>(*view.Ranking.Root);
  own.Show();
  own.TextName->SetText("You");
  EXPECT_EQ(view.Ranking.Root->Children().size(), 2u);
  Frame();
  // Compares the columns by their X, which must grow from rank to name to score.
  const auto left = [](const engine::canvas::TextView& text) { return text.Owner().Position().X; };
  EXPECT_LT(left(*own.TextRank), left(*own.TextName)) << "first his rank";
  EXPECT_LT(left(*own.TextName), left(*own.TextScore));
}

}  // namespace
}  // namespace ui::rewards
