/*
 * Stores the moments at which the game counted as first started, and answers with the latest one
 * that is not ahead of the clock. Moments reads the stored texts once into a cache, and Add
 * extends cache and settings together.
 */
#include "core/storage/FirstStartService.h"

#include "core/storage/StoredJson.h"
#include "engine/base/Text.h"

namespace core {
namespace {

constexpr char Separator = '|';

}  // namespace

void FirstStartService::SaveFirstStart(const std::function<void()>& firstStartAction) {
  // The key's presence marks an earlier start, not its value, so this must be asked before
  // SetValue creates the key.
  const bool isFirst = !_prefsManager.HasKey(FirstStartKey);
  _prefsManager.SetValue(FirstStartKey, isFirst);
  // There is none yet, it has been damaged, or the clock is behind. Without one the diary would stay at its
  // first day.
  if (!GetFirstStartTimeUtc()) Add(_dateTimeService.UtcNow());
  _prefsManager.Save();
  if (isFirst && firstStartAction) firstStartAction();
}

std::optional<engine::DateTime> FirstStartService::GetFirstStartTimeUtc() {
  std::optional<engine::DateTime> latest;
  // With days 2 and 5 stored, a clock at day 3 gives day 2, and a clock at day 6 gives day 5.
  for (const engine::DateTime moment : Moments())
    if (moment <= _dateTimeService.UtcNow() && (!latest || moment > *latest)) latest = moment;
  return latest;
}

const std::vector<engine::DateTime>& FirstStartService::Moments() {
  if (_moments) return *_moments;
  _moments.emplace();
  if (const auto first = _prefsManager.GetValue<std::string>(FirstStartTimeKey, {}); !first.empty()) {
    if (const auto moment = engine::DateTime::Parse(first))
      _moments->push_back(*moment);
    else
      SetAside(_prefsManager, FirstStartTimeKey, "it is no moment");
  }
  const auto before = _prefsManager.GetValue<std::string>(StartsBeforeKey, {});
  for (const std::string_view text : engine::Split(before, Separator))
    if (const auto moment = engine::DateTime::Parse(text)) _moments->push_back(*moment);
  return *_moments;
}

void FirstStartService::Add(engine::DateTime moment) {
  // Needs the cache that Moments fills; SaveFirstStart sees to that by calling
  // GetFirstStartTimeUtc first.
  _moments->push_back(moment);
  if (!_prefsManager.HasKey(FirstStartTimeKey))
    _prefsManager.SetValue(FirstStartTimeKey, moment.ToText());
  else
    _prefsManager.SetValue(StartsBeforeKey, _prefsManager.GetValue<std::string>(StartsBeforeKey, {}) +
                                                Separator + moment.ToText());
}

}  // namespace core
