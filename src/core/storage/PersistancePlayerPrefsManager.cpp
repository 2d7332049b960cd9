/*
 * Writes and reads tagged values in the device's preferences, using only int, float and text
 * there. A bool travels as an int, while 64-bit integers and doubles are refused with an
 * ArgumentError, on writing before anything is stored. On reading, the caller passes a sample
 * value: its type says what is wanted, its content is ignored.
 */
#include "core/storage/PersistancePlayerPrefsManager.h"

#include "engine/base/Errors.h"

namespace core {
namespace {

using engine::ArgumentError;

// What the device has no place for, by name; null for everything else.
const char* NameIfRefused(const PrefsValue& value) {
  if (std::holds_alternative<std::int64_t>(value)) return "Int64";
  if (std::holds_alternative<double>(value)) return "Double";
  return nullptr;
}

}  // namespace

void PersistancePlayerPrefsManager::SetValue(std::string_view key, PrefsValue value) {
  if (const char* name = NameIfRefused(value))
    throw ArgumentError("Cannot store value with type + " + std::string(name) + " to PlayerPrefs");
  // Must come before the int branch, which then stores the flag as a number: true becomes 1, false
  // 0.
  if (const bool* flag = std::get_if<bool>(&value)) value = int{*flag};
  if (const int* number = std::get_if<int>(&value)) _preferences.Set(key, *number);
  if (const float* number = std::get_if<float>(&value)) _preferences.Set(key, *number);
  if (std::string* text = std::get_if<std::string>(&value)) _preferences.Set(key, std::move(*text));
}

PrefsValue PersistancePlayerPrefsManager::Get(std::string_view key, const PrefsValue& kind) const {
  if (!HasKey(key)) throw ArgumentError("PlayerPrefs does not contain key " + std::string(key));
  if (const char* name = NameIfRefused(kind))
    throw ArgumentError("Cannot get value with type + " + std::string(name) + " by key " + std::string(key) +
                        " from PlayerPrefs");
  // Only a stored 1 counts as true; 0, 2 or an absent int gives false.
  if (std::holds_alternative<bool>(kind)) return _preferences.Get<int>(key) == 1;
  if (std::holds_alternative<int>(kind)) return _preferences.Get<int>(key).value_or(0);
  if (std::holds_alternative<float>(kind)) return _preferences.Get<float>(key).value_or(0);
  return _preferences.Get<std::string>(key).value_or("");
}

}  // namespace core
