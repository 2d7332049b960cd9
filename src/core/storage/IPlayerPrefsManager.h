#pragma once

#include <cstdint>
#include <string>
#include <string_view>
#include <utility>
#include <variant>

namespace core {

using PrefsValue = std::variant<int, bool, float, std::string, std::int64_t, double>;

// Small values under keys, kept for the next start: switches, counters, short texts. A changed value can be
// read at once, and is written after Save. For the main thread.
class IPlayerPrefsManager {
 public:
  virtual ~IPlayerPrefsManager() = default;

  // Devices keep int, bool, float and text. Throws an ArgumentError for the others.
  virtual void SetValue(std::string_view key, PrefsValue value) = 0;

  // The key must exist.
  template <class T>
  T GetValue(std::string_view key) const {
    return std::get<T>(Get(key, T()));
  }
  template <class T>
  T GetValue(std::string_view key, T defaultValue) const {
    return HasKey(key) ? GetValue<T>(key) : std::move(defaultValue);
  }

  virtual bool HasKey(std::string_view key) const = 0;
  virtual void DeleteKey(std::string_view key) = 0;
  virtual void DeleteAll() = 0;
  virtual void Save() = 0;

 protected:
  // The answer is of the same kind as `kind`, whose value does not matter.
  virtual PrefsValue Get(std::string_view key, const PrefsValue& kind) const = 0;
};

}  // namespace core
