#pragma once

#include <map>

#include "core/storage/IPlayerPrefsManager.h"
#include "tutorial/flow/ITutorialPersistenceManager.h"

namespace tutorial {

// Stores each tutorial under a key of its own.
class TutorialPersistenceManager final : public ITutorialPersistenceManager {
 public:
  explicit TutorialPersistenceManager(core::IPlayerPrefsManager& prefs) : _prefs(prefs) {}

  void SaveTutorialInfo(const TutorialInfo& info) override;
  // A damaged record counts as none.
  std::optional<TutorialInfo> LoadTutorialInfoByType(std::string_view tutorialType) const override;

 private:
  core::IPlayerPrefsManager& _prefs;
};

// Keeps the records in memory only, for scenarios and tests.
class InMemoryTutorialPersistenceManager final : public ITutorialPersistenceManager {
 public:
  void SaveTutorialInfo(const TutorialInfo& info) override { _infos.insert_or_assign(info.Type, info); }
  std::optional<TutorialInfo> LoadTutorialInfoByType(std::string_view tutorialType) const override {
    const auto found = _infos.find(tutorialType);
    return found == _infos.end() ? std::nullopt : std::optional(found->second);
  }

 private:
  std::map<std::string, TutorialInfo, std::less<>> _infos;
};

}  // namespace tutorial
