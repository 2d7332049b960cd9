/*
 * Adapts the device's preferences to the game's key-value interface. Setting and getting check and
 * convert the type in the source file, and the other calls go straight through to the store.
 */
#pragma once

#include "core/storage/IPlayerPrefsManager.h"
#include "engine/files/Preferences.h"

namespace core {

// Keeps the values in the preferences of the device.
class PersistancePlayerPrefsManager final : public IPlayerPrefsManager {
 public:
  explicit PersistancePlayerPrefsManager(engine::files::Preferences& preferences)
      : _preferences(preferences) {}

  void SetValue(std::string_view key, PrefsValue value) override;
  bool HasKey(std::string_view key) const override { return _preferences.Has(key); }
  void DeleteKey(std::string_view key) override { _preferences.Delete(key); }
  void DeleteAll() override { _preferences.DeleteAll(); }
  void Save() override { _preferences.Save(); }

 protected:
  PrefsValue Get(std::string_view key, const PrefsValue& kind) const override;

 private:
  // Borrowed, not owned, so the preferences must outlive this manager.
  engine::files::Preferences& _preferences;
};

}  // namespace core
