#include "core/storage/FirstStartService.h"

#include "core/storage/StoredJson.h"

namespace core {

void FirstStartService::SaveFirstStart(const std::function<void()>& firstStartAction) {
  const bool isFirst = !_prefsManager.HasKey(FirstStartKey);
  _prefsManager.SetValue(FirstStartKey, isFirst);
  // A later start finds none when it was damaged. Without one the diary would never leave its first day.
  if (!GetFirstStartTimeUtc()) _prefsManager.SetValue(FirstStartTimeKey, _dateTimeService.UtcNow().ToText());
  _prefsManager.Save();
  if (isFirst && firstStartAction) firstStartAction();
}

std::optional<engine::DateTime> FirstStartService::GetFirstStartTimeUtc() {
  if (!_prefsManager.HasKey(FirstStartTimeKey)) return {};
  if (!_firstTimeUtc) {
    _firstTimeUtc = engine::DateTime::Parse(_prefsManager.GetValue<std::string>(FirstStartTimeKey));
    if (!_firstTimeUtc) SetAside(_prefsManager, FirstStartTimeKey, "it is no moment");
  }
  return _firstTimeUtc;
}

}  // namespace core
