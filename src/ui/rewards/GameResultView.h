#pragma once

#include <optional>

#include "core/services/IRandomProvider.h"
#include "engine/canvas/Button.h"
#include "engine/streams/Scheduler.h"
#include "engine/streams/Subscriptions.h"
#include "ui/framework/UiTemplateCollection.h"
#include "ui/localization/LocalizationSetter.h"
#include "ui/rewards/RewardAnimation.h"

// The result of a match against others. The game has no such matches yet: only the scene DevelopResults shows
// these views.
namespace ui::rewards {

// A row of the ranking.
class ResultRankItemView : public UiView {
 public:
  Link<engine::canvas::TextView> TextRank;
  Link<engine::canvas::TextView> TextName;
  Link<engine::canvas::TextView> TextScore;
};
DESCRIBE_FIELDS(ResultRankItemView, TextRank, TextName, TextScore)

// The player's own row, which stands out.
class PlayerResultPlace : public ResultRankItemView {};
DESCRIBE_FIELDS(PlayerResultPlace, TextRank, TextName, TextScore)

using CollectionResultRankItem = UiTemplateCollection<ResultRankItemView>;

class GameResultView : public UiView {
 public:
  GameResultView(UiPanels& panels, engine::tween::Tweens& tweens, engine::streams::Scheduler& scheduler,
                 core::audio::IZxAudio& audio, core::IRandomProvider& random)
      : Ranking(panels),
        _panels(panels),
        _tweens(tweens),
        _scheduler(scheduler),
        _audio(audio),
        _random(random) {}

  Link<engine::scene::Object> PanelCoins;
  Link<engine::scene::Object> PanelExperience;
  Link<engine::canvas::TextView> TextGainedCoins;
  Link<engine::canvas::TextView> TextGainedExperience;
  CollectionResultRankItem Ranking;
  Link<engine::canvas::Button> ButtonPlayAgain;
  Link<engine::canvas::Button> ButtonFreeSpin;
  Link<engine::canvas::Button> ButtonWatchAndSpin;

  void OnCreated() override { _animation.emplace(_panels, _tweens, _audio, Owner()); }

  // The reward flies from its panel here to a counter that shows the initial amount. Coins and experience may
  // fly at the same time.
  void RunRewardAnimation(const ecs::RewardVo& reward, int initialAmount, RewardCounter counter,
                          std::function<void()> complete);
  // For developers: up to 19, or exactly 100, to the counter that is on the screen.
  void TestRewardAnimation(ecs::ERewardType type, bool isMuch);

 private:
  UiPanels& _panels;
  engine::tween::Tweens& _tweens;
  engine::streams::Scheduler& _scheduler;
  core::audio::IZxAudio& _audio;
  core::IRandomProvider& _random;
  std::optional<RewardAnimation> _animation;
  engine::streams::Subscriptions _waiting;
};
DESCRIBE_FIELDS(GameResultView, PanelCoins, PanelExperience, TextGainedCoins, TextGainedExperience, Ranking,
                ButtonPlayAgain, ButtonFreeSpin, ButtonWatchAndSpin)

class GameResultDefeatView : public GameResultView, public localization::ILocalizable {
 public:
  using GameResultView::GameResultView;

  Link<engine::canvas::TextView> TextDefeated;
  Link<engine::canvas::TextView> TextKilledBy;
  Link<engine::canvas::TextView> TextRank;
  Link<engine::canvas::TextView> TextEliminate;
  Link<engine::canvas::TextView> TextReward;
  Link<engine::canvas::TextView> TextExperience;
  Link<engine::canvas::TextView> TextFreeSpinTimer;

  std::vector<localization::LocalizedText> LocalizedTexts() const override;
};
DESCRIBE_DERIVED(GameResultDefeatView, GameResultView, TextDefeated, TextKilledBy, TextRank, TextEliminate,
                 TextReward, TextExperience, TextFreeSpinTimer)

}  // namespace ui::rewards
