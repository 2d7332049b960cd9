#include "persistence/state/SavedVersion.h"

#include "engine/describe/Describe.h"
#include "engine/describe/Json.h"
#include "persistence/state/SaveFiles.h"

namespace persistence {
namespace {

// The one member that saves of all versions share.
struct SavedVersion {
  std::string Version;
};
DESCRIBE(SavedVersion, Version)

engine::Version Parse(const std::string& version) {
  try {
    return engine::Version::FromString(version);
  } catch (const engine::ArgumentError& error) {
    throw engine::describe::JsonError(error.what());
  }
}

void RefuseNewer(const engine::describe::Value& save, engine::Version own) {
  const std::string text = engine::describe::FromValue<SavedVersion>(save).Version;
  if (text.empty()) return;  // from before there were versions in saves
  if (const engine::Version saved = Parse(text); saved > own)
    throw engine::Error("Your game was saved by Wickerwind " + saved.ToString() +
                        ".\nThis is the older version " + own.ToString() +
                        ", which cannot go on with it. Please start the newer one.");
}

// These are in all saves that have a version. Lists that are added later may be missing in older ones.
constexpr const char* FirstLists[] = {
    "Containers", "Items",        "Resources",      "Tools",     "Consumables", "Structures", "Stations",
    "CraftSlots", "Environments", "DropContainers", "FuelSlots", "Match",       "Enemies"};

}  // namespace

void DemandLists(const engine::describe::Value& save) {
  if (engine::describe::FromValue<SavedVersion>(save).Version.empty()) return;
  for (const char* list : FirstLists)
    if (!save.As<engine::describe::Value::Map>()->Find(list))
      throw engine::describe::JsonError("it lacks the list " + std::string(list));
}

void RefuseNewerSave(engine::files::DataFolder& folder, engine::files::FileName name, engine::Version own) {
  SaveFiles files(folder, name);
  while (const auto save = files.Read()) {
    try {
      return RefuseNewer(engine::describe::ParseJson(*save), own);
    } catch (const engine::describe::JsonError& error) {
      files.SetAside(error.what());
    }
  }
}

}  // namespace persistence
