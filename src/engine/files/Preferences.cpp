/*
 * Holds values in a map and, for the stored kind, moves them to and from a JSON object. Loading
 * fills the map directly, so nothing counts as changed until Set or a deletion; Save hands the
 * text to the folder and clears the mark. The folder must outlive the stored object, whose
 * destructor saves.
 */
#include "engine/files/Preferences.h"

#include <nlohmann/json.hpp>

namespace engine::files {
namespace {

// With 32-bit floats, so that 0.6 is written as 0.6.
using Json =
    nlohmann::basic_json<std::map, std::vector, std::string, bool, std::int64_t, std::uint64_t, float>;

}  // namespace

void Preferences::Set(std::string_view key, Preference value) {
  _values.insert_or_assign(std::string(key), std::move(value));
  _changed = true;
}

void Preferences::Delete(std::string_view key) {
  if (const auto found = _values.find(key); found != _values.end()) {
    _values.erase(found);
    _changed = true;
  }
}

void Preferences::DeleteAll() {
  // Keeps the mark of an earlier change that is not saved yet.
  _changed |= !_values.empty();
  _values.clear();
}

StoredPreferences::StoredPreferences(DataFolder& folder, FileName name) : _folder(folder), _name(name) {
  const auto text = _folder.Read(_name);
  if (!text) return;
  // With exceptions turned off, a text that cannot be parsed gives a discarded value, which is no
  // object.
  const Json stored = Json::parse(*text, nullptr, false);
  if (!stored.is_object()) {
    _folder.SetAside(_name, "it is damaged");
    return;
  }
  for (const auto& [key, value] : stored.items()) {
    // Other kinds, such as true or null, are passed over. A float of 3 is dumped as 3.0, so it
    // returns as a float.
    if (value.is_string())
      _values[key] = value.get<std::string>();
    else if (value.is_number_float())
      _values[key] = value.get<float>();
    else if (value.is_number_integer())
      _values[key] = value.get<std::int32_t>();
  }
}

void StoredPreferences::Save() {
  if (!_changed) return;
  Json stored = Json::object();
  for (const auto& [key, value] : _values) std::visit([&](const auto& v) { stored[key] = v; }, value);
  // Texts may come from a server. Bytes that are no UTF-8 are replaced, or dump would throw and save nothing.
  _folder.WriteSoon(_name, stored.dump(1, ' ', false, Json::error_handler_t::replace));
  _changed = false;
}

}  // namespace engine::files
