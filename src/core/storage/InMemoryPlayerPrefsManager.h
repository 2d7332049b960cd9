#pragma once

#include <functional>
#include <map>

#include "core/storage/IPlayerPrefsManager.h"
#include "engine/base/Errors.h"

namespace core {

// Keeps the values in memory only, for scenarios and tests. It takes every kind of value, and a missing key
// reads as 0, false or no text.
class InMemoryPlayerPrefsManager final : public IPlayerPrefsManager {
 public:
  void SetValue(std::string_view key, PrefsValue value) override {
    _values.insert_or_assign(std::string(key), std::move(value));
  }
  bool HasKey(std::string_view key) const override { return _values.contains(key); }
  void DeleteKey(std::string_view key) override {
    if (const auto found = _values.find(key); found != _values.end()) _values.erase(found);
  }
  void DeleteAll() override { _values.clear(); }
  void Save() override {}

 protected:
  PrefsValue Get(std::string_view key, const PrefsValue& kind) const override {
    const auto found = _values.find(key);
    if (found == _values.end()) return kind;
    if (found->second.index() != kind.index()) throw engine::Error("Specified cast is not valid.");
    return found->second;
  }

 private:
  std::map<std::string, PrefsValue, std::less<>> _values;
};

}  // namespace core
