#pragma once

#include <map>

#include "core/storage/IPlayerPrefsManager.h"
#include "tutorial/flow/ITutorialPersistenceManager.h"

namespace tutorial {

// Keeps each tutorial under a key of its own. It is written before the game goes on: what has been picked up
// is gone from the sand, and a player who is asked for it again could never fly.
class TutorialPersistenceManager final : public ITutorialPersistenceManager {
 public:
  explicit TutorialPersistenceManager(core::IPlayerPrefsManager& prefs) : _prefs(prefs) {}

  void SaveTutorialInfo(const TutorialInfo& info) override;
  // One that can't be read counts as none.
  std::optional<TutorialInfo> LoadTutorialInfoByType(std::string_view tutorialType) const override;

 private:
  core::IPlayerPrefsManager& _prefs;
};

// Forgets everything with the process, for scenarios and tests.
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
