#pragma once

#include <functional>
#include <map>

#include "core/storage/IPlayerPrefsManager.h"

namespace core {

// Keeps the values in memory only, for scenarios and tests. It takes every kind of value, and a missing key
// reads as 0, false or no text.
class InMemoryPlayerPrefsManager final : public IPlayerPrefsManager {
 public:
  void SetValue(std::string_view key, PrefsValue value) override;
  bool HasKey(std::string_view key) const override;
  void DeleteKey(std::string_view key) override;
  void DeleteAll() override { _values.clear(); }
  void Save() override {}

 protected:
  PrefsValue Get(std::string_view key, const PrefsValue& kind) const override;

 private:
  std::map<std::string, PrefsValue, std::less<>> _values;
};

}  // namespace core
