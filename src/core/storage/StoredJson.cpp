/*
 * Moves an unusable text to a free key, which empties the original key without losing the text.
 */
#include "core/storage/StoredJson.h"

#include "engine/base/Log.h"

namespace core {

void SetAside(IPlayerPrefsManager& prefs, std::string_view key, std::string_view why) {
  const std::string name(key);
  std::string kept = name + ".damaged";
  // Earlier copies are never overwritten: if "a.damaged" is taken, "a.damaged-2" is tried next,
  // then "a.damaged-3".
  for (int i = 2; prefs.HasKey(kept); ++i) kept = name + ".damaged-" + std::to_string(i);
  prefs.SetValue(kept, prefs.GetValue<std::string>(key));
  prefs.DeleteKey(key);
  prefs.Save();
  engine::LogError("Cannot use the setting " + name + ", " + std::string(why) + ". It is kept as " + kept);
}

}  // namespace core
