/*
 * Sends a won reward from its panel on the result view to a counter, and names the texts of the
 * defeat view for localization. RunRewardAnimation chooses the panel and the text by the type of
 * the reward and leaves the flight to RewardAnimation. TestRewardAnimation takes the same path
 * with a made-up reward.
 */
#include "ui/rewards/GameResultView.h"

#include "engine/base/Log.h"
#include "engine/base/NumberText.h"
#include "engine/scene/World.h"
#include "ui/rewards/UiCoinsView.h"
#include "ui/rewards/UiExperienceBarView.h"

namespace ui::rewards {

using ecs::ERewardType;

void GameResultView::RunRewardAnimation(const ecs::RewardVo& reward, int initialAmount, RewardCounter counter,
                                        std::function<void()> complete) {
  // The start is put off by three frames, so reward, counter and callback are copied into the
  // closure. The counter's text and panel must still exist by then.
  _waiting.Add(
      _scheduler.AfterFrames(3, [this, reward, initialAmount, counter, complete = std::move(complete)] {
        // RewardAnimation would send one icon even for an amount of zero, so that case ends here.
        // The callback is called unchecked and must not be empty.
        if (reward.Amount == 0) return complete();
        const bool isCoins = reward.RewardType == ERewardType::Coins;
        engine::canvas::TextView& gained = isCoins ? *TextGainedCoins : *TextGainedExperience;
        _animation->Run(
            reward, isCoins ? *PanelCoins : *PanelExperience,
            {.GatherSeconds = 0.05f, .Size = 1.2f, .ShrinkSeconds = 0.4f}, initialAmount, counter,
            [&gained](int amount) { gained.SetText("+" + engine::ToText(amount)); }, complete);
      }));
}

void GameResultView::TestRewardAnimation(ERewardType type, bool isMuch) {
  const engine::scene::World& world = Owner().Home();
  const RewardCounter counter = type == ERewardType::Coins
                                    ? world.FindFirst<UiCoinsView>()->Counter()
                                    : world.FindFirst<UiExperienceBarView>()->Counter();
  // Counting goes on from the number that the counter shows, or from 0 if its text cannot be read
  // as a number.
  RunRewardAnimation({.RewardType = type, .Amount = isMuch ? 100 : _random.Range(3, 20)},
                     engine::ParseNumber<int>(counter.Text->Text()).value_or(0), counter,
                     [] { engine::LogInfo("RunRewardAnimation complete"); });
}

std::vector<localization::LocalizedText> GameResultDefeatView::LocalizedTexts() const {
  // A button's caption is the text on the button's own object.
  const auto caption = [](const Link<engine::canvas::Button>& button) {
    return button->Owner().Get<engine::canvas::TextView>();
  };
  return {{TextKilledBy.Get(), "GameResult.Text.KilledBy"},
          {TextDefeated.Get(), "GameResult.Text.Defeated"},
          {TextRank.Get(), "GameResult.Text.Rank"},
          {TextEliminate.Get(), "GameResult.Text.Eliminate"},
          {TextReward.Get(), "GameResult.Text.Reward"},
          {TextExperience.Get(), "GameResult.Text.Experience"},
          {caption(ButtonPlayAgain), "GameResult.Button.PlayAgain"},
          {caption(ButtonFreeSpin), "GameResult.Button.FreeSpin"}};
}

}  // namespace ui::rewards
