#include "core/storage/FirstStartService.h"

#include "core/storage/StoredJson.h"

namespace core {

void FirstStartService::SaveFirstStart(const std::function<void()>& firstStartAction) {
  const bool isFirst = !_prefsManager.HasKey(FirstStartKey);
  _prefsManager.SetValue(FirstStartKey, isFirst);
  // It may have been damaged since the first start. Without it the diary would stay at its first day.
  if (!GetFirstStartTimeUtc()) _prefsManager.SetValue(FirstStartTimeKey, _dateTimeService.UtcNow().ToText());
  _prefsManager.Save();
  if (isFirst && firstStartAction) firstStartAction();
}

std::optional<engine::DateTime> FirstStartService::GetFirstStartTimeUtc() {
  if (!_prefsManager.HasKey(FirstStartTimeKey)) return {};
  if (!_firstTimeUtc) {
    _firstTimeUtc = engine::DateTime::Parse(_prefsManager.GetValue<std::string>(FirstStartTimeKey));
    if (!_firstTimeUtc) {
      SetAside(_prefsManager, FirstStartTimeKey, "it is no moment");
    } else if (*_firstTimeUtc > _dateTimeService.UtcNow()) {
      // The computer's clock was wrong then. The diary would have no tasks until that day.
      SetAside(_prefsManager, FirstStartTimeKey, "it lies in the future");
      _firstTimeUtc.reset();
    }
  }
  return _firstTimeUtc;
}

}  // namespace core
