/*
 * Keeps values in a map under their keys; writing replaces the value together with its kind, and
 * reading checks the kind.
 */
#include "core/storage/InMemoryPlayerPrefsManager.h"

#include "engine/base/Errors.h"

namespace core {

void InMemoryPlayerPrefsManager::SetValue(std::string_view key, PrefsValue value) {
  _values.insert_or_assign(std::string(key), std::move(value));
}

bool InMemoryPlayerPrefsManager::HasKey(std::string_view key) const {
  return _values.contains(key);
}

void InMemoryPlayerPrefsManager::DeleteKey(std::string_view key) {
  if (const auto found = _values.find(key); found != _values.end()) _values.erase(found);
}

PrefsValue InMemoryPlayerPrefsManager::Get(std::string_view key, const PrefsValue& kind) const {
  const auto found = _values.find(key);
  if (found == _values.end()) return kind;
  // Nothing is converted: a value stored as int and asked for as float throws, even if the number
  // would fit.
  if (found->second.index() != kind.index()) throw engine::Error("Specified cast is not valid.");
  return found->second;
}

}  // namespace core
