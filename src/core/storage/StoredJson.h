#pragma once

#include <optional>

#include "core/storage/IPlayerPrefsManager.h"
#include "engine/describe/Json.h"

namespace core {

// Call it when the text under a key cannot be used: keeps it under another key, and tells the log.
void SetAside(IPlayerPrefsManager& prefs, std::string_view key, std::string_view why);

// A record that is kept as JSON under one key. Empty when there is none, or none that can be read.
template <class T>
std::optional<T> LoadJson(IPlayerPrefsManager& prefs, std::string_view key,
                          const engine::describe::Form& form = engine::describe::RecordFile) {
  const std::string text = prefs.GetValue<std::string>(key, {});
  if (text.empty()) return {};
  try {
    return engine::describe::FromJson<T>(text, form);
  } catch (const engine::describe::JsonError& error) {
    SetAside(prefs, key, error.what());
    return {};
  }
}

}  // namespace core
