/*
 * Holds one spinner in memory and works out from it when the next free spin is due. GetSpinner
 * loads it on demand and Save replaces it. IntervalToNextFreeSpin looks only at what is in memory,
 * so one of those has to come first.
 */
#include "ui/rewards/SpinnerService.h"

#include "engine/base/Errors.h"
#include "engine/base/Format.h"

namespace ui::rewards {

std::string SpinnerVo::ToText() const {
  const auto last = LastSpinUtcTime();
  return engine::Format("LastSpinUtcTime: {0}, FreeSpinThreshold: {1} s", last ? last->ToText() : "",
                        FreeSpinThreshold().TotalSeconds());
}

std::optional<engine::TimeSpan> SpinnerService::IntervalToNextFreeSpin() const {
  const auto last = _spinner ? _spinner->LastSpinUtcTime() : std::nullopt;
  if (!last) return {};
  // With a wait of 30 minutes and a spin 10 minutes ago, 20 are left; after 40 minutes the result
  // is -10, which counts as none.
  const engine::TimeSpan wait = _spinner->FreeSpinThreshold(), left = wait - (_time.UtcNow() - *last);
  // left - wait is how far the last spin lies in the future. With a wait of 30 minutes, a clock
  // set back by 10 still gives 40 left, but one set back by 45 gives none.
  const bool wasSetBack = left - wait > wait;  // the clock, by so much that the last spin tells nothing
  return left > engine::TimeSpan{} && !wasSetBack ? std::optional(left) : std::nullopt;
}

void SpinnerService::StoreSpinner() {
  if (!_spinner) throw engine::Error("[SpinnerService] There is no spinner yet");
  _dao.Save(*_spinner);
}

std::shared_ptr<SpinnerVo> SpinnerService::GetSpinner() {
  // Tries the storage again on each call until it yields a spinner.
  if (!_spinner) _spinner = _dao.Load();
  return _spinner;
}

ecs::RewardVo SpinnerService::Spin() {
  const auto& rewards = AllRewards();
  if (rewards.empty()) throw engine::Error("[SpinnerService] There are no rewards");
  // The size is the upper bound, so this relies on Range leaving it out.
  return rewards[_random.Range(0, static_cast<int>(rewards.size()))];
}

void SpinnerService::Save(std::shared_ptr<SpinnerVo> vo) {
  _spinner = std::move(vo);
  StoreSpinner();
}

}  // namespace ui::rewards
