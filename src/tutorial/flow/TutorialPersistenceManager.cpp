/*
 * Writes each record as JSON into the player's preferences and reads it back by the same key.
 */
#include "tutorial/flow/TutorialPersistenceManager.h"

#include "core/storage/StoredJson.h"

namespace tutorial {
namespace {

std::string KeyOf(std::string_view tutorialType) {
  // Saving and loading share this prefix; changing it would leave existing records unfound.
  return "Tut - " + std::string(tutorialType);
}

}  // namespace

void TutorialPersistenceManager::SaveTutorialInfo(const TutorialInfo& info) {
  _prefs.SetValue(KeyOf(info.Type), engine::describe::ToJson(info));
  _prefs.Save();
}

std::optional<TutorialInfo> TutorialPersistenceManager::LoadTutorialInfoByType(
    std::string_view tutorialType) const {
  return core::LoadJson<TutorialInfo>(_prefs, KeyOf(tutorialType));
}

}  // namespace tutorial
