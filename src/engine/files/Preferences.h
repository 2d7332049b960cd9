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

// Small values, one for each key, for the main thread. These forget everything with the process; tests
// use them as they are.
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

  // Makes all changes so far durable at once.
  virtual bool Save() { return true; }

 protected:
  std::map<std::string, Preference, std::less<>> _values;
  bool _changed = false;
};

// Kept for the next start. What was not saved is saved at the end, but a crash loses it.
class StoredPreferences final : public Preferences {
 public:
  StoredPreferences(DataFolder& folder, FileName name);
  ~StoredPreferences() override { Save(); }

  bool Save() override;

 private:
  DataFolder& _folder;
  const FileName _name;
};

}  // namespace engine::files
