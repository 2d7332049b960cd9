#pragma once

#include <cstdint>
#include <map>
#include <optional>
#include <string>
#include <string_view>
#include <variant>

#include "engine/files/DataFolder.h"

namespace engine::files {

using Preference = std::variant<std::int32_t, float, std::string>;

// Small values, one for each key, for the main thread. This class keeps them in memory only, which is enough
// for tests.
class Preferences {
 public:
  virtual ~Preferences() = default;

  // A key takes any kind of value, whatever it held before.
  void Set(std::string_view key, Preference value);
  // Empty when the key is missing or holds another kind.
  template <class T>
  std::optional<T> Get(std::string_view key) const {
    const auto found = _values.find(key);
    const T* value = found == _values.end() ? nullptr : std::get_if<T>(&found->second);
    return value ? std::optional(*value) : std::nullopt;
  }
  bool Has(std::string_view key) const { return _values.contains(key); }
  void Delete(std::string_view key);
  void DeleteAll();

  // Has all changes so far written, without waiting for the disk.
  virtual void Save() {}

 protected:
  std::map<std::string, Preference, std::less<>> _values;
  bool _changed = false;
};

// Preferences in a file. Changes without a Save are written when this object ends, and are lost in a crash.
class StoredPreferences final : public Preferences {
 public:
  StoredPreferences(DataFolder& folder, FileName name);
  ~StoredPreferences() override { Save(); }

  void Save() override;

 private:
  DataFolder& _folder;
  const FileName _name;
};

}  // namespace engine::files
