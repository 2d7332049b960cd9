#pragma once

#include <memory>

#include "core/storage/IPersistenceService.h"
#include "core/storage/SeparateThreadExecutor.h"
#include "core/storage/StoredJson.h"

namespace persistence {

// Keeps a record among the settings. Games were saved there before they had files, so it is still looked at
// when there is no file.
template <class T>
class PersistenceService final : public core::IPersistenceService {
 public:
  PersistenceService(core::ISeparateThreadExecutor<std::string>& executor, core::IPlayerPrefsManager& prefs,
                     std::string key)
      : _executor(executor), _prefs(prefs), _key(std::move(key)) {}

  // Takes the content of the record.
  void Store(T& record) {
    _executor.Execute(
        [taken = std::make_shared<T>(std::move(record))] {
          return engine::describe::ToJson(*taken, engine::describe::SavedGame);
        },
        [&prefs = _prefs, key = _key](std::string text) {
          prefs.SetValue(key, std::move(text));
          prefs.Save();
        },
        {});
  }

  // Null when there is none, or none that can be read.
  std::unique_ptr<T> Load() {
    auto record = core::LoadJson<T>(_prefs, _key, engine::describe::SavedGame);
    return record ? std::make_unique<T>(std::move(*record)) : nullptr;
  }

  // Call it when the loaded record cannot be used.
  void SetAside(std::string_view why) { core::SetAside(_prefs, _key, why); }
  void RemoveStored() override {
    _prefs.DeleteKey(_key);
    _prefs.Save();
  }

 private:
  core::ISeparateThreadExecutor<std::string>& _executor;
  core::IPlayerPrefsManager& _prefs;
  const std::string _key;
};

}  // namespace persistence
