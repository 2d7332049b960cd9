/*
 * Shows the player's experience and level, and animates the bar when experience is won. OnShow
 * sets everything at once from the profile. RunAddExperienceAnimation works out the goal itself,
 * as the profile does not hold the amount yet, and reads the texts from the profile only at the
 * end.
 */
#include "ui/rewards/UiExperienceBarViewController.h"

#include <cmath>

#include "engine/base/NumberText.h"

namespace ui::rewards {

void UiExperienceBarViewController::OnShow() {
  // A run still going would otherwise overwrite the amount set below.
  _running.Kill();
  ShowTexts();
  View.SliderProgress->Amount = _levels.CalcPlayerLevelProgress(_player.Experience());
}

void UiExperienceBarViewController::ShowTexts() {
  using localization::LocalizationSetter;
  View.TextExperience->SetText(engine::ToText(_player.Experience()));
  View.TextLevel->SetText(LocalizationSetter::CreateLocalizationPattern(
      {"Experience.Level." + std::string(engine::NameOf(_player.ExpLevelName()))}));
}

void UiExperienceBarViewController::RunAddExperienceAnimation(int amount) {
  if (amount <= 0) return;
  // Completes an earlier run first, so that the bar's amount read below is where that run was to
  // end.
  _running.Kill(engine::tween::Stop::AtItsEnd);
  const int before = _player.Experience(), after = before + amount;
  const float from = View.SliderProgress->Amount, to = _levels.CalcPlayerLevelProgress(after);
  engine::tween::Sequence run;
  run.Wait(1.5f);
  // On a new level the bar fills up and starts again from 0. From 0.8 to 0.3 that takes 1 s and
  // 1.5 s after the wait. Several levels gained at once still fill it only once.
  if (_levels.CalcCurrentPlayerLevelByXp(after) > _levels.CalcCurrentPlayerLevelByXp(before))
    run.Append(RunTo(from, 1)).Append(RunTo(0, to));
  else
    run.Append(RunTo(from, to));
  // By now the profile must hold the amount, or the texts show the old values.
  run.Call([this] { ShowTexts(); });
  _running = _tweens.Play(run.For(View));
}

engine::tween::Tween UiExperienceBarViewController::RunTo(float from, float to) const {
  constexpr float secondsForWholeBar = 5;
  // The time follows the distance, so the bar moves at one pace: 0.2 of it takes 1 s.
  return engine::tween::Change(std::abs(to - from) * secondsForWholeBar, [this, from, to](float way) {
    View.SliderProgress->Amount = from + (to - from) * way;
  });
}

}  // namespace ui::rewards
